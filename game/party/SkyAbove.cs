namespace Leaflock.Game;

/// <summary>Tall windows see more sky than was drawn. It has the colour of the garden that is shown.</summary>
public sealed class SkyAbove : Component
{
    internal List<(Sprite Garden, Color Sky)> _gardens = [];

    protected override void OnLateFrame()
    {
        foreach ((Sprite garden, Color sky) in _gardens)
            if (garden.Tint.A > 0)
                Camera.Main!.Background = sky;
    }
}
