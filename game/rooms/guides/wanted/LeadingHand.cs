using System.Collections;
using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// Shows whoever waits the next step: in the story what it waits for, then towards what the room in view lacks. Who has
/// furnished a room knows how it goes, and is left in peace.
/// </summary>
public abstract class LeadingHand : Component
{
    internal const string LearntKey = "HasFurnishedRoom";
    private const float Patience = 4, EdgeShare = 0.3f;
    private const int Taps = 3;
    private static readonly Wait _turn = Wait.Seconds(0.5);
    private static readonly Wait _panelTime = Wait.Seconds(3);
    private readonly FingerMakeClick _tap = new() { _abortOnClick = true };
    private readonly FingerDragNDrop _drag = new() { _abortOnClick = true, _dragTime = 1.3f };
    private readonly SceneObject _spot = new("Spot");
    private float _idle;

    /// <summary>Other hands leave it to this one.</summary>
    internal static bool IsNeeded => FurnitureVariant.LeadsToFurniture && !Prefs.Has(LearntKey);

    private protected static bool IsFreePlay => Prefs.GetInt(GameLoopBehaviour.GameLoopKey) != 0;

    protected override void OnInitialized()
    {
        Owner.Add(_tap);
        Owner.Add(_drag);
        Owner.Children.Add(_spot);
    }

    protected override void OnFirstFrame()
    {
        if (IsNeeded)
            Run(IeLead());
    }

    protected override void OnFrame() => _idle = Stage.Current.Input.Touches.Count > 0 ? 0 : _idle + Clock.Delta;

    /// <summary>What is to be tapped, or dragged to a goal.</summary>
    internal abstract (SceneObject What, SceneObject? Goal)? FindStep();

    /// <summary>True when the view is on its way to where there is something to show.</summary>
    private protected virtual bool TurnView() => false;

    /// <summary>The green button, while it hangs down.</summary>
    private protected static (SceneObject What, SceneObject? Goal)? FindOk() =>
        MoveButtonOnRope.Instance.Alive()?._myButton.Owner is { } ok && ok.IsReachable() ? (ok, null) : null;

    /// <summary>A place of the world to point at.</summary>
    private protected SceneObject Spot(Vector2 place)
    {
        _spot.Place = place;
        return _spot;
    }

    /// <summary>At the side from where the hand comes: so it hides little of what it points at.</summary>
    private static Vector2 Beside(SceneObject what)
    {
        if (what.Get<Area>() is not { ScreenBounds: var bounds } || Camera.Main is not { } camera)
            return default;

        float most = bounds.Width * EdgeShare, aside = Math.Clamp(Stage.Current.Device.Screen.X / 2 - bounds.Center.X, -most, most);
        return camera.ToWorld(bounds.Center + new Vector2(aside, 0)) - camera.ToWorld(bounds.Center);
    }

    private IEnumerator IeLead()
    {
        while (IsNeeded)
        {
            yield return _turn;

            // Beside another hand it would only confuse.
            if (_idle < Patience || ProductSelectionService.IsFurnishing || Stage.Current.Find<Finger>() is not null)
                continue;

            if (IsFreePlay && TurnView())
            {
                yield return _panelTime;
                continue;
            }

            if (FindStep() is not var (what, goal))
                continue;

            if (goal is null)
                _tap.Play(what, Beside(what), Taps);
            else
                _drag.Play([what, what], goal, loopsCount: 1); // the second time it is understood
            FingerHint hand = goal is null ? _tap : _drag;
            hand.FingerTutorial!.OnComplete(hand.Stop); // it would go on by itself, and by then something else may be next
            WishDragZone? circle = goal?.Get<WishDragZone>();
            circle?.Glow(true);
            yield return Wait.While(() => hand.FingerTutorial!.IsPlaying && what.IsReachable());
            hand.Stop();
            circle.Alive()?.Glow(false);
            _idle = 0;
        }
    }
}
