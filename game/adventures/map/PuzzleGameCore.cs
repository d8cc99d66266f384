/*
 * Runs the puzzle from the first pieces to the results window. Each spawn point offers one random
 * piece; a piece dropped near enough to its slot is laid down, earns points and makes room for the
 * next. Beside this run two routines, one taking points every second and one giving a hint after a
 * pause without dragging. A part's index is also its slot in piecesData, and a part moves from
 * allParts to activeParts and leaves that list when it is placed.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.MapPuzzle;

/// <summary>
/// A torn treasure map is put together: two panels part, a scroll unrolls, pieces fly in and are carried to their slots. Each
/// brings points, each second costs some.
/// </summary>
public sealed partial class PuzzleGameCore : Component
{
    internal PuzzlePiece[] piecesData = [];

    /// <summary>Those that haven't come yet.</summary>
    internal List<PuzzlePart> allParts = [];

    /// <summary>Those that wait beside the map or are carried.</summary>
    internal List<PuzzlePart> activeParts = [];
    internal SceneObject[] spawnPoints = [];
    internal float puzzlePartShowTime = 0.8f;
    /// <summary>
    /// The farthest a piece may be dropped from its slot and still count.
    /// </summary>
    internal float chackDistance;
    internal int peacePlaceCost, spendPointsPerSecond;
    internal GameLevelProgressManager levelProgressManager = null!;
    internal AmazeSoundPlayer amazer = null!;
    internal PuzzleHinter hinter = null!;
    internal float hintCooldown = 3;
    internal Particles succesEffect = null!, gameCompleteEffect = null!;
    internal string introSound = "", gameCompleteSound = "";
    internal SoundClip _pickSound = null!, _setSound = null!, _seaSound = null!;
    internal SoundClip? _backSound;

    /// <summary>Whose mouth says the lines.</summary>
    internal Oru_Tessal.Character? _speaker;
    internal ReactionCharacter[] _onlookers = [];
    private PuzzlePart[] _parts = [];
    private Routine? _lostPoints, _hintCooldown, _reaction;
    private PlayingSound? _sea;

    /// <summary>
    /// allParts shrinks during play, so this fixed copy is what the drag handlers are attached to
    /// and taken from.
    /// </summary>
    protected override void OnInitialized() => _parts = [.. allParts];

    protected override void OnEnabled()
    {
        foreach (PuzzlePart part in _parts)
        {
            part.OnDragStart += HandleDragStart;
            part.OnDragEnd += HandleDragEnd;
        }
    }

    protected override void OnFirstFrame()
    {
        _sea = AudioController.PlayLoop(_seaSound);
        Unveil();
    }

    protected override void OnDisabled()
    {
        _sea?.Stop();
        foreach (PuzzlePart part in _parts)
        {
            part.OnDragStart -= HandleDragStart;
            part.OnDragEnd -= HandleDragEnd;
        }
    }

    public void StartPuzzleGame()
    {
        Say(introSound);
        _lostPoints = Run(IeLosePoints());
        // The number of spawn points sets how many pieces lie ready at once.
        foreach (SceneObject point in spawnPoints)
            ShowNext(point);
        RestartHintCooldown();
    }

    public void ShowPlaceHint(int slot) => piecesData[slot].HintSetActive(true);

    public void HidePlaceHint(int slot) => piecesData[slot].HintSetActive(false);

    public void AddPiece(int slot)
    {
        PuzzlePiece piece = piecesData[slot];
        piece.HintSetActive(false);
        succesEffect.Owner.Place = piece.GetPosition().AsVector2();
        succesEffect.Play();
        amazer.PlaySoundWithCooldown(DressingUp.GameDataSave.GetCurrentCharacterKey);
        piece.MaskSetActive(false);
        piece.IsComplete = true;
    }

    public bool IsGameComplete() => Array.TrueForAll(piecesData, static piece => piece.IsComplete);

    private void HandleDragStart(PuzzlePart part)
    {
        // A second finger would tear the first one's piece out of its hand.
        if (activeParts.Exists(other => other != part && other.dragAndDrop.IsDragged))
        {
            part.dragAndDrop.EndDrag();
            part.ReturnToStartPoint();
            return;
        }

        AudioController.PlaySound(_pickSound);
        // While a piece is carried its slot is marked and the hint timer rests; HandleDragEnd
        // undoes both.
        ShowPlaceHint(part.GetIndex);
        Stop(_hintCooldown);
        hinter.HideHint();
    }

    private void HandleDragEnd(PuzzlePart part)
    {
        HidePlaceHint(part.GetIndex);
        // A drop at exactly chackDistance still counts.
        if (Vector2.Distance(part.dragAndDrop.DroppedAt, piecesData[part.GetIndex].GetPosition().AsVector2()) <= chackDistance)
        {
            // Taken out first, so that no hint can pick a piece that already lies on the map.
            activeParts.Remove(part);
            Place(part);
            // Hidden only after Place, which still reads where the piece was dropped.
            part.Owner.Active = false;
        }
        else
        {
            AudioController.PlayOnce(_backSound);
        }

        RestartHintCooldown();
    }

    private void Place(PuzzlePart part)
    {
        AudioController.PlaySound(_setSound);
        AddPiece(part.GetIndex);
        piecesData[part.GetIndex].LayDown(part.Owner.Place);
        // A quick second piece would otherwise leave two reactions running on the same onlookers.
        Stop(_reaction);
        _reaction = Run(ReactionCharacter.IeReact(_onlookers, happy: true));
        levelProgressManager.AddPoints(peacePlaceCost);
        ShowNext(part.GetStartPoint);
        // AddPiece has already marked this slot as complete, so the last piece is counted here.
        if (IsGameComplete())
            Complete();
    }

    private void Complete()
    {
        Stop(_hintCooldown);
        gameCompleteEffect.Play();

        // The cheer for the last piece would talk into it.
        AudioController.Release(StreamGroup.VOICE);
        Say(gameCompleteSound);
        // The routine has no end of its own, and the finished game would go on losing points.
        Stop(_lostPoints);
        this.Wait(0, levelProgressManager.ShowResultsWindow);
    }

    private void ShowNext(SceneObject point)
    {
        // With no pieces left, the spawn point stays empty.
        if (allParts.Count == 0)
            return;

        // A random piece leaves allParts at once, so it can't come up at two points.
        PuzzlePart part = Utils.GetRandomElement([.. allParts]);
        allParts.Remove(part);
        activeParts.Add(part);
        part.Show(point, puzzlePartShowTime);
    }

    private void Say(string line)
    {
        if (_speaker is null)
            AudioController.PlaySound(line, StreamGroup.VOICE);
        else
            _speaker.Talk(line, mix: true);
    }

    private void RestartHintCooldown()
    {
        // Only one timer may run; an older one would bring its hint too early.
        Stop(_hintCooldown);
        _hintCooldown = Run(IeHint());
    }

    private IEnumerator IeLosePoints()
    {
        Wait second = Wait.Seconds(1);
        while (true)
        {
            // The first points go after a full second, not at the start.
            yield return second;
            levelProgressManager.SubtractPoitns(spendPointsPerSecond);
        }
    }

    private IEnumerator IeHint()
    {
        yield return Wait.Seconds(hintCooldown);
        // After the last piece HandleDragEnd starts this timer once more, although Complete has
        // stopped it. This check keeps a hint from appearing after the end.
        if (IsGameComplete())
            yield break;

        // One hint for each wait: the next comes only after another drop restarts the timer.
        PuzzlePart part = Utils.GetRandomElement([.. activeParts]);
        hinter.CallHint(part.Owner.Place, piecesData[part.GetIndex].GetPosition());
    }
}
