namespace Leaflock.Game;

/// <summary>The water splashes under the finger.</summary>
public sealed class ClickableWishSplash : ClickableWish
{
    internal Particles _splash = null!;

    public override void StartOnClick()
    {
        _splash.Play();
        Sound();
    }
}
