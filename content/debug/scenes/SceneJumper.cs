/*
 * Builds the testers' scene jumper from three templates: a plain button, a list of scenes, and the
 * debugger itself under SceneDebugger.Path. The last one makes the open button, the curtain and
 * the panel, and hands them to one SceneDebugger together with the other two templates and
 * JumpTargets.List. Presses come back to that same object: the small button shows the themes, the
 * corner button calls ShowLastView. All hands out the three templates and the list of targets.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The tester's way to all scenes: a small button over all of them, and a panel with the themes and their scenes.</summary>
internal static class SceneJumper
{
    private static readonly Template<SceneObject> _button = new("Debug/JumpButton", static () =>
    {
        SceneObject text = Ui.Text("Label", "", Area.Filling(14), 24);
        // The button's names stay on one line within the 14 units of margin.
        text.Get<Label>()!.Wraps = false;
        return new SceneObject("Jump")
        {
            Components = { new Area(), new Image("ui/tile"), new ButtonClickSound(), new Button() },
            Children = { text },
        };
    });

    private static readonly Template<SceneListView> _list = new("Debug/SceneListView", static () =>
    {
        SceneObject view = ToolPanel.List("Scenes", out Label header, out SceneObject buttons);
        view.Components.Add(new SceneListView { _headerText = header, _sceneListParrent = buttons });
        return view;
    });

    private static readonly Template<SceneDebugger> _jumper = new(SceneDebugger.Path, static () =>
    {
        SceneDebugerDragNDrop drag = new() { _isActive = true };
        // Runs from 172 to 246, which leaves four units before the variants button at 250.
        SceneObject button = DebugTools.Button("Scenes", ToolPanel.OverScenes(172, 74), drag);
        Button open = button.Get<Button>()!;
        SceneObject blocker = Ui.Curtain(), themes = ToolPanel.List("Themes", out Label header, out SceneObject buttons);
        SceneObject lists = new("Lists") { Components = { Area.Filling() } };
        header.Text = "Scenes";
        // With the panel switched off further down too, only the small button shows at first.
        themes.Active = blocker.Active = false;
        SceneDebugger jumper = new()
        {
            _sceneList = JumpTargets.List, _listPrefab = _list, _debugerButton = _button, _openViewButton = open, _buttonDragNDrop = drag,
            _themesContentParent = buttons, _sceneListParent = lists, _blocker = blocker, _themesView = themes,
        };
        open.OnClick += () => jumper.ShowView(themes);
        // The back button needs jumper.ShowLastView, so the jumper has to exist before its panel
        // does, and _mainView can be filled only here.
        SceneObject panel = jumper._mainView = ToolPanel.Build("Scene jumper", "lilac", themes, lists, ToolPanel.Corner("Back", "button-back", isLeft: true, jumper.ShowLastView));
        panel.Active = false;
        return new SceneObject("SceneDebugger")
        {
            Components = { new Canvas { Order = DebugTools.Order }, new OffHiddenMenu(), jumper },
            Children = { button, blocker, panel },
        };
    });

    public static IEnumerable<Resource> All => [JumpTargets.List, _button, _list, _jumper];
}
