namespace Leaflock.Game;

/// <summary>Makes a tester rich at once, without the counter's jingle.</summary>
public sealed class UIButtonDebugAddCoins : UIButtonDebug
{
    internal int _amount = 1000;

    public override void ButtonPressed()
    {
        CoinsDataStore.AddCoins(_amount);
        CoinsSystem.Instance.Alive()?.RefreshText();
    }
}
