namespace Leaflock.Game;

/// <summary>Where the hidden menu shows what another part of the game adds to it.</summary>
public enum HiddenMenuExtension { BuildInfo, Utility, GUILine, GUIBlock, OnClosed }

/// <summary>Marks a static method that adds something to the hidden menu.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HiddenMenuExtensionAttribute(HiddenMenuExtension type, int priority = 0) : Attribute
{
    public HiddenMenuExtension type { get; } = type;

    /// <summary>The highest comes first.</summary>
    public int priority { get; } = priority;
}
