using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where everything that can be loaded is told to the game, and what runs when it starts.</summary>
public static class GameContent
{
    public const string FirstScene = "InitScene";

    /// <summary>Called before the first scene, in this order.</summary>
    public static IReadOnlyList<Action> BeforeFirstScene { get; } = [];

    /// <summary>Called right after the first scene's objects exist.</summary>
    public static IReadOnlyList<Action> AfterFirstScene { get; } = [];

    public static void Register()
    {
        SortingLayers.Names = [SortingLayers.Default];
        Resources.Add();
    }
}
