namespace Leaflock.Game.ArrowWheel;

/// <summary>What the wheel's places are filled from. A kind that stands here twice comes twice as often.</summary>
public sealed class BonusSettingsCollectionSO
{
    public BonusSettings[] bonusCollection = [];

    public BonusSettings PickRandom() => bonusCollection.GetRandomElement();
}
