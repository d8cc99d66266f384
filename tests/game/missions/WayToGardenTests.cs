/*
 * Plays the hint that leads from the house to the garden: the screen goes dark but for a hole
 * round the button to press, and the rest of the game is blocked. Begin builds a run in which the
 * mission is not yet passed and opens the house; the constructor calls it, and two tests call it
 * again after disposing of the first run. AwaitDark and AwaitScene wait for the stages of the
 * hint, and AssertLit compares a button's place with the hole. An unguided run gets the
 * preferences in _kept, so a second one within a test finds what the first one left.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

/// <summary>With kitchen and bathroom clean, the screen darkens round the way to the garden, unless a button leads straight there.</summary>
public sealed class WayToGardenTests : IDisposable
{
    private static readonly Vector2 _usual = new(1280, 800);

    private readonly PreferenceStore _kept = new();
    private GameRun _game;

    public WayToGardenTests() => _game = Begin();

    private static ChangeLocationPanel Places => ChangeLocationPanel.Instance!;

    private static Image Darkness => Fader.Instance!._visibleMask._darkness;

    /// <summary>
    /// Looked up anew at each use, and null as long as the scene holds no such mission.
    /// </summary>
    private MissionGoOutsideTutorial? Hint => _game.Stage.Find<MissionGoOutsideTutorial>();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1280, 800)]
    [InlineData(1024, 768)]
    [InlineData(1920, 800)]
    [InlineData(800, 1000)]
    public void Nothing_but_the_way_to_the_garden_can_be_used_until_it_is_taken(float wide, float tall)
    {
        AwaitDark();
        _game.Stage.Device.Screen = new Vector2(wide, tall); // pulled at its corner
        _game.Run(0.5f);
        // Pulling at the picture and then at Papa must have no effect in the dark. The finger is
        // lifted again afterwards, so that it doesn't disturb the taps that follow.
        Vector2 view = Camera.Main!.Owner.Place;
        _game.Drag(new Vector2(wide, tall) / 2, new Vector2(wide, tall) / 4);
        _game.Player.Hold(_game.PlaceOf("Papa"), _game.PlaceOf("SofaLagoon"));
        Assert.Equal(view, Camera.Main.Owner.Place);
        Assert.False(LocPersonsHolder.Get(CharacterType.Papa)!.MouseDrag!.IsDraggingNow);
        _game.Player.LetGo(_game.PlaceOf("SofaLagoon"));

        AssertLit("Open places");
        _game.Tap("Open places");
        _game.Run(2);
        // The size changes once more with the choice of places open, so the hole has to follow its
        // button a second time.
        _game.Stage.Device.Screen = _usual;
        _game.Run(0.2f);
        AssertLit("To OutDoors");
        _game.Tap("Open places"); // can't be closed again
        _game.Run(1);
        Assert.True(Places.PanelIsOpen);

        _game.Tap("To OutDoors");
        AwaitScene("OutDoors");
        Assert.True(WayToGarden.Mission.Value.IsPassedOnce());

        // Back in the house, 12 is ample time for a hint to return. It must not, and nobody may
        // have been left blocked or hidden.
        _game.Open("HouseInside");
        _game.Run(12);
        Assert.Null(Hint);
        Assert.All(LocPersonsHolder.GetAll(), static person => Assert.True(person is { Blocked: false, Owner.IsActive: true }));
    }

    [Fact]
    public void It_waits_for_a_hand_that_carries_somebody_and_for_a_panel_that_hides_the_button()
    {
        _game.Until(() => Hint is not null);
        SceneObject papa = _game.Find("Papa");
        Vector2 middle = _usual / 2;
        // Papa is held from the moment the mission exists, so it may not begin and block him while
        // he hangs in the hand.
        _game.Player.Hold(_game.Player.PlaceOf(papa), middle);
        _game.Run(8);
        Assert.False(LocPersonsHolder.Get(CharacterType.Papa)!.Blocked);

        SupermarketPanel shops = _game.Stage.Find<SupermarketPanel>()!;
        // The panel opens before the hand lets go, so there is no moment without a reason to wait.
        shops.Show();
        _game.Player.LetGo(middle);
        _game.Run(5);
        Assert.False(CameraObserve.Instance!.Blocked);

        shops.Hide();
        AwaitDark();
    }

    [Theory]
    [InlineData(0.5f)] // before anything is dark
    [InlineData(3)]
    [InlineData(6)] // the choice of places is open
    public void Broken_off_it_gives_everything_back_and_comes_again(float moment)
    {
        // The moments count from when the camera is blocked, which comes before the dark.
        _game.Until(() => Hint is { Busy: true } && CameraObserve.Instance!.Blocked);
        _game.Run(moment);
        // Only the case with 6 gets here; by then the button is lit and can be tapped.
        if (moment > 5)
        {
            _game.Tap("Open places");
            _game.Run(2);
        }

        MissionsController.Instance!.AddBlocker(null, "so that it doesn't begin at once");
        Hint!.AbortMission();
        _game.Run(1);
        // Everything the hint may have blocked, with the persons and their drag handles. A part
        // that is missing fails the check instead of being passed over.
        BlockerMonoBase?[] parts =
        [
            CameraObserve.Instance, TouchZoomController.Instance, CommonInputServiceHandler.Instance, UIProductCollectionPanel.Instance, UIGlobalMissionsPanel.Instance,
            UIGlobalMissionsButtonPanel.Instance, Places, .. LocPersonsHolder.GetAll(), .. LocPersonsHolder.GetAll().Select(static person => person.MouseDrag),
        ];
        Assert.All(parts, static part => Assert.False(part!.Blocked));
        Assert.Equal(0, Darkness.Tint.A);
        Assert.False(WayToGarden.Mission.Value.IsPassedOnce());

        // The old run is ended before the next one begins on the same preferences; the hint must
        // come again, since breaking it off didn't count as passing.
        _game.Dispose();
        _game = Begin();
        AwaitDark();
    }

    [Fact]
    public void Where_rooms_say_what_they_lack_a_button_leads_there_and_nothing_goes_dark()
    {
        _game.Dispose();
        // A guided run doesn't use _kept and skips BeginUnguided. Here the mission passes by
        // itself, without the screen going dark.
        _game = Begin(isGuided: true);
        _game.Until(static () => WayToGarden.Mission.Value.IsPassedOnce());
        _game.Run(8);
        Assert.Equal((false, 0), (CameraObserve.Instance!.Blocked, Darkness.Tint.A));
        _game.Tap("Way to outdoors");
        AwaitScene("OutDoors");

        // And from there to what is sold for it.
        _game.Run(1);
        _game.Tap("Direct ways/Button_[Outdoors]");
        AwaitScene("Supermarket_Base");
    }

    private GameRun Begin(bool isGuided = false)
    {
        GameRun game = new(preferences: isGuided ? null : _kept);
        game.Stage.Device.Screen = _usual;
        // The record is removed and the variant set before the house opens, so that the mission
        // finds both when the scene starts.
        MissionCollection.GetParams().savableParams.RemoveAll(static done => done.indexIdSO == WayToGarden.Id);
        if (!isGuided)
            Variant.BeginUnguided();
        game.Open("HouseInside");
        return game;
    }

    /// <summary>
    /// Busy alone is not enough, as the mission is already busy while the screen is still bright.
    /// </summary>
    private void AwaitDark() => _game.Until(() => Hint is { Busy: true } && Darkness.Tint.A > 0.6f);

    /// <summary>
    /// The name may change before loading is over, so both are asked for.
    /// </summary>
    private void AwaitScene(string name) => _game.Until(() => _game.Stage.Scene.Name == name && !SceneLoaderBase.IsLoadingLevel());

    private void AssertLit(string button)
    {
        // The button's place is in screen units and the hole in those of the canvas, hence the
        // conversion. The second check is needed because a hole may follow its button off the
        // screen: at 1024 wide, a button at X 1100 could be lit and still be out of reach.
        Vector2 place = _game.PlaceOf(button);
        Assert.True(Darkness.Hole.Contains(Darkness.Area.Canvas!.FromScreen(place)), $"{button} lies in the dark");
        Assert.True(_game.Stage.Device.Screen is var screen && place.X > 0 && place.Y > 0 && place.X < screen.X && place.Y < screen.Y, $"{button} can't be seen");
    }
}
