/*
 * Goes through the visuals in the order given and draws those on the camera's layers that its view
 * meets. Paint stores its arguments in fields for the other methods, so it must set them before
 * AimAt, Shows or WriteMasks run. AimAt sets both the list's projection and the rectangle for
 * culling. WriteMasks runs when a masked visual is the first one or belongs to another group than
 * the masks last written.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Puts what one camera shows into a draw list, back to front.</summary>
internal sealed class CameraPainter(List<Visual> visuals, List<SpriteMask> masks)
{
    private DrawList _list = null!;
    private Camera _camera = null!;
    private Rect _part;
    private Vector2 _screen;
    private Rect _view;
    private float _depth;

    // Whose masks are written; neighbours of one group share them.
    private SortPlace? _cutBy;
    /// <summary>
    /// Needed beside the group, as null is itself a valid value: that of visuals without a group.
    /// </summary>
    private bool _isCut;
    private bool _goesBeyond;

    /// <param name="part">Of the screen, 0 to 1.</param>
    /// <param name="goesBeyond">The rest of the screen shows what lies around.</param>
    public void Paint(DrawList list, Camera camera, Rect part, Vector2 screen, bool goesBeyond = false)
    {
        (_list, _camera, _part, _screen, _goesBeyond) = (list, camera, part, screen, goesBeyond);
        bool isWhole = goesBeyond || part == new Rect(0, 0, 1, 1);
        if (!isWhole)
            list.Clip(new Rect(part.Min * screen, part.Size * screen));
        if (camera.Background.A > 0)
            list.Wipe(camera.Background);

        AimAt(0);
        foreach (Visual visual in visuals)
            if (!visual.IsDestroyed && (visual.Owner.LayerBit & camera.Layers) != 0 && Shows(visual))
                Paint(visual);
        (_isCut, _cutBy, list.Sight) = (false, null, null);
        if (!isWhole)
            list.Unclip();
    }

    private bool Shows(Visual visual)
    {
        // Setting a view ends the open draw call, so this happens only when the depth differs from
        // the one last aimed at.
        if (_camera.Lens > 0 && visual.Sorting.Depth != _depth)
            AimAt(visual.Sorting.Depth);
        return _view.Height > 0 && _view.Overlaps(visual.Seen);
    }

    /// <summary>Through a lens, each depth has a view of its own.</summary>
    private void AimAt(float depth)
    {
        _depth = depth;
        float aspect = _screen.X * _part.Width / Math.Max(1, _screen.Y * _part.Height), height = _camera.HeightAt(depth);
        _view = Rect.Around(_camera.Owner.Place, new Vector2(height * aspect, height));
        if (height <= 0)
            return;

        // View to part, part to -1..1.
        Vector2 scale = 2 * _part.Size / _view.Size;
        // The view's middle lands on the part's: for the left half of the screen, with its centre
        // at 0.25, that is 2 * 0.25 - 1 = -0.5.
        Vector2 shift = 2 * _part.Center - Vector2.One - _view.Center * scale;
        _list.View(new Matrix3x2(scale.X, 0, 0, scale.Y, shift.X, shift.Y), _part.Height * _screen.Y / height);

        // Comes after the matrix, which must fit the part alone; the wider view keeps visuals
        // around the part from being skipped.
        if (_goesBeyond)
            _view = Camera.Whole(_view, _part);
        _list.Sight = _view;
    }

    private void Paint(Visual visual)
    {
        if (visual.Masking != MaskUse.None)
        {
            if (!_isCut || _cutBy != visual.Sorting.Group)
                WriteMasks(visual.Sorting.Group);
            _list.Mask(visual.Masking == MaskUse.Inside ? MaskStep.Inside : MaskStep.Outside);
        }

        try
        {
            visual.Draw(_list);
        }
        catch (Exception error)
        {
            Log.Caught(error, $"{visual.GetType().Name} of {visual.Owner.Name} can't be drawn", visual);
        }

        // Also reached after a failed draw, so that the next visual doesn't inherit the mask.
        _list.Mask(MaskStep.None);
    }

    private void WriteMasks(SortPlace? group)
    {
        (_isCut, _cutBy) = (true, group);
        _list.Mask(MaskStep.Clear);
        // Stays in force for the pictures below, until Paint sets the visual's own step.
        _list.Mask(MaskStep.Write);
        foreach (SpriteMask mask in masks)
            if (mask is { IsDestroyed: false, Picture: { } picture } && Reaches(mask.Group, group))
                _list.Picture(picture, mask.Owner.Flat, Color.White);
    }

    private static bool Reaches(SortingGroup? mask, SortPlace? group)
    {
        // A mask without a running group reaches every visual; otherwise its group must be the
        // visual's own or one further out.
        if (mask is not { IsRunning: true })
            return true;
        for (; group is not null; group = group.Group)
            if (group.Component == mask)
                return true;
        return false;
    }
}
