/*
 * Turns one value into the tints of three images: in each quarter of the way from 0 to 1 one of
 * them fades while the others hold.
 */
namespace Leaflock.Game;

/// <summary>Lets three pictures pass into one another while a value grows.</summary>
public sealed class UIAlphaSwitcher : Component
{
    private const float _threshold1 = 0.25f, _threshold2 = 0.5f, _threshold3 = 0.75f;
    /// <summary>
    /// 4 is 1 / 0.25, so a fade just fits its quarter: 0.3 gives the first picture 1 - 4 * 0.05 =
    /// 0.8.
    /// </summary>
    private const float Slope = 4;

    internal List<Image> _images = [];

    public void ValueChenge(float value)
    {
        (float first, float second, float third) = value switch
        {
            < _threshold1 => (1, Slope * value, 0),
            < _threshold2 => (1 - Slope * (value - _threshold1), 1, 0),
            < _threshold3 => (0, 1, Slope * (value - _threshold2)),
            _ => (0f, 1 - Slope * (value - _threshold3), 1f),
        };
        Show(0, first);
        Show(1, second);
        Show(2, third);
    }

    private void Show(int image, float alpha) => _images[image].Tint = Color.White.Fade(alpha);
}
