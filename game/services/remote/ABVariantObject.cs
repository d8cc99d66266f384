namespace Leaflock.Game;

/// <summary>An object that exists in one variant only.</summary>
public sealed class ABVariantObject : Component
{
    internal ConfigKey _key;
    internal int _value;

    protected override void OnInitialized()
    {
        if (GameRemoteConfig.GetValue(_key) != _value)
            Owner.Active = false;
    }
}
