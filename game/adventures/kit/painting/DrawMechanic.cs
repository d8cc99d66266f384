/*
 * Turns the movement of a held pointer into strokes on a blank picture that is made in the first
 * frame and handed to the sprite. While painting is switched on, each frame takes the pointer's
 * place in this object's own coordinates and joins it to the place of the frame before with a row
 * of dabs. The public drawing methods write into that picture, so they can be called only after
 * the first frame has made it.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A finger paints on an empty sheet, one round dab beside the other.</summary>
public sealed class DrawMechanic : Component
{
    /// <summary>
    /// Measured in this object's units, before the change to pixels.
    /// </summary>
    private const float DabDistance = 0.05f;

    internal bool _isActive;
    internal Camera? _camera;
    internal Sprite _drawSpriteRenderer = null!;
    internal Color _drawColor = Color.White;
    internal (int X, int Y) _textureSize = (512, 512);
    internal int _brushRadius = 5;
    private PixelPicture _drawTexture = null!;
    private uint _paint;
    private Vector2 _lastPos;
    private bool _isPainting;
    private float _pixelUnitX, _pixelUnitY;

    public bool IsActive { get => _isActive; set => _isActive = value; }

    public Sprite DrawSpriteRenderer => _drawSpriteRenderer;

    /// <summary>Each frame in which a finger is down on it.</summary>
    public event Action<Vector2>? OnPainted;

    /// <summary>
    /// Packs the colour once, so that a dab only copies a ready number. Dabs already on the sheet
    /// keep their colour.
    /// </summary>
    public void SetColor(Color color) => (_drawColor, _paint) = (color, PaintedPixels.Pack(color));

    public void SetBrushRadius(int radius) => _brushRadius = radius;

    /// <summary>Places as seen from this object.</summary>
    public void DrawFromPointToPoint(Vector2 from, Vector2 to)
    {
        // Dabs fall at t = 0, step, 2 * step and so on below 1: a way of 0.2 gives a step of 0.25
        // and four dabs. OnFrame starts its next call at the end point, which is left out here. A
        // way of zero gives one dab.
        float distance = Vector2.Distance(from, to), step = distance > 0 ? DabDistance / distance : 1;
        Vector2 middle = new(_drawTexture.Width / 2f, _drawTexture.Height / 2f), scale = new(_pixelUnitX, _pixelUnitY);
        for (float t = 0; t < 1; t += step)
        {
            Vector2 pixel = Vector2.Lerp(from, to, t) * scale + middle;
            Draw(((int)MathF.Round(pixel.X), (int)MathF.Round(pixel.Y)));
        }

        // The rectangle spans both ends, widened by the brush radius and a small margin. Its top
        // row is counted from above while low counts from below, hence the subtraction from the
        // height.
        Vector2 low = Vector2.Min(from, to) * scale + middle - new Vector2(_brushRadius + 1), size = Vector2.Abs(to - from) * scale + new Vector2(2 * _brushRadius + 3);
        _drawTexture.Apply((int)low.X, (int)(_drawTexture.Height - low.Y - size.Y), (int)size.X + 1, (int)size.Y + 2);
    }

    /// <summary>One dab. Pixels count from the lower left.</summary>
    public void Draw((int X, int Y) pos)
    {
        int width = _drawTexture.Width, height = _drawTexture.Height, r = _brushRadius;
        // A dab whose middle is off the sheet paints nothing; one near the edge is cut by the loop
        // limits.
        if (pos.X < 0 || pos.Y < 0 || pos.X > width || pos.Y > height)
            return;

        uint[] pixels = _drawTexture.Pixels;
        // Rows are stored from the top down: on a sheet 512 high, j = 0 lands in row 511.
        for (int j = Math.Max(pos.Y - r, 0); j < Math.Min(pos.Y + r, height); j++)
            for (int i = Math.Max(pos.X - r, 0); i < Math.Min(pos.X + r, width); i++)
                if ((i - pos.X) * (i - pos.X) + (j - pos.Y) * (j - pos.Y) <= r * r)
                    pixels[i + (height - 1 - j) * width] = _paint;
    }

    protected override void OnFirstFrame()
    {
        _drawTexture = new PixelPicture(_textureSize.X, _textureSize.Y);
        _drawSpriteRenderer.Picture = _drawTexture;
        SetColor(_drawColor);
        Vector2 size = _drawTexture.Bounds.Size;
        Vector3 scale = _drawSpriteRenderer.Owner.LocalScale;
        (_pixelUnitX, _pixelUnitY) = (_drawTexture.Width / size.X * scale.X, _drawTexture.Height / size.Y * scale.Y);
    }

    protected override void OnFrame()
    {
        Input input = Stage.Current.Input;
        // Letting go or switching off ends the stroke, so the next press isn't joined to the old
        // place by a line.
        _isPainting &= _isActive && input.MouseHeld;
        if (!_isActive || !input.MouseHeld || (_camera.Alive() ?? Camera.Main) is not { } camera)
            return;

        Vector2 place = Owner.ToLocal(camera.ToWorld(input.MousePlace));
        if (!_isPainting)
            (_lastPos, _isPainting) = (place, true);
        DrawFromPointToPoint(_lastPos, place);
        _lastPos = place;
        if (_drawSpriteRenderer.LocalBounds.Contains(place))
            OnPainted?.Invoke(place);
    }
}
