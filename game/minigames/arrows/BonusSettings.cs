namespace Leaflock.Game.ArrowWheel;

/// <summary>One kind of bonus and its look.</summary>
public sealed class BonusSettings
{
    public ArrowCircleBonusType type;
    public Picture? sprite;
    public float localScale = 1;
}
