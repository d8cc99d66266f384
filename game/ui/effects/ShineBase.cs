/*
 * Switches a stripe on and off at random intervals and hands its look to a subclass through Show.
 * IeShine sets the fade to Brightness and back to 0, OnAnimate moves the stripe on while the fade
 * is above 0, and SetFade clears the picture when it falls to 0. StartShine does nothing while
 * _isRunning is set; StopShine ends the routine and leaves the picture dark.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A bright stripe that crosses a picture for a while, rests, and comes again.</summary>
public abstract class ShineBase : Component
{
    private const float Brightness = 0.7f;

    // What the material's small numbers mean on a picture: passes a second, and a share of its width.
    private const float PassesAtFullSpeed = 3;
    private const float WidthOfThePicture = 8;

    internal bool _playOnStart;
    internal ShineMaterial _animMaterial = new();
    internal float _minTimeForDelay = 2;
    internal float _maxTimeForDelay = 4;
    internal float _minShineSpeed = 0.2f;
    internal float _maxShineSpeed = 0.4f;
    internal float _minShineWidth = 0.015f;
    internal float _maxShineWidth = 0.025f;
    /// <summary>
    /// Made in OnInitialized, so that changes of fade, speed and width leave _animMaterial as it
    /// was set.
    /// </summary>
    private ShineMaterial _animMaterialCopy = null!;
    private Routine? _shineAwaiter;
    private bool _isRunning;
    private float _place;

    public float GetRandomShineWidth() => Dice.Range(_minShineWidth, _maxShineWidth);

    public float GetRandomShineSpeed() => Dice.Range(_minShineSpeed, _maxShineSpeed);

    public float GetRandomDelayTime() => Dice.Range(_minTimeForDelay, _maxTimeForDelay);

    public virtual void StartShine()
    {
        if (!_isRunning)
            _shineAwaiter = Run(IeShine());
    }

    public void StopShine()
    {
        _isRunning = false;
        Stop(_shineAwaiter);
        SetFade(0);
    }

    protected abstract void Show(Shine shine);

    protected override void OnInitialized() => _animMaterialCopy = _animMaterial with { };

    protected override void OnFirstFrame()
    {
        Vary();
        // StartShine may have been called before the first frame; a shine already running must not
        // be darkened here.
        if (_playOnStart)
            StartShine();
        else if (!_isRunning)
            SetFade(0);
    }

    protected override void OnAnimate()
    {
        if (_animMaterialCopy.Fade <= 0)
            return;

        // At speed 0.3 a frame of 0.1 seconds adds 0.09; from 0.95 that makes 1.04, and the
        // remainder 0.04 begins the next pass.
        _place = (_place + _animMaterialCopy.Speed * PassesAtFullSpeed * Clock.Delta) % 1;
        Show(new Shine(_animMaterialCopy.Fade, _place, _animMaterialCopy.Width * WidthOfThePicture));
    }

    protected override void OnDestroyed() => StopShine();

    private IEnumerator IeShine()
    {
        _isRunning = true;
        // Drawn once for each start, so every pass until the next one has the same width and
        // speed.
        Vary();
        while (true)
        {
            _place = 0;
            SetFade(Brightness);
            yield return Wait.Seconds(GetRandomDelayTime());
            SetFade(0);
            yield return Wait.Seconds(GetRandomDelayTime());
        }
    }

    private void Vary() => (_animMaterialCopy.Width, _animMaterialCopy.Speed) = (GetRandomShineWidth(), GetRandomShineSpeed());

    private void SetFade(float fade)
    {
        _animMaterialCopy.Fade = fade;
        // OnAnimate sends nothing at a fade of 0, so the last stripe would stay on the picture if
        // it were not cleared here.
        if (fade <= 0)
            Show(default);
    }
}
