/*
 * Swaps the sprite's picture while a finger holds the button and plays a click on touch; release
 * restores the picture remembered at initialization.
 */
namespace Leaflock.Game;

/// <summary>A button that hangs in the room sinks under the finger.</summary>
public sealed class SceneButtonFace : Component, IBeganOnMe, IEnded
{
    private const string SFX_PRESSED = "SFX_click_2";

    internal Sprite _face = null!;
    internal Picture? _pressed;
    private Picture? _rest;

    protected override void OnConfigure() => _face ??= Owner.GetBelow<Sprite>()!;

    protected override void OnInitialized() => _rest = _face.Picture;

    public void BeganOnMe(FingerData fingerData)
    {
        // Without a pressed picture the resting one stays, and only the sound answers.
        _face.Picture = _pressed ?? _rest;
        AudioController.PlaySound(SFX_PRESSED);
    }

    public void Ended(FingerData fingerData) => _face.Picture = _rest;
}
