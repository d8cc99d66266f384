namespace Leaflock.Game.Volleyball;

/// <summary>Lets the figure run when it is moved, look where it goes, and jump at the ball.</summary>
public sealed class CourtRunner : Component
{
    private const int Body = 0, Joy = 1;
    private const float SlowestRun = 0.5f, Quickness = 2, Fade = 0.1f;

    /// <summary>A finger rests between two of its moves; whoever stopped then would stumble.</summary>
    private const float Patience = 0.12f;

    internal string _run = "walk";
    internal string _stand = "idle";
    internal string _strike = "joy-jump";
    private VolleyballPlayer _player = null!;
    private Rig _rig = null!;
    private float _lastX;
    private float _lastY;
    private float _restTime = Patience;
    private bool _isRunning;

    protected override void OnInitialized()
    {
        _player = Owner.GetAbove<VolleyballPlayer>()!;
        _rig = Owner.Get<Figure>()!.Rig!;
        _player.OnPlayerMakeKick += HandleKick;
    }

    protected override void OnAnimate()
    {
        float seconds = Clock.Delta;
        if (seconds <= 0)
            return;

        float x = _player.Owner.Place.X, y = _player.Owner.Place.Y, right = (x - _lastX) / seconds, up = (y - _lastY) / seconds;
        (_lastX, _lastY) = (x, y);
        _restTime = Math.Abs(right) + Math.Abs(up) > SlowestRun ? 0 : _restTime + seconds;
        Run(_restTime < Patience);

        // Up and down the court, and standing, everybody looks to the net.
        if (Math.Abs(right) > Math.Abs(up))
            _rig.Mirrored = right < 0;
        else if (!_isRunning)
            _rig.Mirrored = x > 0;
    }

    private void Run(bool isRunning)
    {
        if (_isRunning == isRunning)
            return;

        _isRunning = isRunning;
        if (isRunning)
            _rig.Play(Body, _run, loop: true, Fade, Quickness);
        else
            _rig.Play(Body, _stand, loop: true);
    }

    private void HandleKick(RacketPlayer player)
    {
        // Without the way down into the knees: the arms are up when the ball leaves.
        _rig.Play(Joy, _strike, loop: false, Fade);
        _rig.Seek(Joy, _rig.Duration(_strike) * 0.3f);
    }
}
