/*
 * Uncovers a picture in two layers: the lower sprite shows the pixels rubbed free so far, and a
 * child sprite above it holds the whole picture, at first transparent. Each frame in which the
 * pointer is held stamps the brush along the way since the last frame. When the share of revealed
 * pixels reaches the needed progress, rubbing stops counting and a routine fades the upper layer
 * in. Clean takes all of this back.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A hidden picture that a finger rubs free. When most of it is to be seen, the rest comes by itself.</summary>
public sealed class DrawingSprite : Component
{
    private const int BrushSize = 88;

    internal Picture? _brushSprite;
    internal bool _isActive;
    internal float _neededProgress = 0.9f;

    /// <summary>Goes with the finger: the brush is where it is.</summary>
    internal SceneObject _drawingSprite = null!;
    internal Sprite _spriteRenderer = null!;
    private Picture _picture = null!;
    private PixelPicture _brush = null!;
    private RevealedPixels _pixels = null!;
    private Sprite _whole = null!;
    /// <summary>
    /// In pixels of the picture; null between strokes.
    /// </summary>
    private Vector2? _last;
    /// <summary>
    /// The finish overwrites the alpha, so the value from before it is kept for Clean.
    /// </summary>
    private float _minAlpha, _minAlphaBefore;
    private bool _isFinished;
    private Routine? _fade;

    /// <summary>Each frame in which the player rubs.</summary>
    public event Action? OnDrawing;

    /// <summary>The whole picture is there.</summary>
    public event Action? OnDrawed;

    /// <summary>How much of the picture shows where nobody has rubbed.</summary>
    public float MinAlpha
    {
        get => _minAlpha;
        set
        {
            // Once finished, the fade alone drives the alpha.
            if (!_isFinished)
                Show(value);
        }
    }

    /// <summary>0 to 1.</summary>
    public float Progress => _pixels.Share;

    public void SetActive(bool active) => _isActive = active;

    /// <summary>A finished one stays finished until it is cleaned.</summary>
    public void SetSprite(Picture sprite)
    {
        _picture = sprite;
        // The rubbed layer works on a pixel copy, while the upper layer, which must already exist,
        // gets the picture itself.
        _pixels = new RevealedPixels(Stage.Current.World.CopyOf(sprite));
        _pixels.Clear();
        (_spriteRenderer.Picture, _whole.Picture) = (_pixels.Shown, sprite);
    }

    public void SetBrushSprite(Picture? sprite) => _brush = sprite is null ? RoundBrush() : Stage.Current.World.CopyOf(sprite);

    /// <summary>Hides it again, to be rubbed anew.</summary>
    public void Clean()
    {
        // The fade has to stop first, or it would go on raising the alpha and still report the
        // picture as done.
        Stop(_fade);
        if (_isFinished)
            Show(_minAlphaBefore);
        (_isFinished, _last) = (false, null);
        _pixels.Clear();
    }

    protected override void OnConfigure() => _spriteRenderer ??= Owner.Get<Sprite>()!;

    protected override void OnInitialized()
    {
        // Ends only because Destroy takes the child out of the list.
        while (Owner.Children.Count > 0)
            Owner.Children[0].Destroy();
        _whole = new Sprite { SortingLayer = _spriteRenderer.SortingLayer, Order = _spriteRenderer.Order + 1, Tint = Color.White.Fade(0) };
        Owner.Children.Add(new SceneObject("Whole picture") { Components = { _whole } });
        SetBrushSprite(_brushSprite);
        SetSprite(_spriteRenderer.Picture!);
        Clean();
    }

    protected override void OnFrame()
    {
        if (_isFinished)
            return;
        if (!_isActive || !Stage.Current.Input.MouseHeld)
        {
            // The next press then starts at its own place instead of drawing a line from the old
            // one.
            _last = null;
            return;
        }

        Rub(Owner.ToLocal(_drawingSprite.Place));
        OnDrawing?.Invoke();
        if (_pixels.Share < _neededProgress)
            return;

        (_isFinished, _minAlphaBefore) = (true, _minAlpha);
        _fade = Run(IeFinish());
    }

    /// <summary>A quick hand leaves no gaps.</summary>
    private void Rub(Vector2 place)
    {
        Vector2 pixel = (place - _picture.Bounds.Min) * 100, from = _last ?? pixel;
        // Stamps lie a quarter of the brush apart, but at least 4 pixels: a brush 88 wide gives
        // 22, so a way of 50 is stamped at 0, 22 and 44.
        float way = Vector2.Distance(from, pixel), step = Math.Max(4, _brush.Width / 4f);
        for (float at = 0; at < way; at += step)
            _pixels.Stamp(_brush, Vector2.Lerp(from, pixel, at / way));
        // The end gets its own stamp, which is also the only one when the brush hasn't moved and
        // the loop doesn't run.
        _pixels.Stamp(_brush, pixel);
        _last = pixel;
    }

    private IEnumerator IeFinish()
    {
        // The fade starts from nothing, even if MinAlpha was higher.
        Show(0);
        while (_minAlpha < 1)
        {
            yield return null;
            Show(_minAlpha + Clock.Delta);
        }

        OnDrawed?.Invoke();
    }

    private void Show(float alpha)
    {
        // The sum in the fade may pass 1 a little; only the tint is clamped.
        _minAlpha = alpha;
        _whole.Tint = Color.White.Fade(Math.Clamp(alpha, 0, 1));
    }

    private static PixelPicture RoundBrush()
    {
        PixelPicture brush = new(BrushSize, BrushSize);
        for (int i = 0; i < brush.Pixels.Length; i++)
        {
            float distance = Vector2.Distance(new Vector2(i % BrushSize + 0.5f, i / BrushSize + 0.5f), new Vector2(BrushSize / 2f));
            // Full up to 4 pixels from the rim, then fading out: with a radius of 44, a distance
            // of 40 gives 1, 42 gives 0.5 and 44 gives 0.
            brush.Pixels[i] = PaintedPixels.Pack(Color.White.Fade(Math.Clamp((BrushSize / 2f - distance) / 4, 0, 1)));
        }

        return brush;
    }
}
