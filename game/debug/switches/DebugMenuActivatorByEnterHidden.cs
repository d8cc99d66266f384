namespace Leaflock.Game;

/// <summary>Whoever has got into the hidden menu is a tester: the debug mode comes on.</summary>
public sealed class DebugMenuActivatorByEnterHidden : Component
{
    protected override void OnFrame()
    {
        if (HiddenInformation.isOpened && !Buffer.DebugEnabled)
            Buffer.EnableDebug();
    }
}
