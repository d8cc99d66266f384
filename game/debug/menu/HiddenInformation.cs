using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// A place that looks like nothing: six quick taps on it lead testers to the hidden menu. Players at most come to its gate,
/// which opens with the code that the game was built with.
/// </summary>
public sealed partial class HiddenInformation : Component, IPointerClick, IPointerDown
{
    private const int TapsThatAreTooFew = 5;
    private const float LongestSeries = 8;
    private const int CodeLength = 4;
    internal const string SceneName = "HiddenMenu";

    private static string? _code;

    internal bool active = true;
    private int clicksInRow;

    /// <summary>The controls are being built: others may add lines to the column.</summary>
    public static event Action<SceneObject>? onCreateGUI;

    /// <summary>Four digits, or none: then the gate never opens. Nobody but the gate reads it.</summary>
    public static string? passValue
    {
        private get => _code;
        set => _code = value is { Length: CodeLength } && value.All(char.IsAsciiDigit) ? value : null;
    }

    /// <summary>The menu has been open since the game started.</summary>
    public static bool isOpened { get; private set; }

    /// <summary>The open scene goes, and an empty one with the gate takes its place.</summary>
    public static void ShowAccessWindow()
    {
        Stage stage = Stage.Current;
        string left = stage.Scene.Name;
        if (left == SceneName)
            return;

        stage.BringToFront(stage.OpenEmpty(SceneName));
        stage.Close(left);
        stage.Scene.Children.Add(new SceneObject("Camera") { Components = { new Camera { Background = Color.Hex("#8c3939") } } });
        _ = new AccessGateWindow(passValue, ShowWindow, left);
    }

    public static void ShowWindow(string backToScene) => _ = new HiddenWindow(backToScene);

    /// <summary>The ordinary change of scene, with its cover and its music.</summary>
    internal static void GoBack(string scene) => SceneLoaderBase.SwitchToScene(scene, -1);

    public void OnPointerDown(Pointer pointer)
    {
        if (IsThing)
            OnPointerClick(null);
    }

    /// <summary>Things of the world count presses instead, and come without a pointer.</summary>
    public void OnPointerClick(Pointer? pointer)
    {
        if (!active || IsThing && pointer is not null)
            return;

        if (clicksInRow++ == 0)
            Run(IeForget());
        if (clicksInRow <= TapsThatAreTooFew)
            return;

        ClearCountClicks();
        ShowAccessWindow();
    }

    public void ClearCountClicks()
    {
        StopAll();
        clicksInRow = 0;
    }

    // Whoever misses it closes the settings around it, and begins anew.
    protected override void OnDisabled() => ClearCountClicks();

    private bool IsThing => Owner.Get<Collider>() is not null;

    private IEnumerator IeForget()
    {
        yield return Wait.Seconds(LongestSeries);
        ClearCountClicks();
    }

    /// <summary>The gate under its other name.</summary>
    public sealed class AccessWindow(string? code, Action<string> onSuccess, string sceneOnCancel = "", bool destroyOnSuccess = true)
        : AccessGateWindow(code, onSuccess, sceneOnCancel, destroyOnSuccess);
}
