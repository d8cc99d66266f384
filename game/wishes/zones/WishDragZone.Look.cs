/*
 * Shows, highlights and hides a circle by scaling its object, switching its near and far sprites
 * and playing particles. ShowDragZone, SetStateCircle and HideDragZone settle the state and give a
 * goal to ChangeTo, which stops the running change before it begins another. The scale grows or
 * shrinks over time, or, in the always-shown variant, jumps while the sprites fade in. Blocked
 * circles ignore requests to show or light up, but can still be hidden.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

// How a circle grows, lights up and goes.
public sealed partial class WishDragZone
{
    private const float ShowScaleValue = 1;
    private const float DisableScaleValue = 0;
    private const float ClosestScaleValue = 1.1f;
    private const float ScaleChangeDuration = 0.65f;
    private const float FadeDuration = 0.3f;
    private const float TutorialDelay = 0.2f;
    private const string SfxOnDrag = "SFX_appearance_green_circle";
    private static readonly Vector3 _pfxSize = new(0.8f, 0.5f, 0.8f);

    internal Sprite? _spriteType;

    /// <summary>The look of the circle in which the person would land.</summary>
    internal Sprite? _spriteClothest;
    internal Sprite? _spriteFar;
    internal IsoSpriteSorting? _sorting;
    private Particles? _selectedPFX;
    private Particles? _tutorPFX;
    private Routine? _change;
    /// <summary>
    /// The scale that the latest change heads for. ChangeTo compares it only while that change is
    /// still going.
    /// </summary>
    private float _goal;
    private bool _isShowDragZone;

    /// <summary>Despite its name: as long as it is true the circle stays.</summary>
    private bool _isCanHideDragZone;

    /// <summary>Lets a highlighted circle take its near look.</summary>
    public bool IsDragZoneNotPurpleSprite { get; set; } = true;

    public void ShowDragZone()
    {
        if (Blocked || _isShowDragZone || _wish is { IsInUseNow: true })
            return;

        _isShowDragZone = true;
        SwitchCircles(near: false, far: true);
        ChangeTo(ShowScaleValue);
    }

    public void HideDragZone()
    {
        if (_isCanHideDragZone)
            return;

        // Particles stop even where the circle doesn't count as shown: the tutorial state plays
        // them without setting _isShowDragZone.
        StopSelectedParticle();
        StopTutorParticle();
        if (!_isShowDragZone)
            return;

        _isShowDragZone = false;
        ChangeTo(DisableScaleValue);
        OnHideZone?.Invoke();
    }

    /// <summary>Each frame of a drag: whether the person would land here.</summary>
    public void SetStateCircle(bool isEnable)
    {
        if (Blocked)
            return;

        if (_tutorialMode)
            SetTutorialState(isEnable);
        else
            SetGeneralState(isEnable);
        _dragZoneTypeParam?.customItem?.Play();
    }

    /// <summary>Lights up for somebody who doesn't know where to put people. Whoever carries one sees all circles anyway.</summary>
    public void Glow(bool on)
    {
        if (WishDragController.Instance.Alive() is not { ShowsZones: false })
            return;

        if (!on)
        {
            HideDragZone();
            return;
        }

        ShowDragZone();
        // A start or an earlier drag may have left this false, and then the far sprite would show
        // in spite of the glow.
        IsDragZoneNotPurpleSprite = true;
        SetStateCircle(true);
    }

    public void LaunchActivityDragZone()
    {
        IsDragZoneNotPurpleSprite = true;
        SwitchCircles(near: false, far: false);
        // Outside the tutorial the near sprite comes on after the delay, though the state is
        // unlit, unless the flag set above has changed by then.
        this.Wait(TutorialDelay, () => SetStateCircle(false));
    }

    public void DisableActivityDragZone()
    {
        // With these two flags the next HideDragZone gets past both of its early returns and
        // shrinks the circle, even one never marked as shown.
        _isShowDragZone = true;
        _isCanHideDragZone = false;
        IsDragZoneNotPurpleSprite = false;
        StopSelectedParticle();
    }

    public void SwitchIsoSorter(bool on)
    {
        if (_sorting is not null)
            _sorting.Enabled = on;
    }

    private void SetGeneralState(bool isEnable)
    {
        StopTutorParticle();
        // Called each frame of a drag, this keeps the particle that plays already instead of
        // starting another.
        if (isEnable)
            _selectedPFX ??= PlayParticle(tutorial: false);
        else
            StopSelectedParticle();

        // A circle that was blocked or not yet registered when the drag began may have missed
        // ShowDragZone, so it grows here.
        if (!_isShowDragZone)
        {
            _isShowDragZone = true;
            ChangeTo(ShowScaleValue);
        }

        SwitchCircles(near: IsDragZoneNotPurpleSprite, far: !IsDragZoneNotPurpleSprite);
    }

    private void SetTutorialState(bool isEnable)
    {
        if (isEnable)
        {
            StopTutorParticle();
            _selectedPFX ??= PlayParticle(tutorial: false);
        }
        else
        {
            _tutorPFX ??= PlayParticle(tutorial: true);
            StopSelectedParticle();
        }

        // Lit or not, the circle goes to 1.1 with both sprites off, so in the tutorial the
        // particles alone tell the two states apart.
        ChangeTo(ClosestScaleValue);
        AudioControllerBase.Play([SfxOnDrag]).AllowDuplicate(false).Group(StreamGroup.FX).Volume(0.5f).Start();
        SwitchCircles(near: false, far: false);
    }

    private Particles? PlayParticle(bool tutorial) =>
        ParticlePlayer.Instance?.PlayDragZoneParticleAsClosest(Owner.Position, _pfxSize, Owner, tutorial);

    private void StopSelectedParticle()
    {
        ParticlePlayer.Instance?.StopParticle(_selectedPFX);
        // Cleared so that the next highlight can start a new particle.
        _selectedPFX = null;
    }

    private void StopTutorParticle()
    {
        ParticlePlayer.Instance?.StopParticle(_tutorPFX);
        _tutorPFX = null;
    }

    private void SwitchCircles(bool near, bool far)
    {
        if (_spriteClothest is not null)
            _spriteClothest.Enabled = near;
        if (_spriteFar is not null)
            _spriteFar.Enabled = far;
    }

    private void ChangeTo(float scale)
    {
        // A drag asks each frame: begun anew each time, it would never get there.
        if (_change is { IsGoing: true } && scale == _goal)
            return;

        _goal = scale;
        Stop(_change);
        // An inactive object takes the scale at once, without waiting for the routine.
        if (!Owner.IsActive)
            Owner.LocalScale = new Vector3(scale);
        _change = Run(DragZonesShowABTest.Remote_AB_targets_click == AlwaysShown ? IeFade(scale) : IeScale(scale));
    }

    private IEnumerator IeScale(float target)
    {
        // Starting from the present scale lets a change that was cut short turn round without a
        // jump. From 0 to 1, the scale is 0.5 after 0.325 seconds.
        Vector3 from = Owner.LocalScale, to = new(target);
        for (float time = 0; time < ScaleChangeDuration; time += Clock.Delta)
        {
            Owner.LocalScale = Vector3.Lerp(from, to, time / ScaleChangeDuration);
            yield return null;
        }

        // The loop ends before it draws the last step, so the exact goal is set here.
        Owner.LocalScale = to;
    }

    private IEnumerator IeFade(float target)
    {
        yield return null;
        Owner.LocalScale = new Vector3(target);
        foreach (Sprite? circle in new[] { _spriteClothest, _spriteFar })
        {
            if (circle is null)
                continue;

            // Both sprites fade in, even one that is switched off, so a later switch finds it
            // tinted too. With a goal of 0 the scale has already taken the circle out of sight.
            circle.Tint = Color.White.Fade(0);
            circle.FadeTo(1, FadeDuration);
        }
    }
}
