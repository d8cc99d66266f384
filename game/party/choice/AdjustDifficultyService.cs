/*
 * Shows and hides three images: two lines and a main background. Showing works at once and hiding
 * takes a short fade, after which the owners are switched off. The Enable methods only switch an
 * owner on or off and leave the tint alone.
 */
namespace Leaflock.Game;

/// <summary>The tent behind the choice of an opponent.</summary>
public class AdjustDifficultyService : Component
{
    private const float FadeTweenDuration = 0.15f;

    internal Image _imageTopLine = null!;
    internal Image _imageBottomLine = null!;
    internal Image _imageMainBG = null!;
    internal Color _colorTopLine = Color.White;
    internal Color _colorBottomLine = Color.White;
    internal Color _colorMainBG = Color.White;

    public UIChoiceOfOpponentPanel uIChoiceOfOpponentPanel { get; init; } = null!;

    public void ShowAllImages()
    {
        Show(_imageTopLine, _colorTopLine);
        Show(_imageBottomLine, _colorBottomLine);
        Show(_imageMainBG, _colorMainBG);
    }

    public void HideAllImages()
    {
        // Each callback holds the image of its own round, so every fade switches off its own
        // owner, and only when it has finished.
        foreach (Image image in (ReadOnlySpan<Image>)[_imageTopLine, _imageBottomLine, _imageMainBG])
            image.FadeTo(0, FadeTweenDuration).OnComplete(() => image.Owner.Active = false);
    }

    public void EnableTopLine(bool enable) => _imageTopLine.Owner.Active = enable;

    public void EnableBotLine(bool enable) => _imageBottomLine.Owner.Active = enable;

    public void EnableBackground(bool enable) => _imageMainBG.Owner.Active = enable;

    private static void Show(Image image, Color color)
    {
        // It may still be on its way out.
        image.Owner.KillTweens();
        image.Owner.Active = true;
        // Sets the whole colour, alpha included, because a fade may have left the image partly or
        // wholly transparent.
        image.Tint = color;
    }
}
