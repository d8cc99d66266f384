namespace Leaflock.Game.Minigame2;

/// <summary>Has several figures and shows one of them.</summary>
public sealed class TrickGestureManager : BaseSubscriber
{
    internal TrickGesture[] trickGestures = [];
    internal float timeToHideGesture = 1;
    private TrickGesture? currentTrickGesture;

    public TrickGesture? Current => currentTrickGesture;

    /// <summary>The same one may come again.</summary>
    public void ActiveRandomGesture()
    {
        if (currentTrickGesture.IsAlive())
        {
            currentTrickGesture.OnComplete -= GestureComplete;
            currentTrickGesture.Hide();
        }

        currentTrickGesture = trickGestures[Dice.Range(0, trickGestures.Length)].Show();
        currentTrickGesture.OnComplete += GestureComplete;
    }

    private void GestureComplete()
    {
        TrickGesture finished = currentTrickGesture!;
        finished.OnComplete -= GestureComplete;
        Owner.After(timeToHideGesture, () =>
        {
            // Another one may have been asked for in the meantime.
            if (currentTrickGesture != finished)
                return;

            finished.Hide();
            currentTrickGesture = null;
        });
    }
}
