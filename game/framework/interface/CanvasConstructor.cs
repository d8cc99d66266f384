/*
 * Builds interface objects in code through static helpers that add a child to a parent and return
 * the part a caller goes on with. AddObject is their base: it makes the object with its Area, and
 * the longer overload also places it by anchors, spot and size. Texts, buttons, toggles, lists and
 * input fields are put together on top of it. Canvases go into the current scene, along with an
 * event system if there is none. An instance holds just a root object that fills its parent.
 */
using System.Numerics;

namespace Leaflock.Game;

public enum CanvasMode { Overlay, World }

/// <summary>
/// Builds plain interfaces in code: for tools, and for services that can't wait for a template. As a base it gives a
/// window its root object.
/// </summary>
public class CanvasConstructor
{
    /// <summary>
    /// Turns colour parts counted up to 255 into 0 to 1: 190 / 255 is about 0.745.
    /// </summary>
    private const float Full = 255;
    protected static readonly Color ButtonColor = new(190 / Full, 200 / Full, 200 / Full);
    /// <summary>
    /// Both corners lie on the middle, so the size alone decides the extent.
    /// </summary>
    private static readonly Vector4 Center = new(0.5f);
    /// <summary>
    /// The corners follow the parent's, so a size of 0 fills it exactly.
    /// </summary>
    private static readonly Vector4 Fill = new(0, 0, 1, 1);
    /// <summary>
    /// Both corners lie on the top edge: the width follows the parent, the height comes from the
    /// size.
    /// </summary>
    private static readonly Vector4 TopEdge = new(0, 1, 1, 1);

    public readonly SceneObject baseObject;
    public readonly Area baseTran;

    public CanvasConstructor(string name, SceneObject parent)
    {
        baseObject = AddObject(name, parent, out baseTran);
        baseTran.Size = default;
        baseTran.AnchorMin = default;
        baseTran.AnchorMax = Vector2.One;
    }

    /// <summary>
    /// The shared canvas must exist already, as its owner becomes the parent.
    /// </summary>
    public CanvasConstructor(string name) : this(name, ServiceContainer.canvas.Owner) { }

    public static Canvas CreateCanvas(string name, CanvasMode mode, out Area rect)
    {
        Canvas canvas = new() { InWorld = mode == CanvasMode.World };
        rect = Area.Filling();
        Stage.Current.Scene.Children.Add(new SceneObject(name) { Components = { canvas, rect } });
        CreateEventSystemIfNotExist();
        return canvas;
    }

    /// <summary>
    /// The order is set on the canvas, which is not handed out; the caller gets the area only.
    /// </summary>
    public static Area CreateCanvas(string name, CanvasMode mode, int order)
    {
        CreateCanvas(name, mode, out Area rect).Order = order;
        return rect;
    }

    public static Area CreateSimpleCanvas()
    {
        Canvas canvas = CreateCanvas("SimpleCanvas", CanvasMode.Overlay, out Area rect);
        canvas.Order = -500;
        canvas.Reference = new Vector2(700);
        return rect;
    }

    /// <summary>Touches reach an interface only while there is one of these.</summary>
    public static void CreateEventSystemIfNotExist()
    {
        // Canvases built one after another share one event system, because the search finds the
        // first.
        if (Stage.Current.Find<EventSystem>() is null)
            Stage.Current.Scene.Children.Add(new SceneObject("EventSystem") { Components = { new EventSystem() } });
    }

    public static SceneObject AddObject(string name, SceneObject parent, out Area rect)
    {
        rect = new Area();
        SceneObject made = new(name) { Components = { rect } };
        parent.Children.Add(made);
        return made;
    }

    /// <summary>Anchors as lower left and upper right; the rectangle as place and size.</summary>
    public static SceneObject AddObject(string name, SceneObject parent, out Area rect, Vector4 anchor, Vector4 place, float pivotX = 0.5f, float pivotY = 0.5f)
    {
        SceneObject made = AddObject(name, parent, out rect);
        rect.Pivot = new Vector2(pivotX, pivotY);
        rect.AnchorMin = new Vector2(anchor.X, anchor.Y);
        rect.AnchorMax = new Vector2(anchor.Z, anchor.W);
        rect.Spot = new Vector2(place.X, place.Y);
        rect.Size = new Vector2(place.Z, place.W);
        return made;
    }

    public static SceneObject AddObject(string name, SceneObject parent, Vector4 anchor, Vector4 place, float pivotX = 0.5f, float pivotY = 0.5f) =>
        AddObject(name, parent, out _, anchor, place, pivotX, pivotY);

    public static Area AddHorizontal(SceneObject parent)
    {
        AddObject("Horizontal", parent, out Area rect).Add(new Stack { Spacing = 10, Padding = new Vector4(5), Expands = true, Fills = true });
        return rect;
    }

    public static Area AddHorizontal(SceneObject parent, float height, float positionY)
    {
        Area row = AddHorizontal(parent);
        // Turns the row into a strip along the parent's top. positionY counts downwards, hence the
        // minus: height 40 at 100 gives the spot (0, -100) and the size (0, 40).
        row.Pivot = new Vector2(0.5f, 1);
        row.AnchorMin = new Vector2(0, 1);
        row.AnchorMax = Vector2.One;
        row.Spot = new Vector2(0, -positionY);
        row.Size = new Vector2(0, height);
        return row;
    }

