/*
 * Starts an endless beat at the first star tap and ignores the later ones, since _sequence stays
 * set.
 */
namespace Leaflock.Game.RateMe;

/// <summary>Once there is a star, the button beats twice every few seconds.</summary>
public sealed class RateMeButton : Component
{
    private const float BeatStep = 0.2f;
    private const float Rest = 3;

    private Sequence? _sequence;

    protected override void OnEnabled() => StarScript.OnStarClicked += Begin;

    protected override void OnDisabled() => StarScript.OnStarClicked -= Begin;

    private void Begin(bool positive, float xOffset)
    {
        if (_sequence is not null)
            return;

        _sequence = new Sequence(Owner);
        // Four steps of 0.2 seconds make the two beats, and with the rest a round takes 3.8
        // seconds.
        foreach (float scale in (float[])[1.2f, 1, 1.1f, 1])
            _sequence.Then(Owner.ScaleTo(scale, BeatStep));
        _sequence.Wait(Rest).Loops(-1);
    }
}
