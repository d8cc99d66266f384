using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Pieces of a plan in scenes where nobody walks about freely: they keep their order.</summary>
internal static class Drawings
{
    public static SceneObject Of(PlanPiece piece, int order = 0) => new(piece.Art, piece.Pivot.X, piece.Pivot.Y)
    {
        Components = { new Sprite(piece.Art) { FlipX = piece.Mirrored, SortingLayer = piece.Layer == PlanLayer.Object ? SortingLayers.Default : piece.Layer.ToString(), Order = order } },
    };
}
