using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Something that somebody who waits can do next.</summary>
/// <param name="View">From where it can be seen. Without one the view stays where it is.</param>
/// <param name="Find">What is to be tapped, or dragged to a goal; nothing as long as no finger reaches it.</param>
/// <param name="Size">Half the height of that view. None is the usual one.</param>
internal sealed record HandStep(Vector2? View, Func<(SceneObject What, SceneObject? Goal)?> Find, float? Size = null)
{
    /// <summary>Something that is to be tapped.</summary>
    public HandStep(SceneObject? what, Vector2? view = null) : this(view, () => what.IsReachable() ? (what, null) : null) { }
}
