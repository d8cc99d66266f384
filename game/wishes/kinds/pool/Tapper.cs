using System.Numerics;

namespace Leaflock.Game;

/// <summary>A target that floats on the water and swells until it is tapped.</summary>
public sealed class Tapper : Component, IPointerDown
{
    private const float LargeScale = 0.55f, SwellTime = 1.2f, PunchTime = 0.45f;

    internal BoxCollider _collider = null!;

    /// <summary>How it answers; its picture is drawn that much larger.</summary>
    internal ThingSounds? _sounds;
    private readonly Vector3 _baseScale = new(0.4f);
    private Tween? _idleScaleTween, _punch;

    public event Action? OnClick;

    protected override void OnConfigure() => _collider ??= Owner.Get<BoxCollider>()!;

    protected override void OnInitialized() => Owner.Active = false;

    public void SetToGame(Vector2 at)
    {
        // Somebody quick meets the last one still on its way out.
        _punch.KillIfValid();
        Owner.Active = true;
        Owner.Place = at;
        _collider.Enabled = true;
        _idleScaleTween.KillIfValid();
        Owner.LocalScale = _baseScale;
        _idleScaleTween = Owner.ScaleTo(LargeScale, SwellTime).Loops(-1, LoopKind.BackAndForth).CacheTween(Owner);
    }

    public void Enable(bool enable) => Owner.Active = enable;

    public void Disable()
    {
        Enable(false);
        _collider.Enabled = false;
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (!_collider.Enabled || Extensions.IsPointerOverUIObject())
            return;

        _sounds?.Call("play");
        OnClick?.Invoke();
        _collider.Enabled = false;
        _idleScaleTween.KillIfValid();
        _punch = Owner.PunchScale(new Vector3(0.17f), PunchTime).Eased(Ease.QuartInOut).OnComplete(() => Owner.Active = false).CacheTween(Owner);
    }
}
