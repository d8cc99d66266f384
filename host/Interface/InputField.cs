/*
 * Takes typed letters while it holds the stage's single Typing slot, which Focus claims and
 * Unfocus empties. Each frame the focused field first looks for a press elsewhere, then applies
 * letters, erasing, and Enter or Escape. Player edits go through Change, which filters them and
 * raises OnChanged, while Show rewrites the label after each change of text or focus.
 */
namespace Leaflock.Host;

/// <summary>A line that the player types, from a press on it until Enter or a press elsewhere.</summary>
public sealed class InputField : Control, IPointerClick
{
    private const float RepeatDelay = 0.45f;
    private const float RepeatEvery = 0.05f;
    private const char Mask = '•';
    private string _text = "";
    private float _untilRepeat;

    public Label? Label { get; set; }

    /// <summary>0 for any length.</summary>
    public int MaxLength { get; set; }

    public bool OnlyDigits { get; set; }

    /// <summary>Shows only how much was typed.</summary>
    public bool IsSecret { get; set; }

    public string Placeholder { get; set; } = "";

    /// <summary>
    /// Setting it from code skips the filter, the length limit and OnChanged; null becomes empty.
    /// </summary>
    public string Text
    {
        get => _text;
        set
        {
            _text = value ?? "";
            Show();
        }
    }

    /// <summary>
    /// Derived from the shared slot rather than stored, so two fields of a stage can't both be
    /// focused.
    /// </summary>
    public bool IsFocused => HasOwner && Owner.Stage?.Interfaces.Typing == this;

    public event Action<string>? OnChanged;
    public event Action<string>? OnSubmit;

    /// <summary>Letters go here from now on.</summary>
    public void Focus()
    {
        if (!CanBeUsed || IsFocused)
            return;

        Interfaces interfaces = Owner.Stage!.Interfaces;
        InputField? other = interfaces.Typing;
        interfaces.Typing = this;
        // Only after the slot has changed hands, or the former field would redraw itself with its
        // cursor.
        other?.Show();
        Show();
    }

    public void Unfocus()
    {
        if (!IsFocused)
            return;

        Owner.Stage!.Interfaces.Typing = null;
        Show();
    }

    public void OnPointerClick(Pointer pointer) => Focus();

    protected internal override void OnConfigure()
    {
        base.OnConfigure();
        Label ??= Owner.GetBelow<Label>();
        Show();
    }

    protected internal override void OnFrame()
    {
        if (!IsFocused)
            return;

        Input input = Owner.Stage!.Input;
        if (input.MouseDown && Owner.Stage!.Interfaces.At(input.MousePlace)?.Owner.IsBelow(Owner) != true)
        {
            Unfocus();
            return;
        }

        if (input.Typed.Length > 0)
            Change(_text + input.Typed);
        if (_text.Length > 0 && ErasesNow(input))
            Change(_text[..^1]);
        if (input.Pressed(Key.Enter))
        {
            // Before OnSubmit, so that a handler can focus this or another field without losing
            // that again.
            Unfocus();
            OnSubmit?.Invoke(_text);
        }
        else if (input.Pressed(Key.Escape))
        {
            Unfocus();
        }
    }

    protected internal override void OnDisabled()
    {
        Unfocus();
        base.OnDisabled();
    }

    private bool ErasesNow(Input input)
    {
        if (input.Pressed(Key.Back))
        {
            _untilRepeat = RepeatDelay;
            return true;
        }

        // The timer runs only while the key is held: the second letter goes after 0.45 s, further
        // ones every 0.05 s at most one per frame.
        if (!input.Held(Key.Back) || (_untilRepeat -= Clock.RealDelta) > 0)
            return false;
        _untilRepeat = RepeatEvery;
        return true;
    }

    private void Change(string text)
    {
        text = string.Concat(text.Where(c => OnlyDigits ? char.IsAsciiDigit(c) : !char.IsControl(c) && Font.Has(c)));
        if (MaxLength > 0 && text.Length > MaxLength)
            text = text[..MaxLength];
        // Rejected letters or a full field leave the text as it was, so OnChanged stays quiet.
        if (text == _text)
            return;

        Text = text;
        OnChanged?.Invoke(text);
    }

    private void Show()
    {
        if (!Label.IsAlive())
            return;

        // No marks in what is typed: a "<" would swallow letters.
        string shown = IsSecret ? new string(Mask, _text.Length) : _text;
        Label.Text = IsFocused ? shown + "|" : shown.Length > 0 ? shown : Placeholder;
        // Only the placeholder may contain marks.
        Label.ReadsMarks = !IsFocused && _text.Length == 0;
    }
}
