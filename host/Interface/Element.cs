using System.Numerics;

namespace Leaflock.Host;

/// <summary>A visible part of an interface. Needs an <see cref="Area"/> on its object and adds one when there is none.</summary>
public abstract class Element : Component
{
    public Color Tint { get; set; } = Color.White;

    /// <summary>Whether touches stop here.</summary>
    public bool CatchesTouches { get; set; } = true;

    public Area Area => throw new NotImplementedException();

    protected internal virtual bool Catches(Vector2 screen) => Area.Contains(screen);

    protected internal abstract void Draw(DrawList list);
}
