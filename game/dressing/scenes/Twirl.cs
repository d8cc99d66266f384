/*
 * Flips a figure through side, back and mirrored side views, 0.075 seconds each, then gives it
 * back the view it had. Play notes that view in _rest and starts the routine; End, which also runs
 * on disabling, cuts a turn short and restores the same view.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Somebody turns round once, to be seen from all sides.</summary>
public sealed class Twirl : Component
{
    private const float Step = 0.075f;

    private static readonly (RigView View, bool Mirrored)[] _sides = [(RigView.Side, false), (RigView.Back, false), (RigView.Side, true)];

    internal FigurePuppet _figure = null!;
    private RigView _rest;
    private Routine? _turning;

    public void Play()
    {
        // A second Play in mid-turn keeps the first _rest. Reading the view then could take the
        // side or back for the one to return to.
        if (_turning?.IsGoing != true)
            _rest = _figure.Rig.View;
        End();
        _turning = Run(IeTurn());
    }

    /// <summary>Looks again where he looked before.</summary>
    public void End()
    {
        if (_turning?.IsGoing != true)
            return;

        Stop(_turning);
        (_figure.Rig.View, _figure.Rig.Mirrored) = (_rest, false);
    }

    protected override void OnConfigure() => _figure ??= Owner.GetBelow<FigurePuppet>(alsoInactive: true)!;

    protected override void OnDisabled() => End();

    private IEnumerator IeTurn()
    {
        foreach ((RigView view, bool mirrored) in _sides)
        {
            (_figure.Rig.View, _figure.Rig.Mirrored) = (view, mirrored);
            yield return Wait.Seconds(Step);
        }

        (_figure.Rig.View, _figure.Rig.Mirrored) = (_rest, false);
    }
}
