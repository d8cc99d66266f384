using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// Plain controls for tools, over everything and before all other touches. Whoever wants one asks for it anew in every
/// late update; what nobody asked for is gone. Rectangles are pixels of the window counted from its upper left corner, y
/// down.
/// </summary>
public sealed class Overlay(Stage stage)
{
    private readonly Stack<OverlaySheet> _open = new();
    private Canvas? _canvas;
    private OverlaySheet? _sheet;
    private bool _isUsed;

    /// <summary>Where a finger rests that was put on one of the buttons.</summary>
    public Vector2? Finger => Held is { } pointer ? new Vector2(pointer.Place.X, stage.Device.Screen.Y - pointer.Place.Y) : null;

    internal Pointer? Held { get; set; }

    /// <summary>A text, with the marks that a <see cref="Label"/> knows. Touches pass.</summary>
    public void Label(Rect at, string text, OverlayStyle style) => Next<OverlayButton>(at).Show(text, style, isButton: false);

    /// <summary>True in the frame in which it was pressed and released, unless the finger went away meanwhile.</summary>
    public bool Button(Rect at, string text, OverlayStyle style)
    {
        OverlayButton button = Next<OverlayButton>(at);
        button.Show(text, style, isButton: true);
        return button.TakeClick();
    }

    /// <summary>Gives the value, or what a finger has made of it.</summary>
    public float Slider(Rect at, float value, float least, float most, OverlayStyle style) =>
        Next<OverlaySlider>(at).Show(value, least, most, style);

    /// <summary>What follows lies in a content that can be pushed, its places counted from the content's upper left corner.</summary>
    /// <param name="position">How far it has been pushed.</param>
    public Vector2 BeginScroll(Rect at, Vector2 content, Vector2 position, OverlayStyle style)
    {
        OverlayScroll scroll = Next<OverlayScroll>(at);
        _open.Push(scroll.Sheet);
        return scroll.Show(content, position, style);
    }

    public void EndScroll() => _open.Pop();

    /// <summary>The height that a text takes at a width.</summary>
    public static float HeightOf(string text, float width, OverlayStyle style)
    {
        TextLayout layout = new();
        layout.Arrange(text, readsMarks: true, style.FontSize, 0, wraps: true, new Vector2(width, 0), TextPlace.Left);
        return layout.Size.Y;
    }

    internal bool Has(SceneObject x) => _isUsed && _canvas.IsAlive() && x.IsBelow(_canvas.Owner);

    internal bool Catches(Vector2 screen) => _isUsed && stage.Interfaces.At(screen) is { } element && Has(element.Owner);

    /// <summary>After the late updates: takes away what wasn't asked for in this frame.</summary>
    internal void Finish()
    {
        _open.Clear();
        if (!_isUsed || !_canvas.IsAlive())
            return;

        _isUsed = _sheet!.Finish();
        _canvas.Owner.Active = _isUsed;
    }

    private T Next<T>(Rect at) where T : OverlayPiece, new()
    {
        if (!_canvas.IsAlive())
        {
            _canvas = new Canvas { Order = int.MaxValue };
            _sheet = new OverlaySheet(new SceneObject("Overlay") { Components = { _canvas, Area.Filling() } });
            stage.Kept.Children.Add(_sheet.Owner);
        }

        _isUsed = true;
        _canvas.Owner.Active = true;
        _canvas.Reference = stage.Device.Screen; // a pixel is a pixel
        return (_open.TryPeek(out OverlaySheet? inner) ? inner : _sheet!).Next<T>(at);
    }
}
