using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Packages;

// Writes what a game without its sounds on board fetches from a server. Lay the folder's content on the server as it is.
//
//   dotnet run --project tools/packages -- out/server
if (args.Length != 1)
{
    Console.Error.WriteLine("Name the folder to write to.");
    return 2;
}

_ = new Stage();
GameContent.Register();
KelmoSettings.settings.asset_bundle_storage_enabled = true;
KelmoSettings.settings.global_bundle_storage_path = Path.GetFullPath(args[0]) + "/";
foreach ((string file, byte[] content) in SoundPackages.Make())
{
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllBytes(file, content);
    Console.WriteLine($"{file}: {content.Length / 1024} KB");
}

return 0;
