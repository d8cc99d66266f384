/*
 * Builds a panel at the upper left with two scrolling pages, one for missions and one for steps,
 * and the button that brings it. Build joins the panel, its pages and the buttons by handing each
 * component the ones it works on. Row and Step are the templates for single lines, both laid out
 * by Line, and Configuration ties Row to the missions. Page and SmallButton give the pages and
 * buttons a common form.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where testers see the missions and the steps of a scene. A button at the left edge brings it.</summary>
internal static class MissionsPanel
{
    /// <summary>
    /// Header is the strip at the top that the pages leave free for the three small buttons.
    /// </summary>
    private const float Wide = 380, High = 188, Header = 40, RowHigh = 46;
    private static readonly Vector2 UpperLeft = new(0, 1);

    /// <summary>
    /// The texts stop 130 before the right edge. Force begins 121 before it, as its middle is at 92
    /// and it is 58 wide, so 9 remain between them. Change the widths and this number together.
    /// </summary>
    public static readonly Template<DebugItem> Row = new("DebugSO/MissionRow", static () =>
    {
        SceneObject row = Line("Mission", out Image back, out Label name, out Label status, free: 130);
        // Made ahead of the buttons because the item keeps a reference to it, while the Force
        // button carries it as its work.
        DebugButtonExecute force = new();
        row.Components.Add(new DebugItemMission
        {
            _mainText = name, _textStatus = status, _imageBG = back, _debugButtonExecute = force,
            _colCanBeStarted = Color.Hex("#a8e6a1"), _colActive = Color.Hex("#ffd257"), _colNotActive = Color.Hex("#e8b9b4"),
        });
        row.Children.Add(SmallButton("Force", Area.At(1, 0.5f, -92, 0, 58, 34), force));
        row.Children.Add(SmallButton("Log", Area.At(1, 0.5f, -32, 0, 52, 34), new DebugButtonPing()));
        return row;
    });

    /// <summary>The path is the one by which missions find it.</summary>
    public static readonly Asset<DebugSO> Configuration = new("DebugSO/DebugSO_StartupMission", static () => new DebugSO { _mainText = "Mission:", _debugItem = Row });

    /// <summary>
    /// Has no buttons, so the texts may run to 6 before the right edge.
    /// </summary>
    public static readonly Template<UIDebugPanelPageStatesItem> Step = new("DebugSO/StepRow", static () =>
    {
        SceneObject row = Line("Step", out Image back, out Label name, out Label status, free: 6);
        row.Components.Add(new UIDebugPanelPageStatesItem { _textName = name, _textState = status, _imageBG = back });
        return row;
    });

    public static SceneObject Build()
    {
        // The page component is made in the call, so the button below gets it back from the
        // object.
        SceneObject missions = Page("Missions page", new UIDebugPanelPage(), out SceneObject missionRows);
        UIDebugPanelPageStates states = new() { _src = Step };
        // The page's rows go straight into the field of the component that the page carries, so
        // states has to exist before this call.
        SceneObject steps = Page("Steps page", states, out states._parent);
        // Belongs to the inner content and is the target of the zoom. The outer object has an
        // equal area of its own, which keeps scaling apart from the spot of the panel.
        Area frame = Area.At(0, 1, 0, 0, Wide, High, UpperLeft);
        // The panel is 380 wide and hangs by its left edge, so at -600 its right edge lies at
        // -220, outside the screen.
        UIPanelDebug panel = new() { _parent = missionRows, _hiddenPos = new Vector2(-600, 0), _easeShow = Ease.QuadOut, _tweenShowDuration = 0.3f, _tweenHideDuration = 0.3f };
        // Both spots are equal, so the two states differ in scale alone: 380 by 188 becomes 570 by
        // 282.
        DebugPaneButtonZoom zoom = new()
        {
            _target = frame, _defPos = new Vector3(120, -148, 0), _zoomScale = new Vector3(1.5f), _zoomPos = new Vector3(120, -148, 0),
        };
        SceneObject content = new("Missions and steps")
        {
            Components = { frame, new Image { Tint = Ui.Ink.Fade(0.9f) } },
            Children =
            {
                SmallButton("Missions", Area.At(0, 1, 60, -21, 104, 32), new UIDebugPanelPageButton { _uIDebugPanelPage = missions.Get<UIDebugPanelPage>()! }),
                SmallButton("Steps", Area.At(0, 1, 160, -21, 84, 32), new UIDebugPanelPageButton { _uIDebugPanelPage = states }),
                SmallButton("Zoom", Area.At(1, 1, -44, -21, 76, 32), zoom), missions, steps,
            },
        };
        SceneObject handle = DebugTools.Button("Missions", Area.At(0, 1, 64, -170, 108, 36), new DebugButtonPanel { _panel = panel });
        // The button was named after its label, which one of the small buttons bears too. Another
        // name tells them apart, and the label stays.
        handle.Name = "Missions panel";
        return new SceneObject("Missions of the scene")
        {
            Components = { Area.Filling() },
            Children =
            {
                handle,
                new("Panel")
                {
                    Components = { Area.At(0, 1, 0, 0, Wide, High, UpperLeft), panel, new DebugMissionsFinder { _panel = panel }, new OnlyWhileShown { _panel = panel, _content = content } },
                    Children = { content },
                },
            },
        };
    }

    /// <summary>
    /// The rows begin without height and hang from the top; the stack fits them to their content,
    /// and the list scrolls them within the clip.
    /// </summary>
    private static SceneObject Page(string name, UIDebugPanelPage page, out SceneObject rows)
    {
        rows = new SceneObject("Rows")
        {
            Components = { Area.At(0.5f, 1, 0, 0, Wide - 12, 0, new Vector2(0.5f, 1)), new Stack { Vertical = true, Spacing = 3, FitsContent = true } },
        };
        // Begins inactive. In a panel of 380 by 188 the page measures 368 by 142: 6 are left at
        // the sides and below, and the 40 of the header above.
        return new SceneObject(name)
        {
            Active = false,
            Components =
            {
                new Area { AnchorMin = default, AnchorMax = Vector2.One, Pivot = default, Spot = new Vector2(6, 6), Size = new Vector2(-12, -Header - 6) },
                page, new Image { Tint = Color.Clear }, new Clip(), new ScrollList { Content = rows.Get<Area>()! },
            },
            Children = { rows },
        };
    }

    /// <summary>Two lines of text over a colour.</summary>
    /// <param name="free">At the right, for buttons.</param>
    private static SceneObject Line(string name, out Image back, out Label title, out Label status, float free)
    {
        back = new Image { CatchesTouches = false };
        // The name takes the upper half of the row and the status the lower one, 23 each.
        SceneObject first = Text("Name", 14, 0.5f, 1, free, out title), second = Text("Status", 13, 0, 0.5f, free, out status);
        return new SceneObject(name) { Components = { Area.At(0.5f, 0.5f, 0, 0, Wide - 12, RowHigh), back }, Children = { first, second } };
    }

    private static SceneObject Text(string name, float size, float low, float high, float free, out Label label)
    {
        label = new Label { FontSize = size, SmallestSize = 9, Wraps = false, Horizontal = TextPlace.Left, Tint = Ui.Ink, Outline = Ui.Milk.Fade(0.7f), CatchesTouches = false, ReadsMarks = false };
        // Anchored to both sides, so the size is what is taken off the width: 6 at the left and
        // the free part at the right.
        Area area = new() { AnchorMin = new Vector2(0, low), AnchorMax = new Vector2(1, high), Pivot = default, Spot = new Vector2(6, 0), Size = new Vector2(-6 - free, 0) };
        return new SceneObject(name) { Components = { area, label } };
    }

    /// <summary>Light, to stand out from the panel.</summary>
    private static SceneObject SmallButton(string label, Area area, UIButtonBase work)
    {
        SceneObject button = DebugTools.Button(label, area, work);
        // The label sits on a child of the button, so it is searched for below it.
        Label text = button.GetBelow<Label>()!;
        (text.FontSize, text.SmallestSize, text.Tint) = (15, 10, Ui.Ink);
        button.Get<Image>()!.Tint = Ui.Milk;
        return button;
    }
}
