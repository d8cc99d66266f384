/*
 * Measures the screen areas of the testers' tools against each other and against the game's own
 * pictures, and taps through a panel that overlaps them. The main test switches on all overlays in
 * the menu, then opens scene after scene and compares rectangles. Tools and OfTheGame collect
 * these rectangles, and both rely on IsTool and IsOnScreen, so a new kind of tool must be made
 * known to IsTool or it counts as part of the game.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests;

/// <summary>A tester can reach every tool and everything of the game, in whatever window.</summary>
public sealed class ToolPlacesTests : IDisposable
{
    private readonly GameRun _run = new();

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(1280, 800)]
    [InlineData(960, 1040)]
    [InlineData(1600, 720)]
    public void No_tool_lies_over_another_or_over_the_buttons_and_counters_of_a_scene(int width, int height)
    {
        // The size is set before the first scene opens, so everything is laid out for it.
        _run.Stage.Device.Screen = new Vector2(width, height);
        SwitchEverythingOn();

        // The frame rate hangs where the ways to other places are, and is pushed aside.
        _run.Run(0.5f);
        // Start and end are shares of the window, so the drag fits each size: at 1280 by 800 it
        // goes from about (38, 384) to (256, 384).
        _run.Drag(new Vector2(0.03f * width, 0.48f * height), new Vector2(0.2f * width, 0.48f * height));
        foreach (string scene in new[] { "HouseInside", "OutDoors", "WaterGun", "IslandWay" })
        {
            _run.Open(scene);
            _run.Run(2);
            // Not every scene has this panel. Where it exists it is opened, so that it takes part
            // in the comparison.
            if (_run.Stage.Find<UIPanelDebug>() is { } missions)
                missions.Show();
            _run.Run(1);

            Area[] tools = [.. Tools()];
            // Guards against an empty success: with no tools found, the loops below would check
            // nothing.
            Assert.InRange(tools.Length, 6, 30);
            // The tools are in this list too, so they are also compared with one another; the loop
            // skips only a tool's comparison with itself.
            Area[] taken = [.. tools, .. OfTheGame(tools)];
            foreach (Area tool in tools)
            {
                Assert.True(_run.Stage.Device.Screen.X >= tool.ScreenBounds.Max.X, $"{tool.Owner.Name} of {scene} lies beyond the edge");
                foreach (Area other in taken)
                    Assert.False(tool != other && tool.ScreenBounds.Overlaps(other.ScreenBounds), $"{scene}: {tool.Owner.Name} and {other.Owner.Name}");
            }
        }
    }

    [Fact]
    public void The_button_beside_the_inventory_covers_no_other_in_a_narrow_window()
    {
        _run.Stage.Device.Screen = new Vector2(700, 1280);
        _run.Open("HouseInside");
        Game.Buffer.EnableDebug();
        _run.Run(1);
        Rect filler = _run.Find("All things").Get<Area>()!.ScreenBounds;
        Assert.DoesNotContain(_run.Find("Switches").Children, tool => tool.Get<Area>()!.ScreenBounds.Overlaps(filler));
    }

    [Fact]
    public void A_panel_of_the_game_lies_above_the_tools_of_the_house()
    {
        _run.Open("HouseInside");
        Game.Buffer.EnableDebug();
        // The blockers keep other missions and wishes away, so the cloud tapped below belongs to
        // the armchair.
        MissionsController.Instance!.AddBlocker(null, "nobody wants anything");
        WishController.Instance!.AddBlocker(null, "nobody lives by itself");
        CoinsDataStore.AddCoins(10);
        _run.Bring("Mama", "ArmchairCoral");
        _run.Run(4);
        _run.Tap(_run.Player.PlaceOf(_run.Person("Mama").Owner.Get<CharacterCloudHolder>()!._wishCharacterTimer!._canvasTrans));
        _run.Run(1);
        _run.Tap("Finish for coins/Price");
        // The 10 coins are gone only if the tap reached the price and not a tool lying beneath it.
        Assert.Equal(0, CoinsDataStore.LoadCoins());
    }

    /// <summary>
    /// Called once before the scenes are opened: the overlays started in the menu are expected to
    /// stay through every change of scene.
    /// </summary>
    private void SwitchEverythingOn()
    {
        _run.Open("MainMenu");
        HiddenInformation.ShowWindow("MainMenu");
        _run.Run(0.3f);
        SceneDebugger.Instance!.IsActive = ABTestDebugger.Instance!.IsActive = true;
        ServiceContainer.AddComponent<HiddenInformation.TestHelper>();
    }

    /// <summary>Without those that hang in the rooms and move with them.</summary>
    private IEnumerable<Area> Tools() =>
        from control in _run.Stage.FindAll<Control>()
        let thing = control.Owner
        where IsTool(thing) && IsOnScreen(thing) && thing.Get<Image>() is { CatchesTouches: true }
        /// <summary>
        /// A control inside the missions panel is replaced by the whole panel and the group keeps
        /// it once. Otherwise the panel's own buttons would count as separate tools lying over it.
        /// </summary>
        select (Above(thing, "Missions and steps") ?? thing).Get<Area>()! into area
        group area by area into one
        select one.Key;

    /// <summary>
    /// Leaves out invisible pictures, those at most 1 wide, and backgrounds as wide as the window,
    /// which would overlap every tool.
    /// </summary>
    private IEnumerable<Area> OfTheGame(Area[] tools) =>
        from picture in _run.Stage.Scene.GetAllBelow<Image>()
        let area = picture.Owner.Get<Area>()!
        where picture.Tint.A > 0 && !IsTool(picture.Owner) && IsOnScreen(picture.Owner)
            && area.ScreenBounds.Width is > 1 and var width && width < _run.Stage.Device.Screen.X && !tools.Contains(area)
        select area;

    /// <summary>
    /// A thing without a canvas, or on one that hangs in the world, is not on the screen. One
    /// inside a panel counts only while that panel is shown.
    /// </summary>
    private static bool IsOnScreen(SceneObject thing) =>
        thing.GetAbove<Canvas>() is { InWorld: false } && thing.GetAbove<UIPanelBase>() is null or { IsShown: true };

    private static bool IsTool(SceneObject thing) =>
        thing.GetAbove<DebugOnly>() is not null || thing.GetAbove<SceneDebugger>() is not null || thing.GetAbove<ABTestDebugger>() is not null
        || thing.GetAbove<CanvasDefugSkipVoice>() is not null || Above(thing, "Overlay") is not null;

    /// <summary>
    /// The search begins with the thing itself and gives null when no ancestor has the name.
    /// </summary>
    private static SceneObject? Above(SceneObject? thing, string name)
    {
        while (thing is not null && thing.Name != name)
            thing = thing.Parent;
        return thing;
    }
}
