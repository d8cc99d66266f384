namespace Leaflock.Game;

/// <summary>
/// Says when it is time for a hint. Hints wait until the fingers rest, but small ones hardly do: who keeps trying in vain is
/// helped in the first quiet moment.
/// </summary>
public sealed class HintTimer : Component
{
    private const int Many = 5;
    private const float Moment = 1;

    /// <summary>For so many seconds trying is a game of its own.</summary>
    internal float _playtime;
    private int _tries;
    private double _since, _quietSince;

    private bool IsStuck => _tries >= Many && Clock.Now - _since >= _playtime && IsQuietFor(Moment);

    /// <summary>Something has come off, or something new begins.</summary>
    public void Restart() => (_tries, _since, _quietSince) = (0, Clock.Now, Clock.Now);

    /// <summary>Whether no finger has been there for so long, or somebody is stuck.</summary>
    public bool IsTime(float quiet) => IsQuietFor(quiet) || IsStuck;

    /// <summary>For what waits its seconds wherever the fingers are.</summary>
    public Wait Await(float seconds)
    {
        double end = Clock.Now + seconds;
        return Wait.Until(() => Clock.Now >= end || IsStuck);
    }

    protected override void OnEnabled() => Restart();

    protected override void OnFrame()
    {
        Input input = Stage.Current.Input;
        if (input.MouseDown)
            _tries++;
        if (input.Touches.Count > 0)
            _quietSince = Clock.Now;
    }

    private bool IsQuietFor(float seconds) => Clock.Now - _quietSince >= seconds;
}
