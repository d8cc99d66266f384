namespace Leaflock.Game;

/// <summary>Shows one of several pictures, depending on a value.</summary>
public sealed class UISpriteSwitcher : Component
{
    internal Image _targetImage = null!;

    /// <summary>Each holds up to its value, the first that does is shown.</summary>
    internal List<(Picture Sprite, float Value)> sprites = [];

    public void SetValue(float v)
    {
        int found = sprites.FindIndex(entry => entry.Value >= v);
        _targetImage.Picture = sprites[Math.Max(found, 0)].Sprite;
    }

    protected override void OnConfigure() => _targetImage ??= Owner.Get<Image>()!;
}
