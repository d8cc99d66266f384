namespace Leaflock.Game;

/// <summary>While a scene has one, it shows the grids and marks that help to build it. Scenes of players have none.</summary>
public sealed class AuthorView : Component
{
    public static bool IsOn { get; private set; }

    protected override void OnEnabled() => IsOn = true;

    protected override void OnDisabled() => IsOn = false;
}
