/*
 * Turns a line of text into what a player does in the running stage. The public Play cuts the line
 * into actions and each action into words, and the private one picks the case by the first word.
 * Most cases hand over to the TestPlayer, with Place and Number turning words into positions and
 * figures; others reach into the game itself or print to the console. Actions run strictly in
 * order on one stage, so each starts from what the last one left, and a bad word stops the line
 * after the earlier ones have taken effect.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Look;

/// <summary>Plays a line of actions: "wait 2; drag Mama SofaLagoon; shot".</summary>
internal sealed partial class Actions(TestPlayer player, Shots shots, SoundLog sounds)
{
    public void Play(string line)
    {
        foreach (string action in line.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            // The quotes keep a name together and are then cut off: type 'some text' gives "type"
            // and "some text". The line is split at semicolons before that, so a quoted text
            // cannot contain one.
            string[] words = [.. Words().Matches(action).Select(static word => word.Value.Trim('\''))];
            try
            {
                Play(words);
            }
            catch (IndexOutOfRangeException)
            {
                // The cases read words[1] and so on without counting first; a missing one ends up
                // here. Program shows the message of a FormatException and returns 2.
                throw new FormatException($"\"{action}\" lacks a word");
            }
        }
    }

    private void Play(string[] words)
    {
        switch (words[0])
        {
            case "wait":
                player.Wait(Number(words[1]));
                break;
            case "tap":
                player.Tap(Place(words[1]), words.Length > 2 ? (int)Number(words[2]) : 0);
                break;
            case "drag":
                player.Drag(Place(words[1]), Place(words[2]));
                break;
            case "hold":
                player.Hold(Place(words[1]), Place(words[2]));
                break;
            case "carry":
                player.Carry(Place(words[1]), Place(words[2]));
                break;
            case "touch":
                // No end follows, so the finger stays down until a later release; the frame lets
                // the stage see it before the next action.
                player.Stage.Input.PutFinger(0, TouchPhase.Began, Place(words[1]));
                player.Frames(1);
                break;
            case "release":
                player.LetGo(Place(words[1]));
                break;
            case "pinch":
                player.Pinch(Place(words[1]), Number(words[2]), Number(words[3]));
                break;
            case "key":
                player.Press(Enum.Parse<Key>(words[1], ignoreCase: true));
                break;
            case "type":
                player.Stage.Input.PutText(words[1]);
                player.Frames(1);
                break;
            case "scene":
                player.Open(words[1]);
                break;
            case "shop":
                Prefs.SetInt(PersonsIncomeState.CompletedKey, 1); // else the family first walks in
                // Saved before the scene opens. Unlike with key, upper and lower case count here,
                // and an unknown name throws an ArgumentException.
                SupermarketLevelFactory.SaveSupermarketTypeForLoad((int)Enum.Parse<RoomType>(words[1]));
                player.Open(nameof(Scenes.Supermarket_Base));
                break;
            case "use":
                Use(words[1], words[2]);
                break;
            case "left":
                ActivityAt(words[1]).Wish!.OverrideTimerLeft(Number(words[2]));
                break;
            case "view":
                View(words[1], Number(words[2]));
                break;
            case "switch":
                Variant.Choose(words[1], words[2]);
                break;
            case "debug":
                Leaflock.Game.Buffer.EnableDebug();
                player.Frames(1);
                break;
            case "menu":
                OpenMenu();
                break;
            case "duel":
                player.StartDuel(words[1], words.Length > 2 ? Number(words[2]) : null);
                break;
            case "shot":
                shots.Take();
                break;
            case "film":
                shots.Film(words[1], Number(words[2]), player);
                break;
            case "text":
                foreach (string text in player.Texts)
                    Console.WriteLine(text);
                break;
            case "sounds":
                foreach (SoundLog.Line sound in sounds.Lines)
                    Console.WriteLine(sound);
                break;
            case "tree":
                foreach (SceneObject scene in player.Stage.Scenes.Append(player.Stage.Kept))
                    WriteTree(scene, "");
                break;
            default:
                throw new FormatException($"There is no action \"{words[0]}\"");
        }
    }

    /// <summary>As if the player had put somebody down there, without the long way. From then on nobody does anything by itself.</summary>
    private void Use(string person, string thing)
    {
        WishDragZone circle = ActivityAt(thing);
        LocationPerson user = player.Find(person).Get<LocationPerson>()!;
        // Blocked before the two wishes are aborted, so that nobody takes the freed circle in
        // between. Nothing here removes the blocker again.
        WishController.Instance!.AddBlocker(null, "somebody else would take it first");
        circle.Wish!.SetAbortWish(null);
        user.TryAbortWish();
        // The person is set beside the circle first, so that the wish starts there without a walk.
        user.Movement.PlaceNavOnNearest(circle.Owner.Place + new Vector2(0.3f, -0.3f));
        WishDragController.Instance!.LaunchWish(circle, user);
        player.Frames(1);
    }

    private void OpenMenu()
    {
        // Kept now, because the access window replaces the scene whose name ShowWindow needs
        // below.
        string scene = player.Stage.Scene.Name;
        HiddenInformation.ShowAccessWindow();
        player.Frames(1); // the scene left is gone before the tools for it could be built
        player.Find("AccessGate").Parent!.Destroy();
        HiddenInformation.ShowWindow(scene);
        player.Frames(8);
    }

    /// <summary>
    /// The thing must have a zone that GetBelow finds; without one the result is null in spite of
    /// the mark, and the callers fail on it.
    /// </summary>
    private WishDragZone ActivityAt(string thing) => player.Find(thing).GetBelow<WishDragZone>()!;

    private void View(string thing, float size)
    {
        // Both values on the right are worked out before either is set, so ToWorld still uses the
        // old place and size. Setting the size first would shift the goal.
        Camera camera = Camera.Main!;
        if (camera.Owner.Get<CameraObserve>() is { } pushed)
            pushed.Enabled = false;
        (camera.Owner.Place, camera.Size) = (camera.ToWorld(player.PlaceOf(thing)), size);
    }

    private static void WriteTree(SceneObject thing, string indent)
    {
        Console.WriteLine($"{indent}{thing.Name}{(thing.Active ? "" : " (off)")}: {string.Join(", ", thing.Components.Select(static c => c.GetType().Name))}");
        foreach (SceneObject child in thing.Children)
            WriteTree(child, indent + "  ");
    }

    /// <summary>
    /// Invariant, so that 0.5 means the same under every regional setting.
    /// </summary>
    private static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    /// <summary>Pixels are counted from the upper left, as picture viewers show them.</summary>
    private Vector2 Place(string word)
    {
        Vector2 screen = player.Stage.Device.Screen;
        // Stage positions count y from below, so it is turned over: on a screen 800 high, 640,100
        // becomes (640, 700). Whatever does not look like two plain numbers, even -5,10, is looked
        // up as a name. A place outside only brings a warning and is still used.
        Vector2 place = Pixels().IsMatch(word) && word.Split(',') is var sides ? new Vector2(Number(sides[0]), screen.Y - Number(sides[1])) : player.PlaceOf(word);
        if (!new Rect(default, screen).Contains(place))
            Console.Error.WriteLine($"{word} lies beside the picture, where no finger reaches it: \"view\" it first");
        return place;
    }

    /// <summary>
    /// The quoted form is tried first; the other one ends at a space or a quote.
    /// </summary>
    [GeneratedRegex(@"'[^']*'|[^\s']+")]
    private static partial Regex Words();

    [GeneratedRegex(@"^\d+(\.\d+)?,\d+(\.\d+)?$")]
    private static partial Regex Pixels();
}
