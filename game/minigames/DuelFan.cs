namespace Leaflock.Game;

/// <summary>Somebody of the family who watches a duel and cheers for a moment at each point.</summary>
public sealed class DuelFan : Component
{
    private const int Body = 0, Joy = 1;
    private const float CheerTime = 1;

    internal string _joy = "joy-clap";

    /// <summary>Whose points are cheered; both players' when it isn't said.</summary>
    internal bool? _isForFirst;

    private IMiniGamePlayer[] _players = [];
    private Figure _figure = null!;
    private Tween? _cheering;
    private int _seenPoints;

    private int Points
    {
        get
        {
            int points = 0;
            foreach (IMiniGamePlayer player in _players)
                points += player.GetCurrentScore();
            return points;
        }
    }

    protected override void OnInitialized()
    {
        if (Owner.GetAbove<MiniGameBase>() is { } game)
            _players = [game._player1State.Get<IMiniGamePlayer>()!, game._player2State.Get<IMiniGamePlayer>()!];
        _figure = Owner.GetBelow<Figure>()!;
    }

    protected override void OnFirstFrame()
    {
        _seenPoints = Points;
        foreach (IMiniGamePlayer player in _players)
            player.OnScoreChange += HandleScore;

        // A row that breathes in step looks like a machine.
        _figure.Rig!.Seek(Body, Owner.Index * 0.7f);
    }

    protected override void OnDestroyed()
    {
        foreach (IMiniGamePlayer player in _players)
            player.OnScoreChange -= HandleScore;
    }

    private void HandleScore(IMiniGamePlayer player)
    {
        // Some games also tell of a try that brought nothing.
        bool isPoint = Points > _seenPoints;
        _seenPoints = Points;
        if (!isPoint || _isForFirst is { } isForFirst && isForFirst != player.IsFirstPlayer())
            return;

        _cheering.KillIfValid();
        _figure.Rig!.Play(Joy, _joy, loop: true);
        _cheering = Owner.After(CheerTime, Calm);
    }

    private void Calm() => _figure.Rig!.Clear(Joy);
}
