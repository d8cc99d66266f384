/*
 * Plays through the life of an asset package: fetched for a scene or ahead of time, used for
 * pictures and films, given back, and fetched anew. The tests switch downloads on and add a
 * package to BundlesManager before the first scene opens, with the network's answers set by
 * address. The list of addresses asked for then shows whether something was downloaded or came
 * from the cache.
 */
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Packages that belong to scenes, and what shows their pictures.</summary>
public sealed class BundleTests : IDisposable
{
    private const string Server = "https://server.example/", List = Server + "AndroidBundles/AndroidBundles", Hall = Server + "AndroidBundles/hall";
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_scene_waits_for_its_package_and_gives_it_back_when_it_is_left()
    {
        SwitchOn();
        ManagedBundle hall = new(new PathInfo("hall", unique: false)) { dependentScenesArray = ["CutScene"], unloadOnOtherScenes = true };
        // Added at the end of the list; the image below refers to it by the number 2.
        BundlesManager.settings!.bundles = [.. BundlesManager.settings.bundles, hall];
        _game.Network.Answers[Hall] = PackageFile.Write([("armchair", AssetKind.Picture, PictureFile.WritePng(new PixelPicture(2, 2)))]);
        _game.Open("MainMenu");
        Assert.DoesNotContain(Hall, _game.Network.Asked);

        bool wasThere = false;
        // Noted at the moment the scene opens, since a look after Go could not tell a package that
        // was in time from one that came late.
        _game.Stage.OnSceneOpened += _ => wasThere = hall.isLoaded;
        Go(Scenes.CutScene);
        Assert.True(wasThere);

        Image picture = new("ui/coin");
        _game.Stage.Scene.Children.Add(new SceneObject("Picture") { Components = { picture, new ImageFromBundle { bundle = 2, sprite_name = "armchair" } } });
        _game.Run(0.1f);
        // The packaged picture is 2 pixels wide, which at 100 pixels to the unit makes 0.02.
        Assert.Equal(0.02f, picture.Picture!.Bounds.Width, 0.0001f);

        Go(Scenes.MainMenu);
        Assert.False(hall.isLoaded);
        Go(Scenes.CutScene);
        Assert.True(hall.isLoaded);
        // Loaded for two visits but asked for once, so the second load did without the network.
        Assert.Single(_game.Network.Asked, Hall);
    }

    [Fact]
    public void A_film_comes_out_of_a_package_that_was_fetched_ahead()
    {
        SwitchOn();
        // No scene is named for this package; awakePrepare alone has it loaded during the start.
        BundlesManager.settings!.bundles = [.. BundlesManager.settings.bundles, new(new PathInfo("hall", unique: false)) { awakePrepare = true }];
        _game.Network.Answers[Hall] = PackageFile.Write([("garden", AssetKind.Film, File.ReadAllBytes(FilmGallery.Garden))]);
        _game.Open("InitScene");
        _game.Until(() => BundlesManager.GetBundle(2).isLoaded, 5);
        _game.Until(() => _game.Stage.Scene.Name == "MainMenu" && !SceneLoaderBase.IsLoadingLevel(), 5);

        bool isOver = false;
        // In this mode videoSource is the name of the film inside the package and not a path.
        new VideoHandler { videoMode = VideoMode.AssetBundle, bundleIndex = 2, videoSource = "garden", complete = () => isOver = true }.Play();
        _game.Until(() => isOver, 5);
    }

    [Fact]
    public void All_is_fetched_anew_by_one_tap_and_only_one()
    {
        SwitchOn();
        BundlesManager.settings!.manifest_state = ManifestLogic.CheckAll;
        _game.Network.Answers[List] = PackageFile.Write([(BundleManifest.AssetName, AssetKind.Text, "{}"u8.ToArray())]);
        _game.Open("InitScene");
        _game.Until(() => _game.Stage.Scene.Name == "MainMenu" && !SceneLoaderBase.IsLoadingLevel(), 5);
        // Forgets what the start itself asked for, so that the taps alone are counted.
        _game.Network.Asked.Clear();
        UpdateAssetBundlesButton button = new();
        _game.Stage.Scene.Children.Add(new SceneObject("Update") { Components = { button } });

        button.OnPointerClick(null!);
        // Comes before any frame has run, so the button must refuse it from the first tap on.
        button.OnPointerClick(null!);
        _game.Run(3);
        Assert.Single(_game.Network.Asked, List);
        Assert.False(SceneLoaderBase.IsLoadingLevel());
    }

    [Fact]
    public void With_everything_on_board_such_parts_remove_themselves()
    {
        _game.Open("MainMenu");
        SceneObject thing = new("Thing") { Components = { new Image("ui/coin"), new ImageFromBundle(), new BundleLoadingProgress(), new UpdateAssetBundlesButton() } };
        _game.Stage.Scene.Children.Add(thing);
        _game.Run(0.1f);

        // SwitchOn is left out here, so the three bundle parts have nothing to wait for and go.
        // The plain image beside them stays and keeps its picture.
        Assert.Empty(thing.Components.OfType<BundleBehaviour>());
        Assert.NotNull(thing.Get<Image>()!.Picture);
    }

    /// <summary>
    /// Has to come before Open, so that the first scene already starts with these settings.
    /// </summary>
    private static void SwitchOn()
    {
        KelmoSettings.settings.asset_bundle_storage_enabled = true;
        KelmoSettings.settings.global_bundle_storage_path = Server;
    }

    private void Go(Scenes scene)
    {
        SceneLoader.SwitchToScene(scene);
        // Waits for the loading to end as well, because a switch asked for during a running one is
        // refused.
        _game.Until(() => _game.Stage.Scene.Name == scene.ToString() && !SceneLoaderBase.IsLoadingLevel(), 5);
    }
}
