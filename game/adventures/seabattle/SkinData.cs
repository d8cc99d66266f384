namespace Leaflock.Game.SeaBattle;

/// <summary>A kind of fruit: how it looks in the air and when it bursts, and the colour of its juice.</summary>
public sealed class SkinData
{
    internal string calmSkin = "", explsionSkin = "";
    internal Color splashColor;

    public string GetCalmSkin => calmSkin;
    public string GetExplosionSkin => explsionSkin;
    public Color GetSplashColor => splashColor;
}
