/*
 * Shows a value as fill and as whole percent, cut off rather than rounded: 0.999 reads 99%.
 */
namespace Leaflock.Game;

/// <summary>A bar with its percentage.</summary>
public sealed class SceneLoaderProgressBar : Component
{
    internal Image _imageBar = null!;
    internal Label _text = null!;

    public void SetValue(float val)
    {
        val = Math.Clamp(val, 0, 1);
        _imageBar.FillAmount = val;
        _text.Text = $"{(int)(val * 100)}%";
    }
}
