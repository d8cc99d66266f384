/*
 * Switches a button's image between two pictures, one of them remembered at configuration.
 */
namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Gives a button its other colour.</summary>
public sealed class ChangerImageButton : Component
{
    internal Image imageButton = null!;
    internal Picture? spriteDefault;
    internal Picture? spritePurple;

    protected override void OnConfigure()
    {
        imageButton ??= Owner.Get<Image>()!;
        // Taken before any switch, so that SetImageDefault can find the way back; a picture set
        // beforehand is kept.
        spriteDefault ??= imageButton.Picture;
    }

    public void SetImageDefault() => imageButton.Picture = spriteDefault;

    public void SetImagePurple() => imageButton.Picture = spritePurple;
}
