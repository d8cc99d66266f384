/*
 * Sets up the washing machine and the coffee bar, whose wishes show by a coloured light how far
 * the work has got. The washing machine leaves its light to a ProgressLightAnimator, while the
 * coffee wish gets the sprite and the colours directly.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What works by itself once somebody has pressed its button.</summary>
internal static class Machines
{
    private static readonly Color _ready = Color.Hex("#7bd653"), _works = Color.Hex("#f2564d"), _isOn = Color.Hex("#ffd84a");

    public static readonly ThingUse[] All =
        [new(WashingMachine, Thing.WashingMachine), new(CoffeeBar, Thing.CoffeeBar) { IsWished = false }];

    private static void WashingMachine(ThingMaker thing)
    {
        Sprite lamp = thing.Drawing("lamp", 2).Get<Sprite>()!;
        // Tinted at once, so that the lamp is yellow before the first wash; power on and power off
        // below share this colour.
        lamp.Tint = _isOn;
        // Both curves begin and end at 0, so the picture comes to rest where it started. The
        // higher hop, 0.05 at 0.62, falls together with the strongest turn, -1.2.
        thing.Sounding("machine").Activity(-0.3f, 1.7f, circle => new WishWashingMachine
        {
            _wayPoint = circle, _productGo = thing.Root, _animatedPivot = thing.Picture, _animTime = 0.6f,
            _animCurveRotation = Curve.Resting((0, 0), (0.12f, 1.1f), (0.3f, -0.9f), (0.45f, 0.7f), (0.62f, -1.2f), (0.8f, 0.6f), (1, 0)),
            _animCurveMoveY = Curve.Resting((0, 0), (0.1f, 0.025f), (0.2f, 0), (0.5f, 0), (0.62f, 0.05f), (0.75f, 0), (1, 0)),
            _laundry = thing.Drawing("on", 1, isShown: false),
            _progressLight = thing.Root.Add(new ProgressLightAnimator
            {
                _progressLight = lamp, _transitionTime = 0.6f, _colorComplited = _ready, _colorInWork = _works, _colorPowerOn = _isOn, _colorPowerOff = _isOn,
            }),
            _doorAnimation = thing.Doors(0.1f, 0.15f, 0.15f),
        });
    }

    /// <summary>
    /// The lid has its own sound, tied to its hidden drawing, beside the "coffee" sound of the
    /// whole bar.
    /// </summary>
    private static void CoffeeBar(ThingMaker thing) => thing.Sounding("coffee").Activity(-0.4f, 1.1f, circle => new WishCoffeeMachine
    {
        _wayPoint = circle, _commodeTr = thing.Root, _coffeeCap = thing.Drawing("cup", 1), _pFXCoffe = thing.Drawing("stream", 2, isShown: false),
        _waterLineGO = thing.Drawing("level", 2, isShown: false), _progressLight = thing.Drawing("lamp", 2).Get<Sprite>()!,
        _boxOpenGO = ThingMaker.Heard(thing.Drawing("open", 1, isShown: false), "lid"), _colorReady = _ready, _colorInWork = _works, _colorPowerOn = _isOn,
    });
}
