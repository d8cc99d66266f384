namespace Leaflock.Game;

/// <summary>How clever the computer plays: a knob on a bar, and a face that shows it.</summary>
public sealed class UIAdjustDifficultyScrollbar : Component
{
    internal Slider _scrollbar = null!;

    /// <summary>Filled up to the value.</summary>
    internal Image _image = null!;

    internal UISpriteSwitcher _uISpriteSwitcher = null!;

    /// <summary>From 0 to 1.</summary>
    public float selectedDifficulty { get; private set; }

    protected override void OnConfigure() => _scrollbar ??= Owner.Get<Slider>()!;

    /// <summary>Each time it is shown it begins with the easiest, and the knob stands there.</summary>
    protected override void OnEnabled()
    {
        _scrollbar.Value = 0;
        Apply(0);
        _scrollbar.OnChanged += Apply;
    }

    protected override void OnDisabled() => _scrollbar.OnChanged -= Apply;

    private void Apply(float value)
    {
        selectedDifficulty = value;
        _image.FillAmount = value;
        _uISpriteSwitcher.SetValue(value);
    }
}
