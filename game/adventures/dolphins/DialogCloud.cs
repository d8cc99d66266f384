/*
 * Shows and hides a cloud on a puppet, with a picture that fades in after the cloud was reset and
 * fades out with it.
 */
using System.Numerics;

namespace Leaflock.Game.Dolphins;

/// <summary>A thought with a picture in it.</summary>
public sealed class DialogCloud : Component
{
    private const float FadeIn = 1, FadeOut = 0.5f;

    internal Puppet skeleton = null!;
    internal string idleAnimation = "idle", showAnimation = "show", hideAnimation = "hide";
    internal Sprite icon = null!;

    /// <summary>Still without a picture.</summary>
    public void Show()
    {
        skeleton.Play(0, showAnimation, fade: 0);
        skeleton.Queue(0, idleAnimation, loop: true);
        icon.Tint = Color.White.Fade(0);
    }

    public void Show(Picture? picture)
    {
        // Makes the picture transparent first, so that the fade to 1 starts from nothing.
        Show();
        icon.Picture = picture;
        icon.FadeTo(1, FadeIn);
    }

    public void Show(Vector2 place)
    {
        Owner.Place = place;
        Show();
    }

    public void Show(Vector2 place, Picture? picture)
    {
        Owner.Place = place;
        Show(picture);
    }

    public void Hide()
    {
        // Fading in takes 1 second, so hiding can fall into the middle of it; the old fade must
        // not work against the new one.
        icon.Owner.KillTweens();
        icon.FadeTo(0, FadeOut);
        skeleton.Play(0, hideAnimation);
    }
}
