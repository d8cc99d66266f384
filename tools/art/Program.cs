// dotnet run --project tools/art                  writes every piece into content/art, with their measures in pieces.json
// dotnet run --project tools/art -- NAME          one piece large on its cells: look at it after every change
// dotnet run --project tools/art -- house         the furnished house; "0.5,-4.4,12" behind it sets the camera's place and size
//                                  rooms garden shop flat    likewise; rooms = all furnished
// dotnet run --project tools/art -- all           all pieces side by side, or only those whose names contain what follows
// dotnet run --project tools/art -- files ui      what lies in that folder of content/art; prints the names row by row
// dotnet run --project tools/art -- people MOTIONS WHO    people in motion from side, front and back; "all" for everything
// dotnet run --project tools/art -- inside        people in sofas, beds and baths
// dotnet run --project tools/art -- scenes        every scene as it looks while playing, or only those whose names follow
//
// All pictures to look at go to the folder out.
using Art;
using Leaflock.Content;

// One list per file of recipes. Drawings that aren't made of solids add their own line to `others`.
Piece[] pieces =
[
    .. SceneArt.Pieces(), .. Rooms.All(), .. Walls.All(), .. Garden.All(), .. Village.All(), .. Hall.All(),
    .. Kitchen.All(), .. Hallway.All(), .. Bathroom.All(), .. Bedrooms.All(), .. Hobby.All(), .. Toys.All(),
    .. Playground.All(), .. Places.All(),
];
Action<string>[] others = [UiWriter.Write, folder => SceneArt.Write(folder, pieces)];

string root = Folders.Project();
string art = Path.Combine(root, "content", "art");
string look = Directory.CreateDirectory(Path.Combine(root, "out")).FullName;

try
{
    switch (args)
    {
        case []:
            PieceFiles.Write(pieces, art);
            foreach (Action<string> write in others)
                write(art);
            break;
        case ["house", ..]:
            Compose(HousePlan.All, "1.2,-4.6,7");
            break;
        case ["rooms", ..]:
            Compose(HousePlan.All, "0.5,-4.4,12");
            break;
        case ["garden", ..]:
            Compose(GardenPlan.All, "3,-6,9");
            break;
        case ["shop", ..]:
            Compose(ShopPlan.All, "5,-5,9");
            break;
        case ["flat", ..]:
            Compose(FlatPlan.All, "0.5,-1.5,4.5");
            break;
        case ["all", ..]:
            Looks.Sheet([.. pieces.Where(p => args.Length < 2 || args[1..].Any(p.Name.Contains))], Path.Combine(look, "all.png"));
            break;
        case ["files", ..]:
            Looks.Files(Path.Combine(art, args.ElementAtOrDefault(1) ?? ""), look);
            break;
        case ["scenes", ..]:
            SceneArt.Compose(art, pieces, look, args[1..]);
            break;
        case ["inside"]:
            InsidePicture.Save(pieces, new PeopleStrip(art), Path.Combine(look, "inside.png"));
            break;
        case ["people", ..]:
            string motions = args.ElementAtOrDefault(1) ?? "idle,walk", who = args.ElementAtOrDefault(2) ?? "all";
            new PeopleStrip(art).Save(motions, who, Path.Combine(look, "people.png"));
            break;
        default:
            Piece piece = pieces.FirstOrDefault(p => p.Name == args[0])
                ?? throw new ArgumentException($"There is no piece called {args[0]}. A new recipe has to stand in All() of its class.");
            Looks.Single(piece, Path.Combine(look, args[0] + ".png"));
            break;
    }
}
catch (Exception error) when (error is ArgumentException or DirectoryNotFoundException)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}

return 0;

void Compose(IEnumerable<PlanPiece> plan, string camera) =>
    PlanPicture.Save(pieces, plan, Path.Combine(look, args[0] + ".png"), args.ElementAtOrDefault(1) ?? camera);
