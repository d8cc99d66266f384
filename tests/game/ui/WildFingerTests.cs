/*
 * Each demo gallery is played for ten minutes of game time by two random fingers, while its
 * touchable things are switched off and on at random. The test fails if something throws on the
 * way, or if a thing ends up at a position that isn't finite or is too far out.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game.Pallumera.Doable;
using Leaflock.Host;

namespace Leaflock.Tests.View;

/// <summary>Two fingers that press, pull and let go without sense, and things that vanish under them.</summary>
public sealed class WildFingerTests
{
    /// <summary>
    /// At 60 frames a second this makes 36,000 frames for each gallery.
    /// </summary>
    private const int Seconds = 600;

    public static TheoryData<string> Galleries => [PieceGallery.Template.Path, ChainGallery.Template.Path, PathGallery.Template.Path, IconGallery.Template.Path];

    [Theory]
    [MemberData(nameof(Galleries))]
    public void Nothing_gets_lost_and_nothing_errs(string path)
    {
        using GameRun game = new();
        foreach (Template<SceneObject> scene in new[] { PieceGallery.Template, ChainGallery.Template, PathGallery.Template, IconGallery.Template })
            Resources.Add(scene);
        // The scene is opened by the last part of its path, after the galleries have been
        // registered.
        game.Open(path.Split('/')[^1]);
        // The fixed seed repeats the same touches in each run, so a failure can be played again.
        Random dice = new(7);
        bool[] down = new bool[2];
        SceneObject[] things = [.. game.Stage.Scene.GetAllBelow<Component>(alsoInactive: true).Where(static part => part is IPointerDown or IPointerClick or DoableNode).Select(static part => part.Owner).Distinct()];
        for (int i = 0; i < Seconds * 60; i++)
        {
            int finger = dice.Next(2);
            // One time in six the chosen finger changes between down and up; otherwise it moves if
            // it is down. So a finger that is up sends neither a move nor an end.
            if (dice.Next(6) == 0)
            {
                down[finger] = !down[finger];
                game.Stage.Input.PutFinger(finger, down[finger] ? TouchPhase.Began : TouchPhase.Ended, Place());
            }
            else if (down[finger])
            {
                game.Stage.Input.PutFinger(finger, TouchPhase.Moved, Place());
            }

            // This happens about 180 times in a run, often under a finger that is down.
            if (dice.Next(200) == 0)
                things[dice.Next(things.Length)].Active ^= true;
            game.Player.Frames(1);
        }

        foreach (SceneObject thing in game.Stage.Scene.GetAllBelow<Component>(alsoInactive: true).Select(static part => part.Owner))
            Assert.True(float.IsFinite(thing.Position.LengthSquared()) && thing.Place.Length() < 5000, $"{thing} at {thing.Position}");

        Vector2 Place() => new Vector2(dice.NextSingle(), dice.NextSingle()) * Device.Screen;
    }
}
