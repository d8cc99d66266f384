namespace Leaflock.Game;

/// <summary>Somebody of the family who watches a duel and cheers for a moment at each point.</summary>
public sealed class DuelFan : Component
{
    private const int Body = 0, Joy = 1;
    private const float CheerTime = 1;

    internal string _joy = "joy-clap";

    /// <summary>Whose points are cheered; both players' when it isn't said.</summary>
    internal bool? _isForFirst;

    private MiniGameBase _game = null!;
    private Figure _figure = null!;
    private Tween? _cheering;

    protected override void OnInitialized()
    {
        _game = Owner.GetAbove<MiniGameBase>()!;
        _figure = Owner.GetBelow<Figure>()!;
    }

    // They go together with whoever listens here.
    protected override void OnFirstFrame()
    {
        _game._player1State.Get<IMiniGamePlayer>()!.OnScoreChange += HandleScore;
        _game._player2State.Get<IMiniGamePlayer>()!.OnScoreChange += HandleScore;

        // A row that breathes in step looks like a machine.
        _figure.Rig!.Seek(Body, Owner.Index * 0.7f);
    }

    private void HandleScore(IMiniGamePlayer player)
    {
        if (player.GetCurrentScore() == 0 || _isForFirst is { } isForFirst && isForFirst != player.IsFirstPlayer())
            return;

        _cheering.KillIfValid();
        _figure.Rig!.Play(Joy, _joy, loop: true);
        _cheering = Owner.After(CheerTime, Calm);
    }

    private void Calm() => _figure.Rig!.Clear(Joy);
}
