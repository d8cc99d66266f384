/*
 * Keeps the last progress and passes it to the image, the listeners and the stars, in that order.
 * Without _useTimeLagFix, SetValue shows a changed value at once. With it, values are only
 * gathered, and the loop started on the first frame shows the result at each step.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A bar that shows how far something is.</summary>
public class UIProgressbar : UIPanelBase
{
    internal Image _mainImage = null!;
    internal UIStarsAnimation? _starsAnimator;

    /// <summary>For a value that many write in one frame: shows only the one that went furthest, in steady steps.</summary>
    internal bool _useTimeLagFix;
    internal bool _useBigger = true;
    internal float _timeFix = 0.05f;
    private float _lastProgress = 0.01f;
    private bool _saveFixed;

    public event Action<float>? OnValueChanged;

    public void SetValue(float val)
    {
        if (_useTimeLagFix)
        {
            SetFixedProgress(val);
            return;
        }

        if (val == _lastProgress)
            return;

        _lastProgress = val;
        ShowProgress();
    }

    public void SetFixedProgress(float progress)
    {
        bool isFurther = _useBigger ? progress > _lastProgress : progress < _lastProgress;
        // The first value of a step is taken even if it falls back; later ones must go further.
        // With _useBigger, 0.3, 0.5 and 0.4 leave 0.5.
        if (!_saveFixed || isFurther)
            _lastProgress = progress;
        _saveFixed = true;
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        // _lastProgress starts at 0.01, so this 0 counts as a change and gets drawn.
        SetValue(0);
    }

    protected override void OnFirstFrame()
    {
        if (_useTimeLagFix)
            Run(IeFixTimeLag());
    }

    private IEnumerator IeFixTimeLag()
    {
        while (true)
        {
            yield return MonoExtensions.GetWait(_timeFix);
            _saveFixed = false;
            ShowProgress();
        }
    }

    private void ShowProgress()
    {
        _mainImage.FillAmount = _lastProgress;
        OnValueChanged?.Invoke(_lastProgress);
        _starsAnimator.Alive()?.SetProgress(_lastProgress);
    }
}
