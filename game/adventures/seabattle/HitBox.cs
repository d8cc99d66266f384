namespace Leaflock.Game.SeaBattle;

/// <summary>Tells a flying fruit what it has struck, and shows the splash.</summary>
public sealed class HitBox : Component
{
    internal HitGroups hitGroup;
    internal Particles? hitEffect;

    /// <summary>They take the fruit's colour.</summary>
    internal Particles[] colorHolders = [];

    public enum HitGroups { water = 0, obstacle = 1, monster = 2, notHitable = 3 }

    public HitGroups GetHitGroup => hitGroup;

    public void Splash(Color colour)
    {
        foreach (Particles drops in colorHolders)
            drops.Tint = colour;
        hitEffect?.Play();
    }
}
