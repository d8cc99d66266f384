/*
 * Sets up downloaded voices with a slow server inside the program, then shows the settings menu
 * over a plain background. The storage settings and the transport are static and so stay as they
 * are after the scene. They are set before Init, so that it already finds them.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Packages;

namespace Leaflock.Demo;

/// <summary>The settings of a game whose voices come from a server, which takes its time.</summary>
internal static class VoicesGallery
{
    /// <summary>
    /// At this rate a file of 30,000 bytes takes ten frames.
    /// </summary>
    private const int BytesPerFrame = 3_000;

    public static readonly Template<SceneObject> Template = new("Scenes/VoicesGallery", static () =>
    {
        KelmoSettings.settings.asset_bundle_storage_enabled = true;
        KelmoSettings.settings.global_bundle_storage_path = "https://server.test/";
        // Two packages with the same address would throw here.
        Dictionary<string, byte[]> files = SoundPackages.Make().ToDictionary(static file => file.Address, static file => file.Content);
        Download.Transport = new HttpMessageInvoker(new SlowServer(files, BytesPerFrame));
        LocalizationBundlesStorage.Init();

        SettingsPanel settings = new();
        return new SceneObject("VoicesGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Background = Color.Hex("#f9e3b9") } } },
                new("Canvas")
                {
                    Components = { new Canvas() },
                    Children = { Ui.Button("Settings button", "button-settings", Area.At(0, 1, 70, -70, 96, 102), settings.TogglePannel), SettingsMenu.Build(settings) },
                },
            },
        };
    });
}
