namespace Leaflock.Game;

/// <summary>For testers: all switches in a list, to be changed by hand.</summary>
public sealed class ABTestCanvas : Component
{
    internal ITemplate<ABTestItemDebug> _itemTemplate = null!;
    internal SceneObject _itemParent = null!;

    protected override void OnFirstFrame()
    {
        foreach (ConfigData entry in GameRemoteConfig.ConfigDataList)
            _itemTemplate.Spawn(_itemParent).Init(entry.Name, entry.Value);
    }
}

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
