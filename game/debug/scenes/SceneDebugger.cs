namespace Leaflock.Game;

/// <summary>
/// A tester's way to any scene: a button over the game, behind it the themes, behind each of them its scenes. It is built
/// when the hidden menu first opens, and then stays through all scenes.
/// </summary>
public sealed partial class SceneDebugger : Component
{
    public const string Path = "Debug/SceneDebugger";

    internal SceneList _sceneList = null!;
    internal ITemplate<SceneListView> _listPrefab = null!;
    internal ITemplate<SceneObject> _debugerButton = null!;
    internal SceneObject _themesContentParent = null!;
    internal SceneObject _sceneListParent = null!;
    internal Button _openViewButton = null!;
    internal DragNDropUI _buttonDragNDrop = null!;
    private readonly List<SceneObject> _scenesView = [];

    public static SceneDebugger? Instance { get; private set; }

    /// <summary>Whether its button can be seen.</summary>
    public bool IsActive
    {
        get => _openViewButton.Owner.Active;
        set => _openViewButton.Owner.Active = value;
    }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void OpenSceneDebuggerToggle(SceneObject row)
    {
        SceneDebugger jumper = Instance.Alive() ?? Resources.Template<SceneDebugger>(Path)?.Spawn(Stage.Current.Kept)
            ?? throw new InvalidOperationException("There is no scene jumper");
        CanvasConstructor.AddToggle(row, "Scene debugger", jumper.IsActive, static (_, on) => Instance!.IsActive = on);
    }

    public void Init()
    {
        Instance = this;
        foreach (Theme theme in _sceneList.Themes)
        {
            SceneObject view = InitSceneView(theme);
            view.Active = false;
            _scenesView.Add(view);
            AddButton(_themesContentParent, theme.Name, theme.Color, () => ShowView(view));
        }

        // A push isn't a press.
        _buttonDragNDrop.OnDragStart += () => _openViewButton.Interactable = false;
        _buttonDragNDrop.OnDragEnd += () => _openViewButton.Interactable = true;
        IsActive = false;
    }

    public SceneObject InitSceneView(Theme theme)
    {
        SceneListView view = _listPrefab.Spawn(_sceneListParent);
        view.HeaderText = theme.Name;
        foreach (string scene in theme.Scenes)
            AddButton(view.SceneListParrent, scene, theme.Color, () => GoToScene(scene));
        return view.Owner;
    }

    public void GoToScene(string scene)
    {
        HideView();

        // The way there takes game time, and a hint may have stopped it.
        PauseManager.SetPause(false);
        if (Clock.Scale == 0)
            Clock.Scale = 1;
        _sceneList._handOver?.Invoke(scene);
        AdditiveLoader.Instance!.LoadScene(scene);
    }

    protected override void OnInitialized()
    {
        Init();
        Owner.KeepAlive();
    }

    private void AddButton(SceneObject parent, string label, Color color, Action press)
    {
        SceneObject made = _debugerButton.Spawn(parent);
        made.Name = label;
        made.Get<Image>()!.Tint = color;
        made.GetBelow<Label>()!.Text = label;
        made.Get<Button>()!.OnClick += press;
    }
}
