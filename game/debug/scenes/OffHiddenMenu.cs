namespace Leaflock.Game;

/// <summary>Testers' buttons over all scenes leave the hidden menu alone, which needs the whole screen.</summary>
public sealed class OffHiddenMenu : Component
{
    internal Canvas _canvas = null!;

    protected override void OnConfigure() => _canvas ??= Owner.Get<Canvas>()!;

    protected override void OnEnabled()
    {
        Stage.Current.OnSceneChanged += Follow;
        Follow("", Stage.Current.Scene.Name);
    }

    protected override void OnDisabled() => Stage.Current.OnSceneChanged -= Follow;

    private void Follow(string last, string next) => _canvas.Enabled = next != HiddenInformation.SceneName;
}
