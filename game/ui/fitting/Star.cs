namespace Leaflock.Game;

/// <summary>A star that is lit or dark.</summary>
public sealed class Star : Component
{
    internal SceneObject? _onImage;

    public void SetActive(bool active)
    {
        if (_onImage.IsAlive())
            _onImage.Active = active;
    }
}
