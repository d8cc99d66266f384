using System.Numerics;

namespace Leaflock.Host;

/// <summary>A visible part of an interface. Needs an <see cref="Area"/> on its object and adds one when there is none.</summary>
public abstract class Element : Component
{
    public Color Tint { get; set; } = Color.White;

    /// <summary>Whether touches stop here.</summary>
    public bool CatchesTouches { get; set; } = true;

    public Area Area => Owner.Area ?? Owner.Add(new Area());

    /// <summary>The opacity of all groups above, and the tint of a control that can't be used.</summary>
    internal Color Shade { get; set; } = Color.White;

    protected internal override void OnConfigure() => _ = Area;

    protected internal virtual bool Catches(Vector2 screen) => Area.Contains(screen);

    protected internal abstract void Draw(DrawList list);

    /// <summary>Gives what was drawn since then the colours that a component beside it wants.</summary>
    private protected void Recolor(DrawList list, int firstCorner)
    {
        if (Owner.Get<CornerColors>() is { IsRunning: true } colors)
            colors.Paint(list.From(firstCorner), Shade);
    }

    /// <summary>A colour as the groups above let it through.</summary>
    private protected Color Shown(Color color) => color * Shade;
}
