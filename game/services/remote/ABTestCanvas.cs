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
