using Leaflock.Bench;
using Leaflock.Content;
using Leaflock.Host;

Log.OnLine += static (level, text, _) =>
{
    if (level.IsFault())
        Console.Error.WriteLine(text);
};

if (args is [Starting.WholeGame or Starting.EmptyWindow])
{
    Starting.Run(args[0]);
    return;
}

GameContent.Register();

(string Name, string What, Action Run)[] all =
[
    ("start", "the game as it is played: how soon there is a picture, the menu and the house, and the longest frames on the way", Starting.Measure),
    ("scene", "opening the house: its drawings and its objects", Scenes.Measure),
    ("frame", "a quiet house: memory and time of a frame without the graphics card's work", Frames.Measure),
    ("house", "a frame of the house while the family follows its own wishes", RealHouse.Measure),
    ("quality", "the house on each level: memory of its drawings, and the work of playing", Qualities.Measure),
    ("depth", "people and furniture in the right order", Depth.Measure),
    ("save", "writing what the player has, while the game goes on", Saving.Measure),
    ("helpers", "many ropes, and painting in a hurry", RopesAndPaint.Measure),
    ("submit", "20,000 sprites: making the list, and sending it to the graphics card", Submitting.Measure),
];

#if DEBUG
Console.WriteLine("For figures that mean something: dotnet run -c Release --project bench");
#endif
foreach ((string name, string what, Action run) in all)
{
    if (args.Length > 0 && !args.Contains(name))
        continue;
    Console.WriteLine($"{name}: {what}");
    run();
}
