using System.Numerics;

namespace Leaflock.Game;

/// <summary>A piece that people can take into their hand.</summary>
public sealed class ProductGOTakable : ProductGO, ITakeable
{
    /// <summary>It keeps its own turn in the drawing order.</summary>
    public void OnTake(SceneObject parent, int sortingOrder, string sortingLayerName)
    {
        Owner.SetParent(parent);
        Owner.Position = parent.Position;
    }

    public void UnTake()
    {
        Owner.SetParent(null);
        Owner.LocalTurn = Vector3.Zero;
    }
}
