/*
 * Keeps a looped sound alive while GoOn is called again and again: each call moves the end to 0.15
 * seconds from now, and the first frame past it stops the sound.
 */
namespace Leaflock.Game.Yard;

/// <summary>A sound that goes on as long as something is being moved.</summary>
public sealed class MovingSound : Component
{
    private const float GoesOn = 0.15f;

    internal SoundClip _clip = null!;
    private PlayingSound? _playing;
    private double _end;

    public void GoOn()
    {
        _end = Clock.Now + GoesOn;
        // While the loop plays, further calls only move the end and start no second one.
        _playing ??= AudioController.PlaySound(_clip, StreamGroup.FX, 1, loop: true);
    }

    protected override void OnFrame()
    {
        if (_playing is not null && Clock.Now > _end)
            Silence();
    }

    protected override void OnDisabled() => Silence();

    private void Silence()
    {
        _playing?.Stop();
        _playing = null;
    }
}
