/*
 * Lets a tester overwrite one switch: the typed text goes to GameRemoteConfig.SetValue when the
 * field loses focus or the row is disabled, and only when it parses as an int.
 */
namespace Leaflock.Game;

/// <summary>One row of the list.</summary>
public sealed class ABTestItemDebug : Component
{
    internal Label _textName = null!;
    internal InputField _inputField = null!;
    private bool _isTyped;

    public void Init(string key, string value)
    {
        _textName.Text = key;
        _inputField.Text = value;
    }

    public void EndEdit()
    {
        if (int.TryParse(_inputField.Text, out _))
            GameRemoteConfig.SetValue(_textName.Text, _inputField.Text);
    }

    protected override void OnFrame()
    {
        // Equal means no change of focus since the last frame; past here the focus has just
        // flipped.
        if (_isTyped == _inputField.IsFocused)
            return;

        _isTyped = !_isTyped;
        if (!_isTyped)
            EndEdit();
    }

    /// <summary>The list may be closed right after the last letter.</summary>
    protected override void OnDisabled()
    {
        if (_isTyped)
            EndEdit();
        _isTyped = false;
    }
}
