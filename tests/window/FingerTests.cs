/*
 * Pushes made-up SDL events into the queue and checks what the game makes of them while a hidden
 * window of 400 by 400 pixels runs real frames. Two tests put a Notes component into the scene: it
 * can push further events frame by frame and writes down touches that begin or end, which are then
 * compared as text. The third asks the window to come forward after different events and checks
 * the answer.
 */
using Leaflock.Host;
using SDL;
using static SDL.SDL3;

namespace Leaflock.Tests;

/// <summary>What the system reports of the window and of fingers on it, as the game gets it.</summary>
public sealed class FingerTests(HiddenWindow window) : IClassFixture<HiddenWindow>
{
    [WindowFact]
    public void Fingers_are_counted_from_0_and_a_lifted_ones_number_is_free_again()
    {
        Stage stage = window.NewStage();
        Notes notes = new();
        stage.Scene.Children.Add(new SceneObject("Notes") { Components = { notes } });

        // Fingers come in as fractions of the window, with y downwards, and go out in pixels with
        // y upwards: .25, .25 becomes 100 and 400 - 100 = 300. Finger 9000 gets number 0 and frees
        // it on lifting, so 9002 gets 0 while 9001 still has 1.
        Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, 9000, 0.25f, 0.25f);
        Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, 9001, 0.5f, 0.5f);
        Push(SDL_EventType.SDL_EVENT_FINGER_UP, 9000, 0.25f, 0.25f);
        Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, 9002, 1, 1);
        window.Run(stage, frames: 6);

        Assert.Equal(["0 Began 100 300", "1 Began 200 200", "0 Ended 100 300", "0 Began 400 0"], notes.Lines);
    }

    [WindowFact]
    public void Whoever_is_on_a_window_that_turns_away_lets_go()
    {
        Stage stage = window.NewStage();
        Notes notes = new();
        stage.Scene.Children.Add(new SceneObject("Notes") { Components = { notes } });
        foreach (SDL_EventType away in new[] { SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST, SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED })
        {
            // A round takes three frames: press, turn away, move. The move must add no line, since
            // the touch has already been cancelled where it was pressed.
            notes.Next.Enqueue(static () => PushMouse(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, 100));
            notes.Next.Enqueue(() =>
            {
                Push(away);
                Push(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
            });
            notes.Next.Enqueue(static () => PushMouse(SDL_EventType.SDL_EVENT_MOUSE_MOTION, 200));
        }

        notes.Next.Enqueue(static () =>
        {
            PushMouse(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, 100);
            Push(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        });
        window.Run(stage, frames: 12);

        Assert.Equal([.. Enumerable.Repeat<string[]>(["0 Began 100 300", "0 Canceled 100 300"], 3).SelectMany(static lines => lines)], notes.Lines);
    }

    [WindowFact]
    public async Task A_window_comes_when_it_is_called_unless_the_player_has_just_closed_it()
    {
        foreach ((SDL_EventType before, bool comes) in new[]
        {
            (SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED, false), (SDL_EventType.SDL_EVENT_QUIT, false), (SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST, true),
        })
        {
            Stage stage = window.NewStage();
            Push(before);
            // The call is made after the event is pushed but before a frame runs. The limit of ten
            // seconds turns a missing answer into a failure instead of a hang.
            Task<bool> call = window.Call();
            window.Run(stage, frames: 2);

            Assert.Equal((before, comes), (before, await call.WaitAsync(TimeSpan.FromSeconds(10))));
        }
    }

    private static unsafe void Push(SDL_EventType type)
    {
        SDL_Event e = default;
        e.type = (uint)type;
        SDL_PushEvent(&e);
    }

    private static unsafe void PushMouse(SDL_EventType type, float place)
    {
        // SDL_Event is a union, so the type goes into the struct that is assigned; one set
        // beforehand would be overwritten.
        SDL_Event e = default;
        if (type == SDL_EventType.SDL_EVENT_MOUSE_MOTION)
            e.motion = new SDL_MouseMotionEvent { type = type, x = place, y = place };
        else
            e.button = new SDL_MouseButtonEvent { type = type, button = 1, down = true, x = place, y = place };
        SDL_PushEvent(&e);
    }

    private static unsafe void Push(SDL_EventType type, ulong finger, float x, float y)
    {
        SDL_Event e = default;
        e.tfinger = new SDL_TouchFingerEvent { type = type, fingerID = (SDL_FingerID)finger, x = x, y = y };
        SDL_PushEvent(&e);
    }

    private sealed class Notes : Component
    {
        public List<string> Lines { get; } = [];

        /// <summary>What happens frame by frame.</summary>
        public Queue<Action> Next { get; } = [];

        protected internal override void OnFrame()
        {
            if (Next.TryDequeue(out Action? next))
                next();
            // Moving and resting touches are left out, so the lines don't depend on how many
            // frames a touch lasts.
            foreach (Touch touch in Owner.Stage!.Input.Touches)
                if (touch.IsOver || touch.Phase == TouchPhase.Began)
                    Lines.Add($"{touch.Finger} {touch.Phase} {touch.Place.X} {touch.Place.Y}");
        }
    }
}