    public static Area AddVertical(SceneObject parent)
    {
        AddObject("Vertical", parent, out Area rect).Add(new Stack { Vertical = true, Expands = true, Fills = true });
        return rect;
    }

    /// <summary>
    /// A label lets touches through, so text laid over a button or toggle does not take the press
    /// from it.
    /// </summary>
    public static Label AddText(SceneObject parent, Vector4 anchor, Vector4 place, float pivotX = 0.5f, float pivotY = 0.5f) =>
        AddObject("Text", parent, anchor, place, pivotX, pivotY)
            .Add(new Label { SmallestSize = 10, Tint = Color.Black, CatchesTouches = false });

    /// <summary>
    /// The height is added to the span between the anchors, so 0 fits the text exactly to them.
    /// </summary>
    public static Label AddText(SceneObject parent, Vector2 anchorMin, Vector2 anchorMax, float height = 0) =>
        AddText(parent, new Vector4(anchorMin, anchorMax.X, anchorMax.Y), new Vector4(0, 0, 0, height));

    public static Label AddText(string label, SceneObject parent, float height, float positionY)
    {
        Label text = AddText(parent, TopEdge, new Vector4(0, -positionY, 0, height), 0.5f, 1);
        text.Text = label;
        return text;
    }

    public static Button AddButton(SceneObject parent, string label, Action click)
    {
        SceneObject made = AddObject("Button", parent, out _);
        Image face = made.Add(new Image { Tint = ButtonColor });
        Button button = made.Add(new Button { Face = face });
        AddText(made, Fill, default).Text = label;
        button.OnClick += click;
        return button;
    }

    /// <summary>The handler hears of changes, not of the starting value.</summary>
    public static Toggle AddToggle(SceneObject parent, string label, bool on, Action<ChangeToggle, bool>? changed)
    {
        SceneObject made = AddObject("Toggle", parent, out _);
        made.Add(new Image { Tint = ButtonColor });
        Toggle toggle = made.Add(new Toggle());

        Image flag = AddObject("Flag", made, out Area flagRect).Add(new Image { CatchesTouches = false });
        // With no size of its own, the flag covers just the half that OnChange gives it by
        // anchors.
        flagRect.Size = default;
        Label text = AddText(made, Fill, default);
        text.Text = label;

        ChangeToggle change = new(flag, text, toggle);
        toggle.Face = flag;
        // The order matters: Set stays silent, OnChange is called by hand to paint the starting
        // look, and the caller's handler joins last so that this call does not reach it.
        toggle.Set(on, silently: true);
        toggle.OnChanged += change.OnChange;
        change.OnChange(on);
        change.OnChangeEvent += changed;
        return toggle;
    }

    /// <summary>A list that scrolls up and down. The caller places the view, and fills what is returned.</summary>
    public static Area AddRectView(SceneObject parent, float contentHeight, out Area view)
    {
        // The view starts as 100 by 100 at the parent's middle, until the caller places it.
        SceneObject made = AddObject("RectView", parent, out view, Center, new Vector4(0, 0, 100, 100), 0.5f, 1);
        // The content hangs from the view's top edge with a fixed height; nothing here measures
        // the rows, so the caller must allow enough for them.
        AddObject("Content", made, out Area content, TopEdge, new Vector4(0, 0, 0, contentHeight), 0.5f, 1);
        made.Add(new Image { Tint = new Color(0.8f, 0.8f, 0.8f, 0.3f) });
        made.Add(new Clip());
        made.Add(new ScrollList { Content = content, Window = view });
        return content;
    }

    public static InputField AddInputField(SceneObject parent)
    {
        SceneObject made = AddObject("InputField", parent, out _);
        Image face = made.Add(new Image());
        // The initializer makes the label first, so the field joins the object with both its parts
        // set.
        return made.Add(new InputField { Face = face, Label = AddText(made, Fill, default) });
    }

    /// <summary>The look of a built switch: a flag that lies left and green, or right and red.</summary>
    public sealed class ChangeToggle(Image background, Label label, Toggle toggle)
    {
        private static readonly Color On = new(150 / Full, 220 / Full, 160 / Full);
        private static readonly Color Off = new(215 / Full, 160 / Full, 160 / Full);

        public readonly Image background = background;
        public readonly Label label = label;
        public readonly Toggle toggle = toggle;

        public event Action<ChangeToggle, bool>? OnChangeEvent;

        public void OnChange(bool on)
        {
            // On spans 0 to 0.5 of the width, off 0.5 to 1. The look changes before the event is
            // raised, so handlers already see it.
            Area area = background.Area;
            area.AnchorMin = new Vector2(on ? 0 : 0.5f, 0);
            area.AnchorMax = new Vector2(on ? 0.5f : 1, 1);
            background.Tint = on ? On : Off;
            OnChangeEvent?.Invoke(this, on);
        }
    }
}

/// <summary>Stands for the hand-out of touches, which the host does by itself.</summary>
public sealed class EventSystem : Component;
