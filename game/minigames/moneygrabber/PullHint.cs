using System.Collections;

namespace Leaflock.Game.MoneyGrabber;

/// <summary>Until a player's basket has got its first money, a hand shows how it comes there.</summary>
public sealed class PullHint : Component
{
    private const float Patience = 3;

    internal MoneyGrabberPlayer _player = null!;
    internal MoneyGrabberSpawner _spawner = null!;
    private readonly FingerDragNDrop _hand = new() { _abortOnClick = true, _dragTime = 1.2f };

    protected override void OnInitialized() => Owner.Add(_hand);

    protected override void OnFirstFrame() => Run(IeShow());

    private IEnumerator IeShow()
    {
        while (true)
        {
            yield return MonoExtensions.GetWait(Patience);
            if (_player.GetCurrentScore() > 0)
                yield break;

            // Each time the way from another piece: the last one may be gone.
            if (Stage.Current.Input.Touches.Count == 0 && _spawner.GetMoneyOnField() is { } money)
                _hand.Play([money.Owner], _player.Owner, loopsCount: 1);
        }
    }
}
