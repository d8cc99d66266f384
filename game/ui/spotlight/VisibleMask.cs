/*
 * SetToPosition stores where the hole belongs, its scale and its shape, and Cut turns these into a
 * rectangle on the dark image. Cut runs again in each late frame, so the hole follows a place or
 * an element that moves. Without a shape there is no hole.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The hole in the dark. It stays with its place in the world, or with an element of the interface.</summary>
public sealed class VisibleMask : Component
{
    /// <summary>Pixels of the canvas at scale 1.</summary>
    private const float Size = 40;

    internal SceneObject _transform = null!;
    internal Image _darkness = null!;
    internal MaskFormData _maskFormData = null!;
    private SceneObject? _element;

    public void SetToPosition(Vector3 at, Vector3 scale, MaskFormType maskFormType)
    {
        _element = null;
        Enable(true);
        _transform.Position = at;
        _transform.LocalScale = scale;
        _darkness.HoleShape = ChangeMaskSprite(maskFormType);
        Cut();
    }

    public void SetToPosition(Area rectTransform, Vector3 scale, MaskFormType maskFormType)
    {
        SetToPosition(default(Vector3), scale, maskFormType);
        // Must come after the call above, which sets _element to null. That call also cut the hole
        // at the zero point, so it is cut again for the element.
        _element = rectTransform.Owner;
        Cut();
    }

    public void Enable(bool enable) => _transform.Active = enable;

    /// <summary>None darkens everything.</summary>
    public Picture? ChangeMaskSprite(MaskFormType maskFormType) =>
        _maskFormData.MaskFormTemplates.Find(template => template.MaskFormType == maskFormType)?.Sprite;

    protected override void OnConfigure() => _transform ??= Owner;

    protected override void OnLateFrame() => Cut();

    /// <summary>
    /// The hole is stored in the image and would stay there once Cut no longer runs.
    /// </summary>
    protected override void OnDisabled() => _darkness.Hole = default;

    private void Cut()
    {
        if (_darkness.HoleShape is null)
        {
            _darkness.Hole = default;
            return;
        }

        // A living element goes before the mask's own place.
        Vector2 place = _darkness.Owner.FromPicture(_element.Alive()?.PlaceInPicture() ?? _transform.Place);
        Vector3 scale = _transform.LocalScale;
        // A scale of (2, 1.5) gives a hole of 80 by 60.
        _darkness.Hole = Rect.Around(_darkness.Area.Canvas!.Owner.ToLocal(place), new Vector2(scale.X, scale.Y) * Size);
    }
}
