/*
 * Builds a lawn-coloured scene with five buttons that feed the log: a plain line, a warning, an
 * error, a thrown exception and a flood of lines. The console and the tester's overlay are handed
 * to DebugOnly as a function, so building the scene doesn't build them.
 */
using Dravnik.Debuging;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;
using Log = Leaflock.Host.Log;

namespace Leaflock.Demo;

/// <summary>The tester's overlay and the console on a lawn, once the debug mode is on, and buttons that write lines of each kind.</summary>
internal static class LogGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/LogGallery", static () => new SceneObject("LogGallery")
    {
        Children =
        {
            new("Camera") { Components = { new Camera { Background = Color.Hex("#a9d98a") } } },
            new("Tools") { Components = { new DebugOnly { _tools = static () => new("Console") { Components = { new CustomConsole(), new HiddenInformation.TestHelper() } } } } },
            new("Buttons")
            {
                Components = { new Canvas() },
                Children =
                {
                    Button("Plain", 0, static () => Log.Write("Mama walks to the sofa")),
                    Button("Warning", 1, static () => Log.Warn("The sofa is taken")),
                    Button("Error", 2, static () => Log.Error("There is no sofa")),
                    Button("Exception", 3, static () => throw new InvalidOperationException("The sofa flew away")),
                    Button("Storm", 4, static () =>
                    {
                        // All ten thousand lines are written within one click, before the handler
                        // returns, which shows how the console bears a flood.
                        for (int i = 0; i < 10000; i++)
                            Log.Write($"Drop {i}");
                    }),
                },
            },
        },
    });

    /// <summary>
    /// Turn 2 is the middle: turns 0 to 4 stand at -380, -190, 0, 190 and 380. With a width of 170
    /// that leaves gaps of 20; a sixth button would put the row off centre.
    /// </summary>
    private static SceneObject Button(string name, int turn, Action click)
    {
        Button button = new();
        button.OnClick += click;
        return new SceneObject(name)
        {
            Components = { Area.At(0.5f, 0, (turn - 2) * 190, 80, 170, 70), new Image("ui/plate"), button },
            Children = { Ui.Text("Name", name, Area.Filling(8)) },
        };
    }
}
