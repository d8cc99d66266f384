namespace Leaflock.Game;

/// <summary>A frog, a duck, a weathercock: it hops.</summary>
public sealed class ClickableWishAnimJump : ClickableHop
{
    public override void StartOnClick() => Action();

    public void Action()
    {
        Hop();
        Sound();
    }
}
