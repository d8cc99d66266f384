using System.Numerics;

namespace Leaflock.Host;

/// <summary>A polygon from which the floor is baked. Moving, switching or removing it changes the floor.</summary>
public abstract class FloorPart : Component
{
    /// <summary>In the object's own space.</summary>
    public Vector2[] Outline
    {
        get;
        set
        {
            field = value;
            Moves = -1;
        }
    } = [];

    /// <summary>The object's moves at the last baking; -1 when the outline is new.</summary>
    internal int Moves { get; set; }

    protected internal override void OnEnabled() => Owner.Stage!.Floor.Add(this);

    protected internal override void OnDisabled() => Owner.Stage!.Floor.Remove(this);
}
