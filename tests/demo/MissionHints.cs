/*
 * Builds the hall scene with one extra mission. Template fills the house and registers a MissionSO
 * that names the two templates below: _toys, the objects laid out beforehand, and _mission, the
 * rules and helpers. Once started, WishMission finds the wish among its Preloads and ends itself
 * when that wish reports completion.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// The house with one mission that is explained by all means: the view moves there, Mama says something, Papa and Mama come
/// nearer, the baby is out of the way, nothing else can be done, the circle glows, and a hand shows how.
/// </summary>
internal static class MissionHints
{
    /// <summary>
    /// Given in squares of the house plan and turned into world units here, since scene objects are
    /// placed in the latter.
    /// </summary>
    private static readonly Vector2 _place = HousePlan.ToWorld(21, 16);

    public static readonly Template<SceneObject> Template = new("Scenes/MissionHints", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        // The mission is added to the built tree, so the preloader must already be in the house;
        // without one this line throws.
        house.GetBelow<DefaultMissionsPreloader>()!._missionSOs.Add(new MissionSO
        {
            name = "Sort toys", _indexIdSO = 9101, _preloadObjects = [_toys], _missionBase = _mission, _roomType = RoomType.Hall,
        });
        return house;
    });

    private static readonly Template<SceneObject> _toys = new("Demo/Toys", static () =>
    {
        SceneObject circle = new("Circle", -1.2f, -0.4f), toys = new("Toys", _place.X, _place.Y)
        {
            Components = { new Sprite("toy-box"), new IsoSpriteSorting(), new WishDragZoneHolder(), new MissionPreloadBase() },
            Children = { circle },
        };
        // The wish ties the two objects together: toys is the thing, and its own child circle is
        // the spot.
        SortToys wish = new() { Spot = circle, Thing = toys };
        toys.Components.Add(wish);
        ActivityCircle.Draw(circle, wish);
        // The circle was created without components, so its WishDragZone exists only after the
        // steps above; asked for earlier, Get would find nothing.
        circle.Get<WishDragZone>()!._tutorialMode = true;
        return toys;
    });

    private static readonly Template<MissionBase> _mission = new("Demo/ToysMission", static () =>
    {
        // One phrase object serves twice, as a component of the mission and as the Phrase that
        // WishMission plays, so both must stay the same instance.
        TutorPhrase phrase = new() { _phrase = "yes_Mama-1" };
        return new SceneObject("Sort toys")
        {
            Components =
            {
                new WishMission { Phrase = phrase }, new OnlyOnceCanBeStartedRule(), phrase,
                new FingerDragNDrop { _abortOnClick = true, _dragTime = 1.3f }, new FingerMakeClick(), new TutorForMissionFinger(), new TutorForMissionDragZone(),
                new BlockAllWishes(), new FocusCamOnDragZone { _focusType = FocusCamOnDragZone.FocusType.OnMissionStart, _useScale = true, _targetScaleSize = 5.5f },
                new LocPersonsDisabler { _characters = [CharacterType.Brann] },
                new NearestCharComeCloser { _characterTypes = [CharacterType.Mama, CharacterType.Papa] },
                new MissionTutorialDragZoneHelper { _autoShowTutorialHelper = true },
            },
        };
    });

    /// <summary>Over when somebody has done what lies there for it.</summary>
    private sealed class WishMission : MissionBase
    {
        public required TutorPhrase Phrase { get; init; }

        public override void AbortMission() { }

        public override void ForceExecute() => EndMission();

        protected override bool CanBeStartedLogic(out string reason)
        {
            reason = "OK";
            return true;
        }

        protected override void StartMissionLogic()
        {
            // The phrase sounds at the start; from then on the mission only waits for the wish. A
            // preload without a wish would throw at the subscription.
            Phrase.PlayPhrase();
            MissionPlace.In(Preloads).Wish!.OnCompleted += HandleDone;
        }

        protected override void EndMissionLogic() { }

        private void HandleDone(WishBase wish)
        {
            // Unsubscribing before EndMission lets one completion end the mission once, even if
            // the wish is completed again later.
            wish.OnCompleted -= HandleDone;
            EndMission();
        }
    }
}
