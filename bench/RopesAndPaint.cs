/*
 * Times two busy helpers: twenty hanging ropes, and a finger painting on a large sheet. Each gets
 * a stage of its own with a camera in the shared window, and is measured by FrameTimes after one
 * unheard run. The finger is a component on the sheet, so it moves as part of the very frames that
 * are timed.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Pallumera;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

/// <summary>What small helpers cost when there are many of them, or a finger is in a hurry.</summary>
internal static class RopesAndPaint
{
    public static void Measure()
    {
        using GameWindow window = new(title: null, 1280, 800) { IsPatient = true };
        Console.WriteLine($"  twenty ropes: {Measure(window, Ropes(20))}");
        Console.WriteLine($"  a finger that races over a sheet of 1024 x 1024: {Measure(window, Sheet())}");
    }

    /// <summary>
    /// The things are shown once by the window, then its place as the screen is taken by a draw
    /// list, so sending to the card isn't measured.
    /// </summary>
    private static string Measure(GameWindow window, params SceneObject[] things)
    {
        Stage stage = new();
        window.Connect(stage);
        stage.Scene.Children.Add(new SceneObject("Camera") { Components = { new Camera { Size = 6 } } });
        foreach (SceneObject thing in things)
            stage.Scene.Children.Add(thing);
        stage.Frame(0);
        stage.Screen = new ListOnly(window);
        FrameTimes.Measure(stage);
        return FrameTimes.Measure(stage);
    }

    /// <summary>
    /// Two objects for each rope, in pairs: the weight at index 2 * i, its hook at 2 * i + 1. Rope
    /// 3 fills places 6 and 7 and hangs at x = -7, with the hook 4 above the weight.
    /// </summary>
    private static SceneObject[] Ropes(int count)
    {
        SceneObject[] things = new SceneObject[2 * count];
        for (int i = 0; i < count; i++)
        {
            // The hook is kinematic and holds the upper end, while the weight starts with a push
            // sideways so that the rope has something to work out.
            Body hook = new() { IsKinematic = true }, weight = new() { Velocity = new Vector2(2, 0) };
            things[2 * i] = new SceneObject("Weight", i - 10, 0) { Components = { weight } };
            things[2 * i + 1] = new SceneObject("Hook", i - 10, 4)
            {
                Components = { hook, new Line { Texture = PaintedPictures.Rope() }, new Rope2D { _startRigidbody = hook, _endRigidbody = weight, _spawnPointsOnAwake = true, _beautifyRope = true, _segmentsPerUnit = 2 } },
            };
        }

        return things;
    }

    private static SceneObject Sheet()
    {
        SceneObject sheet = new("Sheet") { Components = { new Sprite { Picture = PaintedPictures.Paper(1024, 1024) }, new BoxCollider { IsTrigger = true, Size = new Vector2(10) }, new Hurry() } };
        // The pen has to exist before the Drawable that refers to it.
        Pen pen = sheet.Add(new Pen());
        sheet.Add(new Drawable { DrawableMarker = pen, _hitTarget = sheet, _drawRadius = 40 });
        return sheet;
    }

    private sealed class Hurry : Component
    {
        protected internal override void OnFrame()
        {
            // Nearly a radian a frame makes each stroke long. Both sines are scaled by 4.5, so the
            // finger stays on the collider, which reaches 5 to each side.
            float time = Clock.Frame * 0.9f;
            Vector2 place = new Vector2(MathF.Sin(time), MathF.Cos(time * 0.77f)) * 4.5f;
            // The finger goes down in the first frames and is never lifted, so the painting goes
            // on through both runs.
            Stage.Current.Input.PutFinger(0, Clock.Frame < 3 ? TouchPhase.Began : TouchPhase.Moved, Camera.Main!.ToScreen(place));
        }
    }
}
