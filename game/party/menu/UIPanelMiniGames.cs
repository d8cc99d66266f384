/*
 * Spawns a button for each game of the collection and stores the pressed one's game in Buffer,
 * where the next scene finds it. _inMiniGameScene decides what follows: inside the garden party an
 * event is raised and the panel goes on listening, elsewhere the current scene is noted and the
 * party's scene loaded. The button that opens the panel goes away while it is open and comes back
 * once it is hidden. Apart from that, the remote config can take golf out of the row at any time
 * while the panel is enabled.
 */
namespace Leaflock.Game;

/// <summary>The row of games. In house and garden a button opens it and a choice leads to the garden party; there it only tells what was chosen.</summary>
public sealed class UIPanelMiniGames : UIPanelBase
{
    public const string KeyForFirstClick = "ClickForMiniGameButton";
    private const int GolfOnConsole = 2;
    private const float BackdropTime = 0.1f, AlignDelay = 1;

    internal SceneObject _spawnParent = null!;
    internal MiniGamesCollectionSO _gamesCollection = null!;
    internal MiniGamesRow _row = null!;
    internal UIExperienceLine _uIExperienceLine = null!;
    internal Image _bgImage = null!;
    internal bool _inMiniGameScene;

    // Only outside the garden party.
    internal UIPanelWithButton? _buttonPanel;
    internal PanelParticles? _panelParticles;
    internal SceneObject? _sparkles;
    private readonly List<UIMiniGameButton> _spawnedButtons = [];

    public static UIPanelMiniGames? Instance { get; private set; }

    /// <summary>Only at the garden party.</summary>
    public event Action<UIMiniGameButton>? OnMiniGameSelect;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        Instance = this;
        _bgImage.Owner.Active = false;
        foreach (MiniGameSO game in _gamesCollection.MiniGamesSO)
            AddButton(game);
        if (_inMiniGameScene)
            return;

        _buttonPanel!.OnClick += Open;
        // The key is written at the first opening, so in later sessions the particles and sparkles
        // are off from the start.
        if (Prefs.Has(KeyForFirstClick))
            CalmDown();
    }

    protected override void OnEnabled()
    {
        GameRemoteConfigController.OnRemoteLoadingDone += RemoveGolf;
        GameRemoteConfig.OnChangeConfig += RemoveGolf;
    }

    /// <summary>
    /// The config may have been there before this panel listened for it, so it is also checked once
    /// without any event.
    /// </summary>
    protected override void OnFirstFrame() => RemoveGolf();

    protected override void OnDisabled()
    {
        GameRemoteConfigController.OnRemoteLoadingDone -= RemoveGolf;
        GameRemoteConfig.OnChangeConfig -= RemoveGolf;
        StopListening();
    }

    public void ShowButton(bool show)
    {
        if (!_inMiniGameScene)
            _buttonPanel!.ShowHide(show, null, null);
    }

    public override void ShowHide(bool show, Action? onStartMove, Action? onCompleteMove)
    {
        base.ShowHide(show, onStartMove, onCompleteMove);

        // A blocked menu stays away, and so does its backdrop.
        _bgImage.Owner.Active = IsShown;
        if (!IsShown)
            return;

        _uIExperienceLine.Initialize(_gamesCollection);
        _bgImage.Tint = Color.White.Fade(0);
        _bgImage.FadeTo(1, BackdropTime);
    }

    protected override void PanelHidden()
    {
        // The panel may have been opened again before the hiding was reported; then the button
        // must stay away.
        if (!IsShown)
            ShowButton(true);
    }

    private void AddButton(MiniGameSO game)
    {
        // A game without a button object, or whose object lacks the component, is left out of the
        // row without an error.
        if (game.buttonGO?.SpawnObject(_spawnParent).Get<UIMiniGameButton>() is not { } button)
            return;

        button.Initialize(game);
        button.OnMiniGameSelected += Choose;
        _spawnedButtons.Add(button);
    }

    private void Open()
    {
        if (IsShown)
            return;

        Show();
        Stage.Current.Expect(nameof(Scenes.MiniGameBase));
        _buttonPanel!.Hide();
        if (Prefs.Has(KeyForFirstClick))
            return;

        Prefs.SetInt(KeyForFirstClick, 1);
        CalmDown();
    }

    /// <summary>Who has found the button once needn't be called any more.</summary>
    private void CalmDown()
    {
        _panelParticles!.Enabled = false;
        _sparkles!.Active = false;
    }

    private void Choose(UIMiniGameButton button)
    {
        // Written before the event and before the load, so whoever reacts to either finds the new
        // game here.
        Buffer.MiniGameSO = button.MiniGameSO;
        if (_inMiniGameScene)
        {
            OnMiniGameSelect?.Invoke(button);
            return;
        }

        // A second press while the scene loads would otherwise start the load again.
        StopListening();
        // The way home: the garden party's back button and the end of a duel load the scene noted
        // here.
        Buffer.LastGameScene = SceneLoader.GetCurrentScene();
        AdditiveLoader.Instance!.LoadScene((int)Scenes.MiniGameBase);
    }

    private void StopListening()
    {
        foreach (UIMiniGameButton button in _spawnedButtons)
            button.OnMiniGameSelected -= Choose;
    }

    /// <summary>Where consoles stand in the rooms, golf is played on them.</summary>
    private void RemoveGolf()
    {
        if (GameRemoteConfig.GetValue(ConfigKey.AB_console) != GolfOnConsole)
            return;

        // FindAll makes a list of its own, so buttons can be taken out of _spawnedButtons while
        // this one is walked. On a repeated call it is empty, and nothing is laid out again.
        List<UIMiniGameButton> golf = _spawnedButtons.FindAll(static button => button.MiniGameSO.miniGameType == MiniGameType.MiniGolf);
        if (golf.Count == 0)
            return;

        foreach (UIMiniGameButton button in golf)
        {
            _spawnedButtons.Remove(button);
            button.Owner.Destroy();
        }

        // Align counts the children of the row to decide whether it goes round, so it has to run
        // after the buttons have gone.
        this.DelayedCall(AlignDelay, _row.Align);
    }
}
