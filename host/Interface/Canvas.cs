using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// The root of an interface. Over the picture it is scaled to the window by its reference size; hanging in the world it
/// is an ordinary thing with 0.01 unit for a pixel times its object's scale.
/// </summary>
public sealed class Canvas : Component
{
    public bool InWorld { get; set; }

    /// <summary>Higher ones cover lower ones.</summary>
    public int Order { get; set; }

    /// <summary>For a canvas in the world.</summary>
    public string SortingLayer { get; set; } = SortingLayers.Default;

    public Vector2 Reference { get; set; } = new(1280, 800);

    /// <summary>0 fits the width, 1 the height.</summary>
    public float Match { get; set; } = 0.5f;

    /// <summary>Whether its elements catch touches.</summary>
    public bool CatchesTouches { get; set; } = true;

    /// <summary>Window pixels for one pixel of the canvas.</summary>
    public float Scale => throw new NotImplementedException();

    /// <summary>Its rectangle in its own pixels, the middle at 0,0.</summary>
    public Rect Bounds => throw new NotImplementedException();

    public Vector2 FromScreen(Vector2 screen) => throw new NotImplementedException();

    public Vector2 ToScreen(Vector2 place) => throw new NotImplementedException();
}

/// <summary>Fades, blocks or lets through everything below it.</summary>
public sealed class ElementGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
    public bool CatchesTouches { get; set; } = true;
}
