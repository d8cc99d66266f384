namespace Leaflock.Game;

/// <summary>Holds a routine until the clip of a stream has ended. A paused one hasn't.</summary>
public sealed class WaitForEndAudio(AudioStream stream) : IWaitable
{
    public bool IsGoing
    {
        get
        {
            if (!stream)
                return false;

            stream.FollowTimeScale();
            return stream.Source.IsGoing;
        }
    }
}
