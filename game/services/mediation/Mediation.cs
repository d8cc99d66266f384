namespace Leaflock.Game;

/// <summary>Who brings the advertisements. On a desktop the game plays that itself.</summary>
public static class Mediation
{
    private static IMediation? _current;

    public static IMediation Current { get => _current ??= new LocalMediation(); set => _current = value; }
}
