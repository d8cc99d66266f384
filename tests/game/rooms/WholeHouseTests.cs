/*
 * Lets an Obedient player furnish the house in as many sessions as it takes, at two screen sizes.
 * Each round makes a new GameRun on the same preference file, so progress passes to the next
 * through what was saved, and plays until LeadingHand is no longer needed. The rounds end when all
 * rooms are complete; an hour of play in total or 30 s without a hand fails the test.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>Somebody furnishes room after room. The hand would lead nobody that far: it forgets again and again that he knows how.</summary>
public sealed class WholeHouseTests : IDisposable
{
    private const float Opening = 6, Praise = 6, Hour = 3600, MostAlone = 30;

    private readonly string _file = Path.Combine(Directory.CreateTempSubdirectory("leaflock-").FullName, "preferences.json");

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(_file)!, recursive: true);

    [Theory]
    [InlineData(800, 1280)]
    [InlineData(1920, 1080)]
    public void Every_room_asks_for_its_furniture_and_gets_it_within_an_hour(int width, int height)
    {
        double played = 0;
        for (int finished = 0; finished < RoomShapes.All.Count;)
        {
            using GameRun game = new(preferences: new PreferenceStore(_file));
            game.Stage.Device.Screen = new Vector2(width, height);
            // Deleting the key in each frame of the first 6 s makes the hand lead again in a
            // session that would start as learnt.
            game.Player.AfterFrame = () =>
            {
                if (game.Stage.Clock.Now < Opening)
                    Prefs.Delete(LeadingHand.LearntKey);
            };
            Variant.Choose(ConfigKey.AB_console, "1");
            // Only in the first round; later ones go on from what the file holds.
            if (played == 0)
                AfterStory.LeaveJobs();
            game.Open("HouseInside");
            Obedient child = new(game);
            // played holds the rounds before, so after 3000 s this one has 600 s left.
            while (LeadingHand.IsNeeded && played + game.Stage.Clock.Now < Hour)
                child.Play();
            game.Run(Praise);

            played += game.Stage.Clock.Now;
            UIPanelFurnitureBase[] rooms = [.. Stage.Current.FindAll<UIPanelFurnitureBase>(alsoInactive: true)];
            finished = rooms.Count(static room => room.IsAllCompletedInRoom());
            Assert.True(played < Hour, $"Not furnished: {string.Join(", ", rooms.Where(static room => !room.IsAllCompletedInRoom()).Select(static room => room.RoomType))}");
            Assert.True(child.Alone < MostAlone, $"Alone for {child.Alone:0} s");
        }
    }
}
