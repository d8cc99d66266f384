using System.Numerics;

namespace Leaflock.Game;

/// <summary>The coloured marker of a cell. It comes from a pool and goes back there when it is hidden.</summary>
public sealed class CellGO : Component
{
    /// <summary>Larger, a marker would cover its neighbours.</summary>
    private const float PulseScale = 1.15f;
    private const float PulseTime = 0.1f;
    private const float PulsePause = 0.5f;

    internal Collider? _coll;
    internal Sprite? _spriteRenderer;
    private Vector2 _defScale;
    private Tween? _seqAnim;

    protected override void OnConfigure()
    {
        _coll ??= Owner.Get<Collider>();
        _spriteRenderer ??= Owner.GetBelow<Sprite>(alsoInactive: true);
    }

    protected override void OnInitialized() => _defScale = new Vector2(Owner.LocalScale.X, Owner.LocalScale.Y);

    public void MarkGreen(float rotation)
    {
        Mark(new Color(0, 1, 0).Fade(0.5f));
        Owner.WorldAngle = rotation;
    }

    public void ResetColor()
    {
        Mark(Color.White.Fade(0));
        Owner.Active = false;
    }

    public void DisableCollider()
    {
        if (_coll is not null)
            _coll.Enabled = false;
    }

    /// <summary>Again and again, until it is stopped.</summary>
    public void PlayAnimScale()
    {
        _seqAnim.KillIfValid();
        _seqAnim = new Sequence(Owner)
            .Then(Owner.ScaleTo(PulseScale, PulseTime).Eased(Ease.Linear).Loops(2, LoopKind.BackAndForth))
            .Wait(PulsePause)
            .Loops(-1);
    }

    public void StopAnimScale()
    {
        _seqAnim.KillIfValid();
        Owner.LocalScale = new Vector3(_defScale, 0);
    }

    internal void Mark(Color color)
    {
        if (_spriteRenderer is not null)
            _spriteRenderer.Tint = color;
    }
}
