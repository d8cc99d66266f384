using System.Numerics;

namespace Leaflock.Host;

/// <summary>One drawn piece of a person, in drawing order.</summary>
/// <param name="Layer">Pieces with the same number are outlined as one shape: draw all their outlines first, then all of them.</param>
/// <param name="Symbol">Name of the drawing in the sheet of parts.</param>
/// <param name="Colours">What to colour it with; symbol and colours together name one bitmap.</param>
/// <param name="Transform">
/// From the symbol's own units (origin at the joint) to figure units: origin between the feet on the floor,
/// 1 unit = 0.01 of the world, y down. Turn y over to get to the world.
/// </param>
/// <param name="Flat">Has no outline (eyes, mouth, cheeks).</param>
public readonly record struct RigPart(int Layer, string Symbol, RigColours Colours, Matrix3x2 Transform, bool Flat);
