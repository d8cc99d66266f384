using Leaflock.Game.Oru_Tessal;

namespace Leaflock.Game.CrossingRiver;

/// <summary>A place on a raft for one part: its outline blinks until the part is laid there.</summary>
public sealed class RaftPartSlot : MatchSlot
{
    private static readonly Color _hidden = new(0, 0, 0, 0);

    internal Picture _detailIcon = null!;
    internal Sprite _targetSpriteRender = null!;
    internal List<RaftPartSlot> _dependentSlots = [];

    /// <summary>Seconds from faint to bright.</summary>
    internal float _targetAnimationTime = 0.3f;
    internal Action? _onMatchEditorEvent;
    internal string _showFXAudioName = "SFX_logs_on_layout_start";
    private Tween? _targetAnimation;
    private bool _isOpened;

    public Picture Icon => _detailIcon;
    public Sprite TargetSprite => _targetSpriteRender;
    public List<RaftPartSlot> DependentSlots => _dependentSlots;
    public bool IsOpened => _isOpened;

    /// <summary>What it lies on has to be there first.</summary>
    public bool CanOpen => _dependentSlots.TrueForAll(static slot => slot._isOpened);

    public void TurnOnAnimation()
    {
        if (_isOpened)
            return;

        TurnOffAnimation();

        // The part itself comes and goes, not its black shadow.
        _targetSpriteRender.Tint = Color.White.Fade(0);
        _targetAnimation = _targetSpriteRender.FadeTo(1, _targetAnimationTime).Loops(-1, LoopKind.BackAndForth);
    }

    public void TurnOffAnimation()
    {
        if (_isOpened)
            return;

        _targetAnimation?.Kill();
        _targetSpriteRender.Tint = _hidden;
    }

    public void OpenPuzzle()
    {
        // Nothing could stop it later.
        _targetAnimation?.Kill();
        AudioController.PlaySound(_showFXAudioName);
        _isOpened = true;
        _onMatchEditorEvent?.Invoke();
        _targetSpriteRender.Tint = Color.White;
    }

    public void ClosePuzzle()
    {
        _isOpened = false;
        _targetSpriteRender.Tint = _hidden;
    }
}
