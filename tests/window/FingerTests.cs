using Leaflock.Host;
using SDL;
using static SDL.SDL3;

namespace Leaflock.Tests;

/// <summary>What the system reports of fingers, as the game gets it.</summary>
public sealed class FingerTests(HiddenWindow window) : IClassFixture<HiddenWindow>
{
    [WindowFact]
    public void Fingers_are_counted_from_0_and_a_lifted_ones_number_is_free_again()
    {
        Stage stage = window.NewStage();
        Notes notes = new();
        stage.Scene.Children.Add(new SceneObject("Notes") { Components = { notes } });

        Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, 9000, 0.25f, 0.25f);
        Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, 9001, 0.5f, 0.5f);
        Push(SDL_EventType.SDL_EVENT_FINGER_UP, 9000, 0.25f, 0.25f);
        Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, 9002, 1, 1);
        window.Run(stage, frames: 6);

        Assert.Equal(["0 Began 100 300", "1 Began 200 200", "0 Ended 100 300", "0 Began 400 0"], notes.Lines);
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

        protected internal override void OnFrame()
        {
            foreach (Touch touch in Owner.Stage!.Input.Touches)
                if (touch.Phase is TouchPhase.Began or TouchPhase.Ended)
                    Lines.Add($"{touch.Finger} {touch.Phase} {touch.Place.X} {touch.Place.Y}");
        }
    }
}
