/*
 * Shows a star with a random picture for ClickablePopupManager. The panel's hooks switch on the
 * particles when showing starts, start the dance once the panel is shown, and undo both when it is
 * hidden. A tap runs a routine that swaps the dance for a punch and then hides the star.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A star that dances until it is tapped.</summary>
public sealed class RateMeClickablePopup : ClickablePopup
{
    private const float PunchScaleTweenDuration = 0.75f;

    internal List<SceneObject> _particles = [];
    internal List<Picture> _sprites = [];
    internal float _tweenAnimStepDuration = 0.2f;
    internal List<Tween> _idleAnimationTweens = [];
    internal Vector3 _leftRotationVector = new(0, 0, 20);
    internal Vector3 _rightRotationVector = new(0, 0, -20);
    private Vector3 _startScale;

    public override void InitAndShow()
    {
        Button.Owner.Get<Image>()!.Picture = Utils.GetRandomElement(_sprites);
        Show();
        // IeClick switches the button off, so each showing has to switch it on again.
        EnableButton(true);
    }

    /// <summary>
    /// Only starts the routine; Click tells its subscribers without waiting for the punch to end.
    /// </summary>
    public override void HandleClick() => Run(IeClick());

    protected override void OnInitialized()
    {
        base.OnInitialized();
        _startScale = Owner.LocalScale;
    }

    /// <summary>
    /// The dance loops without end and has to be stopped by hand.
    /// </summary>
    protected override void OnDestroyed() => IconDance.Stop(_idleAnimationTweens);

    protected override void PanelStartShowing() => SetParticles(true);

    protected override void PanelShown() =>
        IconDance.Start(Button.Owner, _idleAnimationTweens, _startScale, _tweenAnimStepDuration, _leftRotationVector, _rightRotationVector);

    protected override void PanelHidden()
    {
        // The tweens must end before the scale and turn are reset, or they would overwrite them.
        IconDance.Stop(_idleAnimationTweens);
        SetParticles(false);
        (Button.Owner.LocalScale, Button.Owner.LocalTurn) = (_startScale, default);
    }

    private IEnumerator IeClick()
    {
        // Dance and punch both change the button's scale and would work against each other.
        IconDance.Stop(_idleAnimationTweens);
        yield return IconDance.Punch(Button.Owner, PunchScaleTweenDuration).CacheTween(this);

        Hide();
        EnableButton(false);
        SetParticles(false);
    }

    private void SetParticles(bool on)
    {
        foreach (SceneObject particle in _particles)
            particle.Active = on;
    }
}
