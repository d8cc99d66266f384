namespace Leaflock.Game;

/// <summary>A duel as the menu offers it and as the scene finds it.</summary>
public sealed class MiniGameSO
{
    public MiniGameType miniGameType;

    /// <summary>Its place in a list, for whoever reads it.</summary>
    public int index;

    /// <summary>The template of the game. Its top object carries a <see cref="MiniGameBase"/>.</summary>
    public string loadPath = "";

    /// <summary>Its button in the menu.</summary>
    public ITemplate<SceneObject>? buttonGO;

    public Picture? imageInPanel;

    /// <summary>Whether the advertising strip stays while it is played.</summary>
    public bool EnableBanner { get; init; }
}
