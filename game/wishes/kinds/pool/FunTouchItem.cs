/*
 * Is a toy that a game hides, shows dull, or lights up for tapping. EnableForGame shows or hides
 * it, EnableForClick lights it and listens to the handler's count, and DisableForClick undoes
 * that. A tap plays the effects, raises OnClick and starts a hop; when the handler answers with a
 * new count, a free ClickAmountText rises from the toy.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A toy in the pool. Lit up, it hops and splashes at each tap.</summary>
public sealed class FunTouchItem : Component, IPointerDown
{
    private const float StepTime = 0.1f;

    internal Sprite _spriteRenderer = null!;
    internal Particles _splashParticle = null!;
    internal CircleCollider _collider = null!;

    /// <summary>Where the numbers rise.</summary>
    internal SceneObject _canvasRoot = null!;
    internal float _jumpHeight = 0.16f;
    internal Color _disabledColor = Color.White;
    internal Color _activeColor = Color.White;
    internal ThingSounds? _sounds;
    private List<ClickAmountText>? _clickAmountTexts;
    private IClickGameEventHandler? _eventHandler;
    private Sequence? _funTouchSequence;
    /// <summary>
    /// Every squash is a multiple of this first scale, so repeated hops don't add up.
    /// </summary>
    private Vector3 _startScale;

    /// <summary>With its place.</summary>
    public event Action<Vector2>? OnClick;

    protected override void OnConfigure()
    {
        _spriteRenderer ??= Owner.Get<Sprite>()!;
        _collider ??= Owner.Get<CircleCollider>()!;
    }

    protected override void OnInitialized() => _startScale = Owner.LocalScale;

    protected override void OnDisabled() => StopHearing();

    public void EnableForGame(bool enable)
    {
        _funTouchSequence.KillIfValid(complete: true);
        // Being shown isn't enough to be tapped: the collider stays off until EnableForClick.
        _collider.Enabled = false;
        Owner.Active = enable;
        ChangeColor(_disabledColor);
    }

    public void EnableForClick(List<ClickAmountText> texts, IClickGameEventHandler handler)
    {
        _collider.Enabled = true;
        ChangeColor(_activeColor);
        // Lets go of an earlier handler first; two calls in a row would otherwise subscribe twice
        // and show each count twice.
        StopHearing();
        _eventHandler = handler;
        _eventHandler.OnClickCountChanged += HandleChangeOfClickCount;
        // The first list that isn't empty is kept, and lists from later calls are ignored.
        if (_clickAmountTexts is null or [])
            _clickAmountTexts = texts;
    }

    public void DisableForClick()
    {
        _collider.Enabled = false;
        ChangeColor(_disabledColor);
        StopHearing();
    }

    public void ChangeColor(Color color) => _spriteRenderer.Tint = color;

    public void OnPointerDown(Pointer pointer)
    {
        if (_collider.Enabled && !Extensions.IsPointerOverUIObject())
            Action();
    }

    private void Action()
    {
        // A quick second tap finishes the running hop first. Otherwise the height read below could
        // be one in mid-air, and the toy would climb from tap to tap.
        _funTouchSequence.KillIfValid(complete: true);
        _splashParticle.Play();
        _sounds?.Call("play");
        OnClick?.Invoke(Owner.Place);
        float water = Owner.LocalPosition.Y;
        // Six steps of 0.1 seconds, 0.6 in all: two squashes, up, down, one more squash and back
        // to the start scale.
        _funTouchSequence = new Sequence(Owner)
            .Then(Scale(1.05f, 0.95f)).Then(Scale(0.9f, 1.1f))
            .Then(Owner.MoveYTo(water + _jumpHeight, StepTime, local: true)).With(Scale(1, 1))
            .Then(Owner.MoveYTo(water, StepTime, local: true)).With(Scale(0.93f, 1.06f))
            .Then(Scale(1.04f, 0.95f)).Then(Owner.ScaleTo(_startScale.X, StepTime));
    }

    private Tween Scale(float wide, float high) => Owner.ScaleTo(_startScale * new Vector3(wide, high, 1), StepTime);

    private void HandleChangeOfClickCount(int count)
    {
        // With all texts still rising, this count is simply not shown.
        if (_clickAmountTexts?.Find(static text => text.IsFree) is not { } text)
            return;

        text.PrepareText(count, _canvasRoot);
        text.LaunchShowSequence();
    }

    private void StopHearing()
    {
        if (_eventHandler is not null)
            _eventHandler.OnClickCountChanged -= HandleChangeOfClickCount;
        _eventHandler = null;
    }
}
