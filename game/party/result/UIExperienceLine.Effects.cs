/*
 * Plays the effects of the experience bar: the crystal that flies when points are added, the
 * reveal of the full bar's gift button, and the burst when the gift is taken. ShowLine starts the
 * reveal or calls HideButton according to the fill, and does so at every step of the filling.
 * _buttonShown keeps those repeated calls from starting the reveal anew, and _currentTween is the
 * one scaling of the button that may run at a time.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

// What shines and flies around the bar.
public sealed partial class UIExperienceLine
{
    private const float RevealScale = 1.1f, CrystalTime = 0.5f, CrystalStays = 0.7f;

    private static readonly List<string> _starSounds = ["SFX_star_1", "SFX_star_2"], _fullSounds = ["SFX_star_3"], _giftSounds = ["SFX_gift_open"];

    internal SceneObject? _pfxOnButtonShowStars;
    internal SceneObject? _pfxOnButtonShowShine;
    internal SceneObject? _pfxOnButtonRewardGet;

    // What was won flies from the first to the second.
    internal Area? _crystalImage1;
    internal Area? _crystalImage2;
    internal ITemplate<SceneObject>? _crystalPfxContainer;
    internal SceneObject? _parenToSpawn;
    private readonly List<SceneObject> _spawnedCrystalPFX = [];
    private Tween? _currentTween;
    private bool _buttonShown;

    public void PlayCrystalAnimation()
    {
        if (_crystalImage1 is not { } from || _crystalImage2 is not { } to || _crystalPfxContainer is null)
            return;

        // An inactive crystal is used again; a new one is spawned only when all are still in
        // flight, so quick repeats don't disturb each other.
        SceneObject? crystal = _spawnedCrystalPFX.Find(static free => !free.Active);
        if (crystal is null)
            _spawnedCrystalPFX.Add(crystal = _crystalPfxContainer.SpawnObject(_parenToSpawn));
        crystal.Place = from.Owner.Place;
        crystal.Active = true;
        UISounds.PlayRandom(_starSounds);
        // Two tweens with different easing, one for each axis, bend the path into a curve.
        Owner.Value(() => crystal.Place.X, x => crystal.Place = crystal.Place with { X = x }, to.Owner.Place.X, CrystalTime).Eased(Ease.SineInOut);
        Owner.Value(() => crystal.Place.Y, y => crystal.Place = crystal.Place with { Y = y }, to.Owner.Place.Y, CrystalTime).Eased(Ease.SineIn);
        // 0.7 seconds is longer than the flight of 0.5, so the crystal rests at its goal for 0.2
        // before it is free again.
        this.DelayedCall(CrystalStays, () => crystal.Active = false);
    }

    private IEnumerator IeRevealButton()
    {
        // Set before the first wait, because ShowLine looks at it to see whether a reveal has
        // begun.
        _buttonShown = true;
        SceneObject button = _rewardButton.Owner;
        button.LocalScale = Vector3.One;
        ScaleButton(RevealScale, 0.35f, Ease.ElasticOut);
        Switch(_pfxOnButtonShowStars, true);
        UISounds.PlayRandom(_fullSounds);
        yield return Wait.Seconds(0.2f);
        // The bar can be emptied during a wait. HideButton has then cleared the flag and reset the
        // button, and going on would light the shine again.
        if (!_buttonShown)
            yield break;

        Switch(_pfxOnButtonShowShine, true);
        yield return Wait.Seconds(0.15f);
        // By now 0.2 + 0.15 = 0.35 seconds have passed, just the length of the growth to 1.1, so
        // shrinking doesn't cut it short.
        if (_buttonShown)
            ScaleButton(1, 0.15f, Ease.QuadOut);
        yield return Wait.Seconds(0.15f);
    }

    private void HideButton()
    {
        // The tween must end before the scale is reset, or it would go on writing its own value
        // over it.
        _currentTween.KillIfValid();
        _rewardButton.Owner.LocalScale = Vector3.One;
        Switch(_pfxOnButtonShowStars, false);
        Switch(_pfxOnButtonShowShine, false);
        _buttonShown = false;
    }

    private void PlayRewardEffect()
    {
        UISounds.PlayRandom(_giftSounds);
        if (_pfxOnButtonRewardGet is { } effect)
        {
            // Off and on again starts the effect afresh when an earlier gift's is still active.
            effect.Active = false;
            effect.Active = true;
            this.DelayedCall(RewardEffectTime, () => effect.Active = false);
        }

        _currentTween.KillIfValid();
        _rewardButton.Owner.LocalScale = Vector3.One;
        _rewardButton.ButtonAutoPulse?.PlaySinglePulse();
    }

    private void ScaleButton(float scale, float seconds, Ease ease)
    {
        _currentTween.KillIfValid();
        _currentTween = _rewardButton.Owner.ScaleTo(scale, seconds).Eased(ease);
    }

    private static void Switch(SceneObject? effect, bool on) => effect?.Active = on;
}
