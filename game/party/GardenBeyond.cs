namespace Leaflock.Game;

/// <summary>High windows see more sky and lawn. Both have the colours of the garden that is shown.</summary>
public sealed class GardenBeyond : Component
{
    internal List<(Sprite Garden, Color Sky, Sprite Lawn)> _gardens = [];

    protected override void OnLateFrame()
    {
        foreach ((Sprite garden, Color sky, Sprite lawn) in _gardens)
        {
            lawn.Tint = garden.Tint;
            if (garden.Tint.A > 0)
                Camera.Main!.Background = sky;
        }
    }
}
