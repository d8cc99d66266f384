/*
 * Keeps a single button through scene changes and uses it to open and close the list of variants.
 * The hidden menu's toggle spawns the object if there is none, OnInitialized then sets Instance
 * and ties the button to the debug mode, and SwitchView works on the one list held in _shown.
 */
namespace Leaflock.Game;

/// <summary>A tester's button over all scenes that opens the list of variants.</summary>
public sealed class ABTestDebugger : Component
{
    public const string Path = "Debug/ABTestDebugger";

    internal SceneObject _openViewButton = null!;
    internal ITemplate<ABTestCanvas> _view = null!;
    private ABTestCanvas? _shown;

    public static ABTestDebugger? Instance { get; private set; }

    /// <summary>Whether its button can be seen.</summary>
    public bool IsActive
    {
        get => _openViewButton.Active;
        set => _openViewButton.Active = value;
    }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void OpenSceneDebuggerToggle(SceneObject row)
    {
        ABTestDebugger viewer = Instance.Alive() ?? Resources.Template<ABTestDebugger>(Path)?.Spawn(Stage.Current.Kept)
            ?? throw new InvalidOperationException("There is no viewer of variants");
        // The callback captures nothing and looks up Instance at each switch, so Init must have
        // run by then.
        CanvasConstructor.AddToggle(row, "AB Test", viewer.IsActive, static (_, on) => Instance!.IsActive = on);
    }

    public void Init() => Instance = this;

    /// <summary>The button lies above the list: pressed again, it closes it.</summary>
    public void SwitchView()
    {
        // _shown isn't cleared on closing; Alive() tells a destroyed list from an open one, so the
        // next press spawns a new one.
        if (_shown.Alive() is { } open)
            open.Owner.Destroy();
        else
            _shown = _view.Spawn();
    }

    protected override void OnInitialized()
    {
        Init();
        Owner.KeepAlive();
        // Once by hand, since the mode may have come on before this subscribes.
        Follow();
        Buffer.OnDebugEnabled += Follow;
    }

    protected override void OnDisabled() => Buffer.OnDebugEnabled -= Follow;

    private void Follow() => IsActive = Buffer.DebugEnabled;
}
