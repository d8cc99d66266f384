namespace Leaflock.Game;

/// <summary>Leads from the garden party back to where the player came from.</summary>
public sealed class UIButtonGoToLastGameScene : UIButtonBase
{
    /// <summary>Whether the advertising strip goes with it.</summary>
    internal bool isHideBunner;

    public override void ButtonPressed() => AdditiveLoader.Instance!.LoadScene((int)Buffer.LastGameScene);

    protected override void OnDisabled()
    {
        if (isHideBunner)
            BannerAdHandler.HideBanner();
    }
}
