namespace Leaflock.Game;

/// <summary>Hears from the review plugin, on any thread.</summary>
public interface IAppReviewListener
{
    /// <summary>It is over; nobody tells whether the player said anything.</summary>
    void onComplete();

    void onFailed();
}
