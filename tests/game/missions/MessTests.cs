/*
 * Tests boxes and sheets that are cleared away, and the mission that ends when its boxes are done.
 * Make builds a mission from templates written in code, with one Box for each name, and Start also
 * starts it. A Box writes its name into the shared _hinted list where a tutorial would play, so a
 * test can read which box was pointed out and when. xUnit creates the class anew for each test, so
 * the house and the list start fresh, and Dispose closes the game.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

/// <summary>What lies about in a room, and the missions that have the player clear it.</summary>
public sealed class MessTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly List<string> _hinted = [];

    public MessTests() => _game.Open("HouseInside");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_last_box_ends_the_mission_even_after_one_came_back()
    {
        MissionClearRoomBoxes mission = Start("A", "B", "C");
        (Dirt a, Dirt b, Dirt c) = (mission._boxes[0], mission._boxes[1], mission._boxes[2]);
        int ends = 0;
        mission.OnMissionEnd += _ => ends++;

        b.RemoveDirt();
        b.RemoveDirt(); // a second tap
        a.RemoveDirt();
        b.ResetDirt(); // whoever cleaned it up was called away
        c.RemoveDirt();
        // Each of the three boxes has been removed at least once by now, so a mission that merely
        // counted removals would have ended. B is back, and that has to keep it open.
        Assert.Equal(0, ends);
        b.RemoveDirt();

        // Each removal that counts points out the first box not yet done: A at the start, A again
        // after B, C after A, and B after C because B had come back. The second tap on B and its
        // reset add no name.
        Assert.Equal(["A", "A", "C", "B"], _hinted);
        Assert.Equal((1, true), (ends, mission.MissionSO!.IsPassedOnce()));
        Assert.False(mission.CanBeStarted(out _));
        Assert.All(mission._boxes, static box => Assert.False(box._myCollider!.Enabled)); // unseen, they take no taps
    }

    /// <summary>
    /// The first case passes no names, so boxes is an empty array and the mission has to end
    /// without help. The second has two boxes and is ended by ForceExecute.
    /// </summary>
    [Theory]
    [InlineData]
    [InlineData("A", "B")]
    public void Forced_or_empty_it_ends_once(params string[] boxes)
    {
        int ends = 0;
        MissionClearRoomBoxes mission = Make(boxes);
        // Added before the start, so that an end raised during StartMission is counted as well.
        mission.OnMissionEnd += _ => ends++;
        mission.StartMission();
        if (boxes.Length > 0)
            mission.ForceExecute();
        _game.Run(1);
        Assert.Equal(1, ends);
        Assert.All(mission._boxes, static box => Assert.True(box.Done));
    }

    [Fact]
    public void A_sheet_that_comes_back_halfway_lies_where_it_lay()
    {
        // With a slide of 1 and the picture at x = 2, a removed sheet lies at 3 and a restored one
        // at 2. The short runs below break off the movement both ways; a target reckoned from
        // wherever the picture happened to be would miss these numbers.
        Cover sheet = new() { _slide = new Vector2(1, 0) };
        SceneObject picture = new("Picture", 2, 0) { Components = { new Sprite() } };
        _game.Stage.Scene.Children.Add(new SceneObject("Sheet") { Components = { sheet, new BoxCollider() }, Children = { picture } });
        sheet.RemoveDirt();
        _game.Run(0.4f);
        sheet.ResetDirt();
        _game.Run(0.2f);
        sheet.RemoveDirt();
        _game.Run(1);
        Assert.Equal(new Vector2(3, 0), picture.LocalPlace);
        sheet.ResetDirt();
        _game.Run(1);
        Assert.Equal(new Vector2(2, 0), picture.LocalPlace);
    }

    private MissionClearRoomBoxes Start(params string[] boxes)
    {
        MissionClearRoomBoxes mission = Make(boxes);
        mission.StartMission();
        return mission;
    }

    /// <summary>
    /// The names reach the mission through the preloaded objects, whose template closes over boxes
    /// and _hinted. The cast holds because the template of the mission builds a
    /// MissionClearRoomBoxes.
    /// </summary>
    private MissionClearRoomBoxes Make(string[] boxes)
    {
        MissionSO config = new()
        {
            name = "Boxes", _indexIdSO = 9001,
            _missionBase = new Template<MissionClearRoomBoxes>("Test/Boxes", static () =>
            {
                SceneObject place = new("Place");
                return new SceneObject("Boxes") { Components = { new MissionClearRoomBoxes { _momPos = place } }, Children = { place } };
            }),
            _preloadObjects = [new Template<SceneObject>("Test/BoxesToOpen", () =>
            {
                SceneObject all = new("All") { Components = { new PreloadMissionClearRoomBoxes() } };
                foreach (string box in boxes)
                    all.Children.Add(new SceneObject(box) { Components = { new Box(_hinted), new Sprite(), new SortingGroup(), new BoxCollider { IsTrigger = true } } });
                return all;
            })],
        };
        return (MissionClearRoomBoxes)config.Instantiate(null);
    }

    private sealed class Box(List<string> hinted) : Dirt
    {
        public override void PlayTutorial() => hinted.Add(Owner.Name);
    }
}
