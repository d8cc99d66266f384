/*
 * Runs one scene in a hidden window, plays the actions of --do on it and saves pictures.
 * Preferences live in a temporary folder, so the game writes to a copy that is deleted at the end.
 * It returns 0 when all went well, 1 when the log reported a fault, and 2 for input it cannot use.
 */
using System.Globalization;
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Host;
using Leaflock.Host.Window;
using Leaflock.Look;
using SkiaSharp;

if (args.Length == 0 || args[0].StartsWith('-'))
{
    Console.WriteLine(Guide.Text);
    return 2;
}

// Position 0 belongs to the scene, hence > 0. A name that is missing, or last without a value,
// gives the usual value.
string Option(string name, string usual) => Array.IndexOf(args, name) is > 0 and int at && at + 1 < args.Length ? args[at + 1] : usual;

static int[] Numbers(string list) => [.. list.Split('x', ',').Select(static number => int.Parse(number, CultureInfo.InvariantCulture))];

string picture = Path.GetFullPath(Option("--out", "out/look.png"));
Directory.CreateDirectory(Path.GetDirectoryName(picture)!);
int[] size = Numbers(Option("--size", "1280x800")), part = Numbers(Option("--part", "0,0,0,0"));
string folder = Directory.CreateTempSubdirectory("leaflock-look").FullName;
string preferences = Path.Combine(folder, "preferences.json"), players = Path.Combine(DataFolder.Find(), "preferences.json");
if (!args.Any(static x => x is "--fresh" or "--story" or "--tidy") && File.Exists(players))
    File.Copy(players, preferences);

bool failed = false;
// Listening starts before the content is registered, so faults from there count too. Messages go
// to the error stream, apart from what actions print.
Log.OnLine += (level, text, _) =>
{
    failed |= level.IsFault();
    if (level != LogLevel.Plain || args.Contains("--log"))
        Console.Error.WriteLine($"{level}: {text}");
};

try
{
    GameContent.Register();
    Resources.Add([.. DemoScenes.All]);
    using GameWindow window = new(title: null, size[0], size[1], DataFolder.FindCache()) { IsPatient = true };
    // The fixed seed keeps chance the same from run to run.
    Stage stage = new(new PreferenceStore(preferences), folder, seed: 1);
    window.Connect(stage);
    stage.Device.Screen = new Vector2(size[0], size[1]);
    Background.IsImmediate = true;
    stage.PrepareScene = null; // each picture waits for all it needs

    // Only frames that become a picture are drawn: the others pass in a moment.
    stage.Screen = null;
    using Shots shots = new(window, stage, picture, args.Contains("--strip"), SKRectI.Create(part[0], part[1], part[2], part[3]));
    TestPlayer player = new(stage);
    SoundLog sounds = new(stage);

    // The services start before any scene that needs them, as they do behind the boot scene.
    bool fromBoot = args[0] == GameContent.FirstScene;
    // Another scene than the first begins with an empty name here and is opened below, once the
    // story and variants are set.
    stage.Begin(fromBoot ? args[0] : "", GameContent.BeforeFirstScene, GameContent.AfterFirstScene);
    if (args.Contains("--tidy"))
        AfterStory.BeginTidy();
    else if (!args.Contains("--story"))
        AfterStory.Begin();
    if (!fromBoot)
    {
        Variant.Begin();
        player.Open(args[0]);
    }

    player.Frames(2);
    new Actions(player, shots, sounds).Play(Option("--do", ""));
    shots.Finish();
    stage.Quit();
    // One more frame, of no length, after the call to quit.
    stage.Frame(0);
}
catch (Exception error) when (error is ArgumentException or FormatException or NoWindowException)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}
finally
{
    // Shots and window are disposed when the try block ends, so before their folder goes.
    Directory.Delete(folder, recursive: true);
}

return failed ? 1 : 0;
