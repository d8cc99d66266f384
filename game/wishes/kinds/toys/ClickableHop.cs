using System.Numerics;

namespace Leaflock.Game;

/// <summary>The thing squashes and stretches, and hops if it can.</summary>
public abstract class ClickableHop : ClickableWish
{
    private const float Step = 0.1f;

    internal bool _jump;
    internal float _jumpHeight = 0.16f;
    private Sequence? _funTouchSequence;
    private Vector3 _startScale;
    private MouseDrag? _drag;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        _startScale = Thing.LocalScale;
    }

    protected override void OnEnabled()
    {
        _drag = ProductHolder?.ProductGO?.MouseDrag;
        if (_drag is not null)
            _drag.OnDragStart += HandleDragStart;
    }

    protected override void OnDisabled()
    {
        if (_drag is not null)
            _drag.OnDragStart -= HandleDragStart;
        Land();
    }

    protected void Hop()
    {
        Land();
        SceneObject thing = Thing;
        Vector2 home = Owner.Place;
        _funTouchSequence = new Sequence(thing).Then(To(1.05f, 0.95f));
        if (_jump)
            _funTouchSequence.Then(To(0.9f, 1.1f))
                .Then(thing.MoveTo(home + new Vector2(0, _jumpHeight), Step)).With(To(1, 1))
                .Then(thing.MoveTo(home, Step)).With(To(0.93f, 1.06f))
                .Then(To(1.04f, 0.95f));
        else
            _funTouchSequence.Then(To(0.88f, 1.12f)).Then(To(1.07f, 0.92f)).Then(To(0.94f, 1.05f));
        _funTouchSequence.Then(thing.ScaleTo(_startScale.X, Step));
    }

    /// <summary>At once where and as it was.</summary>
    protected void Land() => _funTouchSequence.KillIfValid(complete: true);

    private Tween To(float wide, float high) => Thing.ScaleTo(_startScale * new Vector3(wide, high, 1), Step);

    /// <summary>A finger that takes it away decides where it is.</summary>
    private void HandleDragStart(MouseDrag drag) => Land();
}
