namespace Leaflock.Game;

/// <summary>Turns green when it is tapped and white when something else is.</summary>
public sealed class TestInputItem : Component, IClickAsButtonOnMe, IClickAsButtonNotOnMe
{
    private static readonly Color _green = new(0, 1, 0);

    public void ClickAsButtonOnMe(FingerData fingerData) => Paint(_green);

    public void ClickAsButtonNotOnMe(FingerData fingerData) => Paint(Color.White);

    private void Paint(Color color)
    {
        if (Owner.Get<Sprite>() is { } sprite)
            sprite.Tint = color;
    }
}
