namespace Leaflock.Game;

/// <summary>Takes coins away, down to none.</summary>
public sealed class UIButtonDebugRemoveCoins : UIButtonDebug
{
    internal int _amount = 10;

    public override void ButtonPressed()
    {
        CoinsDataStore.RemoveCoins(_amount);
        CoinsSystem.Instance.Alive()?.RefreshText();
    }
}
