namespace Leaflock.Game;

/// <summary>One row of the list.</summary>
public sealed class ABTestItemDebug : Component
{
    internal Label _textName = null!;
    internal InputField _inputField = null!;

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

    protected override void OnEnabled() => _inputField.OnSubmit += HandleSubmit;

    protected override void OnDisabled() => _inputField.OnSubmit -= HandleSubmit;

    private void HandleSubmit(string _) => EndEdit();
}
