namespace Leaflock.Game;

/// <summary>Asked once, while the loading bar of the first start runs.</summary>
public sealed partial class LocPersonsPreloader : Component
{
    public static void Preload() { }
}
