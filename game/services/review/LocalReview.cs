using System.Collections;

namespace Leaflock.Game;

/// <summary>Stands for the phone's own question about the game: a star and one button.</summary>
internal static class LocalReview
{
    public static object? Call(string method, params object[] args)
    {
        if (method == "launch" && args is [IAppReviewListener listener])
            CoroutineHandler.Start(IeAsk(listener));
        return null;
    }

    private static IEnumerator IeAsk(IAppReviewListener listener)
    {
        bool isAnswered = false;
        WarningPanel box = WarningPanel.Show(layer_above_fade: true).SetImage(Pictures.Get("ui/star-lit")).OnAccept(() => isAnswered = true);

        // Somebody else may close the box as well, and nobody may wait for it for ever.
        while (!isAnswered && !box.IsDestroyed)
            yield return null;

        // A phone answers on a thread of its own, too.
        Task.Run(listener.onComplete);
    }
}
