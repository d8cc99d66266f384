using System.Numerics;

namespace Leaflock.Host;

/// <summary>All canvases of a stage: their layout, their picture, and who is told of a press.</summary>
public sealed class Interfaces
{
    private readonly List<Canvas> _canvases = [];
    private readonly PointerDispatcher _pointers = new();
    private readonly Dictionary<(char, int, bool), Glyph> _glyphs = [];

    /// <summary>The field that is being typed into: the window then asks the system for letters.</summary>
    public InputField? Typing { get; internal set; }

    /// <summary>The topmost element that catches touches at a point of the window.</summary>
    public Element? At(Vector2 screen)
    {
        Sort();
        for (int i = _canvases.Count - 1; i >= 0; i--)
        {
            Canvas canvas = _canvases[i];
            if (canvas.IsDestroyed || !canvas.IsRoot && canvas.Root.InWorld || !IsOpen(canvas, screen))
                continue;
            if (Find(canvas.Owner, canvas, screen) is { } found)
                return found;
        }

        return null;
    }

    internal void HandOutPointers(Stage stage)
    {
        FollowScreen();
        _pointers.HandOut(stage);
    }

    /// <summary>The canvases over the picture, lowest first. Those in the world are drawn among the visuals.</summary>
    internal void Draw(DrawList list)
    {
        Sort();
        foreach (Canvas canvas in _canvases)
        {
            if (canvas.IsDestroyed || canvas.Root.InWorld)
                continue;

            Vector2 half = Device.Screen / 2;
            float scale = canvas.Scale;
            list.View(Matrix3x2.CreateScale(scale / half.X, scale / half.Y), scale);
            Draw(list, canvas);
        }
    }

    internal void Draw(DrawList list, Canvas canvas) => Draw(list, canvas.Owner, canvas, ShadeAbove(canvas.Owner.Parent), null);

    internal void Add(Canvas canvas) => _canvases.Add(canvas);

    internal void Remove(Canvas canvas) => _canvases.Remove(canvas);

    internal Glyph Glyph(char letter, int pixels, bool outline)
    {
        if (!_glyphs.TryGetValue((letter, pixels, outline), out Glyph? glyph))
            _glyphs[(letter, pixels, outline)] = glyph = new Glyph(letter, pixels, outline);
        return glyph;
    }

    private static void Draw(DrawList list, SceneObject x, Canvas canvas, Color shade, Rect? clip)
    {
        Clip? cut = null;
        foreach (Component component in x.Components)
            if (component is ElementGroup { IsRunning: true } group)
                shade = shade.Fade(shade.A * group.Alpha);
            else if (component is Control { IsRunning: true, Interactable: false } control)
                shade *= control.DisabledTint;
            else if (component is Clip { IsRunning: true } found)
                cut = found;
        if (shade.A <= 0)
            return;

        Rect? outer = clip;
        if (cut is not null)
        {
            Rect own = cut.Area.ScreenBounds;
            clip = outer is { } frame ? frame.Common(own) : own;
            list.Clip(clip.Value);
        }

        foreach (Component component in x.Components)
        {
            if (component is Element { IsRunning: true, IsDestroyed: false } element)
            {
                // Long lists hold much more than they show.
                if (clip is { } window && !element.Area.ScreenBounds.Overlaps(window))
                    continue;
                element.Shade = shade;
                element.Draw(list);
            }
            else if (component is Visual { IsRunning: true } visual and not CanvasFace)
            {
                visual.Draw(list);
            }
        }

        foreach (SceneObject child in x.Children)
            if (child is { Active: true, IsDestroyed: false } && !HasOwnTurn(child, canvas))
                Draw(list, child, canvas, shade, clip);
        if (cut is not null)
            list.Unclip();
    }

