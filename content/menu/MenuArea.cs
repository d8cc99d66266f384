using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The start, the menus and what lies over every scene.</summary>
internal static class MenuArea
{
    public static Resource[] All =>
    [
        ProjectSettings.Asset, BundleSettings.Asset, SceneMusic.Menu,
        StartScenes.InitScene, StartScenes.InitCharacters, MainMenu.Scene, FilmScene.Scene,
        FadeScreen.Template, MessageBox.Template, ServiceLine.Template, ExternalServices.Template, Hand.Template, RopeButton.Template,
        .. SwitchList.All, .. Covers.All, .. Panels.All,
    ];
}
