/*
 * Lets people go over the picture of a thing and checks that the thing meant by the player is
 * used, even when several circles are within reach. OpenHouse prepares a still house in a wide,
 * fixed view, LetGo drags somebody to a world place, and AssertUses compares the name of what the
 * person then does. One test only holds people over the circles and watches which lights up.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Whoever is put on a bed wants to sleep, and who is held before a wardrobe wants to dress, also where something else waits nearer to his feet.</summary>
public sealed class CatchingTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    /// <param name="x">Where the finger lets go, from the thing's foot.</param>
    [Theory]
    [InlineData("Tavi", "BedMoon", 0.75f, 1.33f, "BedMoon")]
    [InlineData("Tavi", "BedMoon", 0, 0.58f, "BedMoon")]
    [InlineData("Mama", "BigBedSky", -1.64f, 0.4f, "BigBedSky")]
    [InlineData("Brann", "CotMint", 0, 1, "CotMint")]
    [InlineData("Oskolan", "BathWhite", -0.49f, 0.27f, "BathWhite")]
    [InlineData("Tavi", "ShowerCabin", 0, 1.11f, "ShowerCabin")]
    [InlineData("Tavi", "Toilet", 0.4f, 0.97f, "Toilet")]
    [InlineData("Papa", "WashingMachine", 0.09f, 0.92f, "WashingMachine")]
    [InlineData("Tavi", "Bookcase", 0.29f, 1.5f, "Bookcase")]
    [InlineData("Mama", "CoatWardrobe", 0.1f, 1.1f, "CoatWardrobe")]
    [InlineData("Brann", "BedMoon", 0.75f, 1.33f, "BoysWindow")] // that bed isn't for the baby
    [InlineData("Tavi", "NightstandWood", 0, 0.6f, "NightstandWood")] // the big bed is felt there, too
    public void Who_is_let_go_over_its_picture_uses_it(string who, string thing, float x, float y, string used)
    {
        OpenHouse();
        // The offset is added to the thing's own place in world units. What is used may differ
        // from what was aimed at: Brann, let go over BedMoon, must end up at BoysWindow.
        LetGo(who, _game.Find(thing).Place + new Vector2(x, y));
        AssertUses(who, used);
    }

    [Theory]
    [InlineData("Tavi")]
    [InlineData("Mama")]
    [InlineData("Brann")]
    public void Who_is_led_to_the_middle_of_a_circle_is_meant_for_that_one(string who)
    {
        OpenHouse();
        Vector2 at = _game.PlaceOf(who);
        // Picks the person up without moving, so the circles show what they offer to this very
        // person. The same finger then visits them one after another and never lets go.
        _game.Player.Hold(at, at);
        foreach (WishDragZone circle in WishDragController.Instance!.WishDragZones)
        {
            // A blocked circle cannot be the chosen one, and standing over it would rightly light
            // another or none.
            if (circle.Blocked)
                continue;

            _game.Stage.Input.PutFinger(0, TouchPhase.Moved, Camera.Main!.ToScreen(circle.Owner.Place));
            _game.Player.Frames(2);
            Assert.Equal(circle, Assert.Single(WishDragController.Instance.WishDragZones, static zone => zone is { Blocked: false, IsDragZoneNotPurpleSprite: true }));
        }
    }

    [Fact]
    public void A_job_goes_before_what_stands_beside_it()
    {
        // The jobs are left before the house is opened, which is why opening is a helper here and
        // not part of a constructor.
        AfterStory.LeaveJobs();
        OpenHouse();
        LetGo("Tavi", new Vector2(-2.86f, -3.51f));
        AssertUses("Tavi", "BathroomPuddles");
    }

    private void OpenHouse()
    {
        _game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "nobody does anything by himself");
        _game.Find<CameraZoom>("Camera").AddBlocker(null, "all is to be in the picture");
        // Set once the zoom is blocked, so that the size stays at 12 and the screen points taken
        // from the camera keep their meaning.
        Camera.Main!.Size = 12;
        _game.Run(0.2f);
    }

    private void LetGo(string who, Vector2 finger) => _game.Drag(_game.PlaceOf(who), Camera.Main!.ToScreen(finger));

    /// <summary>
    /// A circle that belongs to furniture goes by the name of the ProductGO above it, and one
    /// without such a parent by its own. Somebody without a wish gives "nothing", so a miss shows
    /// up as a plain difference in names.
    /// </summary>
    private void AssertUses(string who, string thing) =>
        Assert.Equal(thing, _game.Person(who).CurrentWish?.Owner is { } circle ? (circle.GetAbove<ProductGO>()?.Owner ?? circle).Name : "nothing");
}
