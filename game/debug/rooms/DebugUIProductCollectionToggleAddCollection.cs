namespace Leaflock.Game;

/// <summary>Whether the player keeps what a tester puts up.</summary>
public sealed class DebugUIProductCollectionToggleAddCollection : Component
{
    internal Toggle _toggle = null!;

    public Toggle Toggle => _toggle;

    protected override void OnConfigure() => _toggle ??= Owner.Get<Toggle>()!;
}
