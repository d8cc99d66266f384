/*
 * Tests whether the whole house keeps living, once under random touches and once when left alone
 * for an hour of game time. The first test lets Play send 400 random moves, then waits until drag
 * circles and people are at rest and each person has begun something again. The second touches
 * nothing, counts wishes and thought clouds through events and compares the rooms used with the
 * plan of the house.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>A very small child with three fingers, no patience and no idea. Afterwards the house must live on as if nothing had happened.</summary>
public sealed class WildPlayTests
{
    private const int Fingers = 3, Moves = 400;

    /// <summary>
    /// The same seed feeds the game and the dice, so a failing number can be run again with the
    /// same moves.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void However_wildly_a_child_plays_everybody_goes_on_with_life(int seed)
    {
        using GameRun game = new(seed);
        // Without this permission the move that shows a rewarded ad would have nothing to show.
        Advertisers.Allow(AdTypeFlags.Rewarded);
        game.Open("HouseInside");
        game.Find<WishExit>("Way to OutDoors").Owner.Active = false; // or it would go on in the garden
        game.Run(5);
        Play(game, new Random(seed));
        game.Run(5);

        // One may just be shown to a player who does nothing.
        game.Until(static () => WishDragController.Instance!.WishDragZones.All(static zone => zone.Owner.LocalScale.X == 0));
        Assert.All(LocPersonsHolder.GetAll(), static person => Assert.False(person.MouseDrag!.IsDraggingNow));
        foreach (LocationPerson person in LocPersonsHolder.GetAll().Where(static person => person.CurrentWish is null))
        {
            Assert.False(person.Busy);
            Assert.True(person.Movement.NavMeshAgent!.IsOnFloor);
        }

        // The one that was touched last waits for the player. Others may wait for a minute to be given what they want.
        HashSet<LocationPerson> idle = [.. LocPersonsHolder.GetAll().Where(static person => !person.ActiveSelected)];
        // A person is struck off when first seen in a running wish, so they needn't all be busy at
        // the same moment. Anybody left in the set after 120 seconds fails the test.
        game.Until(() =>
        {
            idle.RemoveWhere(static person => person.CurrentWish is { IsInUseNow: true });
            return idle.Count == 0;
        }, longest: 120);
    }

    [Fact]
    public void For_an_hour_everybody_finds_something_to_do_and_every_room_is_lived_in()
    {
        const int Hour = 3600, Quarter = Hour / 4;
        using GameRun game = new();
        game.Open("HouseInside");
        game.Stage.Clock.Scale = 10;
        // Everybody starts with 0, so a person who does nothing late in the hour still appears in
        // the list and fails the lower limit of 3.
        Dictionary<string, int> begunLately = LocPersonsHolder.GetAll().ToDictionary(static person => person.Owner.Name, static _ => 0);
        HashSet<string> livedIn = [];
        int wantedLately = 0;
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
        {
            person.OnWishStarted += (who, wish) =>
            {
                // Only the last quarter counts, from 2700 to 3600 seconds, so a lively beginning
                // can't hide a house that falls asleep later. The rooms below are collected over
                // the whole hour.
                begunLately[who.Owner.Name] += game.Stage.Clock.Now > Hour - Quarter ? 1 : 0;
                livedIn.Add(RoomAt(wish.Owner.Place));
            };
            person.Character.CloudWish!.OnShowCloud += () => wantedLately += game.Stage.Clock.Now > Hour - Quarter ? 1 : 0;
        }

        while (game.Stage.Clock.Now < Hour)
            game.Stage.Frame(0.1);
        Assert.All(begunLately, static person => Assert.InRange(person.Value, 3, 20));
        Assert.InRange(wantedLately, 10, 60);
        // The set holds each room once and both sides are sorted, so a room that nobody used shows
        // up as a difference.
        Assert.Equal(HousePlan.Floors.Select(static floor => floor.Art).Order(), livedIn.Order());
    }

    /// <summary>
    /// Picks the floor with the nearest centre, not the one whose area holds the place. A floor at
    /// X 4 and 6 wide is measured from 7, so a spot at the edge of a large room can count for a
    /// smaller neighbour.
    /// </summary>
    private static string RoomAt(Vector2 place) => HousePlan.Floors.MinBy(floor =>
        Vector2.Distance(place, HousePlan.ToWorld(floor.X + floor.Wide / 2, floor.Y + floor.Deep / 2)))!.Art;

    private static void Play(GameRun game, Random dice)
    {
        Stage stage = game.Stage;
        // The last place of each finger that is down, or null for one that is up. This decides
        // whether a touch begins, moves or may end.
        Vector2?[] fingers = new Vector2?[Fingers];
        Holder holder = new();
        for (int i = 0; i < Moves; i++)
        {
            int finger = dice.Next(Fingers);
            // Numbers 0 to 4 have one action each, and 5 to 8 lift the finger if it is down.
            // Everything else touches or drags: 9 to 19, 5 to 8 with the finger up, and 20 when no
            // ad is ready.
            switch (dice.Next(22))
            {
                case 0:
                    PauseManager.TogglePause();
                    break;
                case 1:
                    stage.SetPaused(!stage.IsPaused);
                    break;
                case 2:
                    stage.SetFocus(!stage.HasFocus);
                    break;
                case 3:
                    stage.Device.Screen = new Vector2(dice.Next(2000), dice.Next(1500));
                    break;
                case 4:
                    stage.Input.PutWheel(Somewhere(), dice.Next(-3, 4));
                    break;
                case < 9 when fingers[finger] is { } last:
                    Put(TouchPhase.Ended, last);
                    break;
                case 20 when AdsManager.IsAdReady(AdKind.Rewarded):
                    AdsManager.ShowRewardedAd(null, null);
                    break;
                // Lets go of the pause only if one is held and the PauseManager isn't paused;
                // otherwise the holder is added, perhaps a second time in a row. The end of Play
                // removes it once.
                case 21 when Pause.IsHeld && !PauseManager.IsPaused:
                    Pause.Remove(holder);
                    break;
                case 21:
                    Pause.Add(holder);
                    break;
                default:
                    Put(fingers[finger] is null ? TouchPhase.Began : TouchPhase.Moved, Somewhere());
                    break;
            }

            game.Player.Frames(dice.Next(1, 20));

            // Goes through the input and the array together, so that a lifted finger starts with
            // Began the next time and not with Moved.
            void Put(TouchPhase phase, Vector2 place)
            {
                stage.Input.PutFinger(finger, phase, place);
                fingers[finger] = phase == TouchPhase.Ended ? null : place;
            }
        }

        // Ends every finger, also those that are up, and lets one frame handle it before the
        // pauses are undone. An ad may still cover the screen, so its end is awaited before the
        // PauseManager and the holder let go.
        for (int finger = 0; finger < Fingers; finger++)
            stage.Input.PutFinger(finger, TouchPhase.Ended, fingers[finger] ?? default);
        game.Player.Frames(1);
        stage.SetPaused(false);
        game.Until(static () => !AdsInterop.isFullscreenAdVisible);
        PauseManager.SetPause(false);
        Pause.Remove(holder);

        // Mostly at people and at what they can do. Buttons would lead out of the house.
        Vector2 Somewhere()
        {
            IReadOnlyList<LocationPerson> people = LocPersonsHolder.GetAll();
            IReadOnlyList<WishDragZone> circles = WishDragController.Instance!.WishDragZones;
            Vector2 place = dice.Next(3) switch
            {
                0 => game.Player.PlaceOf(people[dice.Next(people.Count)].Owner),
                1 => Camera.Main!.ToScreen(circles[dice.Next(circles.Count)].Owner.Place),
                _ => stage.Device.Screen * new Vector2(dice.NextSingle(), dice.NextSingle()),
            };
            // A point over the interface is replaced by the middle of the screen.
            return stage.Input.IsOverInterface(place) ? stage.Device.Screen / 2 : place;
        }
    }

    /// <summary>
    /// Has no content; it only identifies who holds the pause, so Add and Remove must get the same
    /// instance.
    /// </summary>
    private sealed class Holder : IBlocker;
}
