using System.Numerics;

namespace Leaflock.Game;

/// <summary>Something that lies in a room until it is cleared away: by a tap once its mission runs, or by somebody who cleans up.</summary>
public partial class Dirt : Component, IClickAsButtonOnMe
{
    private const float FadeTime = 1;

    /// <summary>Hinted by a sparkle; otherwise it pulses.</summary>
    internal bool _playTutorialPFX = true;
    internal Sprite _dirt = null!;
    internal Collider? _myCollider;

    /// <summary>Lets people walk round it.</summary>
    internal SceneObject? _navMeshObstacle;
    internal Vector3 _scaleVector = new(1.4f, 1.4f, 0);
    private bool _done;
    private bool _isTappable;
    private Tween? _fade;

    /// <summary>Each time it is cleared away; it may have come back in between.</summary>
    public event Action<Dirt>? OnRemoved;

    public SortingGroup SortingGroup { get; set; } = null!;

    public bool Done => _done;

    /// <summary>The next one that the player is to tap.</summary>
    internal bool IsPointedOut { get; private set; }

    private Collider Touch => _myCollider ??= Owner.GetBelow<Collider>(alsoInactive: true)!;

    protected override void OnConfigure()
    {
        _dirt ??= Owner.GetBelow<Sprite>(alsoInactive: true)!;
        _navMeshObstacle ??= Owner.GetBelow<FloorBlock>(alsoInactive: true)?.Owner;
        SortingGroup ??= Owner.Get<SortingGroup>()!;
    }

    public virtual void ClickAsButtonOnMe(FingerData fingerData) => RemoveDirt();

    public virtual void RemoveDirt()
    {
        if (_done)
            return;

        SwitchObstacle(false);
        StopHint();
        _done = true;

        // It stays there unseen, and would take the taps meant for what stands behind it.
        Touch.Enabled = false;
        PlayClearPFX();
        Fade(0);
        OnRemoved?.Invoke(this);
    }

    /// <summary>It was cleared away the last time.</summary>
    internal void TakeAway()
    {
        _done = true;
        Owner.Active = false;
    }

    /// <summary>Whoever cleaned up was called away: it lies there again.</summary>
    public virtual void ResetDirt()
    {
        _done = false;
        SwitchObstacle(true);
        StopHint();
        Touch.Enabled = _isTappable;
        Fade(1);
    }

    public virtual void PlayTutorial()
    {
        IsPointedOut = true;
        if (_playTutorialPFX)
            PlayPFXTutorial();
        else
            Pulse();
    }

    public void EnableCollider(bool enable)
    {
        _isTappable = enable;
        Touch.Enabled = enable && !_done;
    }

    private void SwitchObstacle(bool on)
    {
        if (_navMeshObstacle is not null)
            _navMeshObstacle.Active = on;
    }

    private void Fade(float alpha)
    {
        _fade.KillIfValid();
        _fade = _dirt.FadeTo(alpha, FadeTime).CacheTween(this);
    }
}
