namespace Leaflock.Game;

/// <summary>Scenery that goes on beyond both its edges as its own mirror image, for windows longer than it was drawn.</summary>
public sealed class MirroredSides : Component
{
    /// <summary>Without it a line of the colour behind shows through where they meet.</summary>
    private const float Overlap = 0.02f;

    private readonly Sprite[] _sides = [new() { FlipX = true }, new() { FlipX = true }];
    private Sprite _middle = null!;

    protected override void OnConfigure()
    {
        _middle = Owner.Get<Sprite>()!;
        Rect drawn = _middle.LocalBounds;
        float apart = drawn.Width - Overlap, middle = 2 * drawn.Center.X;
        for (int i = 0; i < _sides.Length; i++)
        {
            (_sides[i].Picture, _sides[i].Size, _sides[i].SortingLayer, _sides[i].Order) = (_middle.Picture, _middle.Size, _middle.SortingLayer, _middle.Order);
            Owner.Children.Add(new SceneObject("Side", middle + (i == 0 ? -apart : apart)) { Components = { _sides[i] } });
        }
    }

    /// <summary>The lawn changes its colour with each turn.</summary>
    protected override void OnLateFrame()
    {
        foreach (Sprite side in _sides)
            side.Tint = _middle.Tint;
    }
}