    private static Element? Find(SceneObject x, Canvas canvas, Vector2 screen)
    {
        foreach (Component component in x.Components)
            if (component is ElementGroup { IsRunning: true, CatchesTouches: false }
                || component is Clip { IsRunning: true } clip && !clip.Area.Contains(screen))
                return null;

        for (int i = x.Children.Count - 1; i >= 0; i--)
        {
            SceneObject child = x.Children[i];
            if (child is { Active: true, IsDestroyed: false } && !HasOwnTurn(child, canvas) && Find(child, canvas, screen) is { } found)
                return found;
        }

        for (int i = x.Components.Count - 1; i >= 0; i--)
            if (x.Components[i] is Element { IsRunning: true, IsDestroyed: false, CatchesTouches: true } element && element.Catches(screen))
                return element;
        return null;
    }

    /// <summary>A canvas within another over the picture has an order of its own.</summary>
    private static bool HasOwnTurn(SceneObject x, Canvas canvas) => x.Canvas is { IsRunning: true } && !canvas.Root.InWorld;

    /// <summary>For a canvas within others: what lies above it may still block or cut it.</summary>
    private static bool IsOpen(Canvas canvas, Vector2 screen)
    {
        if (!canvas.CatchesTouches)
            return false;
        for (SceneObject? at = canvas.Owner.Parent; at is not null; at = at.Parent)
            if (at.Get<ElementGroup>() is { IsRunning: true, CatchesTouches: false }
                || at.Get<Clip>() is { IsRunning: true } clip && !clip.Area.Contains(screen))
                return false;
        return true;
    }

    private static Color ShadeAbove(SceneObject? from)
    {
        Color shade = Color.White;
        for (SceneObject? at = from; at is not null; at = at.Parent)
            if (at.Get<ElementGroup>() is { IsRunning: true } group)
                shade = shade.Fade(shade.A * group.Alpha);
        return shade;
    }

    /// <summary>Rectangles lay themselves out when asked; only the window's size has to be watched.</summary>
    internal void FollowScreen()
    {
        foreach (Canvas canvas in _canvases)
            canvas.Follow();
    }

    private void Sort()
    {
        // Nearly sorted already, and equals have to keep their turn.
        for (int i = 1; i < _canvases.Count; i++)
            for (int at = i; at > 0 && Compare(_canvases[at - 1], _canvases[at]) > 0; at--)
                (_canvases[at], _canvases[at - 1]) = (_canvases[at - 1], _canvases[at]);
    }

    private static int Compare(Canvas a, Canvas b)
    {
        bool inWorld = a.Root.InWorld;
        if (inWorld != b.Root.InWorld)
            return inWorld ? -1 : 1;
        if (inWorld)
            return Stage.Current.World.Compare(a.Owner, b.Owner);
        return a.Order != b.Order ? a.Order.CompareTo(b.Order) : TreeOrder(a.Owner, b.Owner);
    }

    /// <summary>Parents before children, and those in the order in which they stand.</summary>
    private static int TreeOrder(SceneObject a, SceneObject b)
    {
        int deeper = Depth(a) - Depth(b);
        for (int i = deeper; i > 0; i--)
            a = a.Parent!;
        for (int i = deeper; i < 0; i++)
            b = b.Parent!;
        if (a == b)
            return deeper;

        while (a.Parent != b.Parent)
            (a, b) = (a.Parent!, b.Parent!);
        return a.Parent is null ? TopOrder(a) - TopOrder(b) : a.Index - b.Index;
    }

    private static int Depth(SceneObject x)
    {
        int depth = 0;
        for (SceneObject? at = x.Parent; at is not null; at = at.Parent)
            depth++;
        return depth;
    }

    /// <summary>Scenes in the order of their opening; what is kept lies over all.</summary>
    private static int TopOrder(SceneObject top)
    {
        IReadOnlyList<SceneObject> scenes = Stage.Current.Scenes;
        for (int i = 0; i < scenes.Count; i++)
            if (scenes[i] == top)
                return i;
        return scenes.Count;
    }
}
