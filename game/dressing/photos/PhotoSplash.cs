namespace Leaflock.Game.PhotoMakerCamera;

/// <summary>The flash of the camera, with its click.</summary>
public sealed class PhotoSplash : Component
{
    private const float Rising = 0.25f;

    internal Sprite _spriteRenderer = null!;

    public void Splash()
    {
        new Sequence(Owner).Then(_spriteRenderer.FadeTo(1, Rising)).Then(_spriteRenderer.FadeTo(0, Rising));
        AudioController.PlaySound("sfx_camera");
    }
}
