/*
 * Starts the game, runs it until its window is done and turns the way it ended into an exit code.
 * The folder is chosen first, because the crash file, the claim on the folder and the preferences
 * all depend on it. The content registers on a worker thread while the window opens, and both must
 * be ready before the stage begins its first scene. A smoke run plays a fixed number of frames in
 * a temporary folder and also fails when a fault was logged.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Leaflock.App;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Host.Window;

const int SmokeFrames = 60;

Terminal.Join();
bool isSmoke = args.Contains("--smoke");
string folder = isSmoke ? Directory.CreateTempSubdirectory("leaflock").FullName : DataFolder.Find();
CrashFile crashes = new(folder, silent: isSmoke);
// Counted in each run, but only a smoke run lets it decide the exit code.
int faults = 0;
Log.OnLine += (level, text, _) =>
{
    if (level.IsFault())
        faults++;
    if (level != LogLevel.Plain)
        Console.Error.WriteLine(text);
};

try
{
    using FolderClaim? claim = FolderClaim.Take(folder, out bool isAnswered);
    if (claim is null)
    {
        Console.WriteLine($"Leaflock House is already open. It plays with {folder}");
        if (!isAnswered) // its window hasn't come forward either
            GameWindow.Tell("Leaflock House", GameWindow.SystemLanguage == "ru"
                ? $"Игра уже открыта, но не отвечает. Её папка:\n{folder}"
                : $"The game is already open, but doesn't answer. It plays with\n{folder}");
        return 0;
    }

    string cache = DataFolder.FindCache();
    People.BeginToRead();
    Task content = Task.Run(GameContent.Register); // takes as long as the window does to open
    HiddenInformation.passValue = typeof(CrashFile).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .FirstOrDefault(static fact => fact.Key == "AccessCode")?.Value;
    using GameWindow window = new("Leaflock House", 1280, 800, cache);
    // Scenes need the registered content, so nothing below may move above this wait. It rethrows
    // what went wrong in the task itself, not wrapped in an AggregateException, so the catch
    // blocks below see the real type.
    content.GetAwaiter().GetResult();
    Warmth.RememberCode(cache);
    Stage stage = new(new PreferenceStore(Path.Combine(folder, "preferences.json")), folder);
    window.Connect(stage);
    claim.Answer(window.ComeForward);
    WarningPanel? warning = null;
    stage.Preferences.OnStuck += () => stage.NextFrame(() =>
    {
        // One warning at a time: while the last one is still shown, further failures add none.
        if (warning.IsAlive())
            return;

        // Takes up to 36 characters that end at a slash or at the end of the path, and cuts hard
        // at 36 where there is none. A name of 50 letters becomes lines of 36 and 14.
        string lines = Regex.Replace(folder, @".{1,36}([/\\]|$)|.{36}", "$0\n").TrimEnd(); // a box only breaks at spaces
        warning = WarningPanel.Show($"{LocalizationManager.GetString("not_saved")}\n{lines}", layer_above_fade: true).OnAccept(null);
    });
    stage.OnSceneOpened += opened => window.DrawAhead(GameContent.After(opened));
    stage.Begin(GameContent.FirstScene, GameContent.BeforeFirstScene, GameContent.AfterFirstScene);
    window.SetIcon(stage, "ui/app-icon");
    window.Run(stage, isSmoke ? SmokeFrames : int.MaxValue);
}
catch (NoWindowException error)
{
    // Nothing has crashed, and no file could say more.
    string text = GameWindow.SystemLanguage == "ru"
        ? $"Игра не может открыть окно, ей нужен экран с OpenGL 3.3: {error.Reason}"
        : error.Message;
    Console.Error.WriteLine(text);
    if (!isSmoke)
        GameWindow.Tell("Leaflock House", text);
    return 1;
}
catch (Exception error)
{
    crashes.Write(error);
    return 1;
}

// Leaving the try block has already disposed the window and the claim, so neither is in use any
// more when the folder goes.
if (isSmoke)
    Directory.Delete(folder, recursive: true);
return isSmoke && faults > 0 ? 1 : 0;
