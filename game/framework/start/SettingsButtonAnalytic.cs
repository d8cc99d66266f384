namespace Leaflock.Game;

/// <summary>Reports that a settings button was pressed during the first launch.</summary>
public sealed class SettingsButtonAnalytic : Component
{
    internal Button _button = null!;
    internal string _customText = "";

    protected override void OnEnabled() => _button.OnClick += HandleClick;

    protected override void OnDisabled() => _button.OnClick -= HandleClick;

    private void HandleClick() => FrameworkHooks.ReportFirstLaunch(_customText);
}
