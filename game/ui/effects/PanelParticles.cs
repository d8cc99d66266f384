/*
 * Plays a short show of sparkles and wobbling at random intervals while a panel is shown. The
 * panel's events drive it: Begin starts the routine IePlay, and End stops it and restores the rest
 * state. LaunchIdleAnimation collects its endless tweens in _idleAnimationTweens, and Rest kills
 * them and puts the button's scale and turn back. OnDisabled goes through End too, so a show cut
 * short leaves nothing running.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Now and then a panel's button wobbles among sparkles, so that children notice it.</summary>
public sealed class PanelParticles : Component
{
    private const float TweenAnimStepDuration = 0.2f, TurnDuration = 0.35f, TurnPause = 0.3f;

    internal SceneObject _objectToAnimate = null!;
    internal UIPanelWithButton _panelMiniGames = null!;
    internal List<SceneObject> _particlesToPlay = [];
    internal bool _disableOnAwake = true;
    internal bool _fastDebug;
    internal Vector3 _leftRotationVector = new(0, 0, 5);
    internal Vector3 _rightRotationVector = new(0, 0, -5);
    private readonly List<Tween> _idleAnimationTweens = [];
    private Routine? _awaiter;
    private Vector3 _baseScale;
    private Vector3 _baseScaleButton;

    protected override void OnInitialized()
    {
        (_baseScale, _baseScaleButton) = (Owner.LocalScale, _objectToAnimate.LocalScale);
        if (_disableOnAwake)
            SwitchParticles(false);
    }

    protected override void OnEnabled()
    {
        _panelMiniGames.OnPanelShownFully += Begin;
        _panelMiniGames.OnPanelHiddenFully += End;
    }

    protected override void OnDisabled()
    {
        // Taken off here because OnEnabled adds them again; otherwise Begin would run once more
        // per event after each enabling.
        _panelMiniGames.OnPanelShownFully -= Begin;
        _panelMiniGames.OnPanelHiddenFully -= End;
        End();
    }

    private void Begin()
    {
        // The old routine goes first, so that a repeated event doesn't leave two loops playing
        // shows.
        Stop(_awaiter);
        _awaiter = Run(IePlay());
    }

    private void End()
    {
        Stop(_awaiter);
        SwitchParticles(false);
        Rest();
    }

    private IEnumerator IePlay()
    {
        while (true)
        {
            yield return Wait.Seconds(_fastDebug ? 1 : Dice.Range(25f, 35f));
            // The panel may have been hidden during the long wait, so it is asked again before the
            // show.
            if (_panelMiniGames.IsShown)
            {
                SwitchParticles(true);
                LaunchIdleAnimation();
                yield return Wait.Seconds(Dice.Range(5f, 10f));
                SwitchParticles(false);
                Rest();
            }

            // While the panel is hidden, the rest state is set anew each frame. Once it is shown,
            // the outer loop starts with a full wait, not with a show.
            while (!_panelMiniGames.IsShown)
            {
                SwitchParticles(false);
                Rest();
                (Owner.LocalScale, Owner.LocalTurn) = (_baseScale, default);
                yield return null;
            }
        }
    }

    private void LaunchIdleAnimation()
    {
        // A lap takes two turns of 0.7 seconds, there and back, and a pause of 0.3, so 1.7
        // seconds. The squash below has five steps of 0.2 and takes 1 second; the two loop
        // separately and drift against each other.
        Sequence turns = new Sequence(_objectToAnimate).Then(Turn(_leftRotationVector)).Then(Turn(_rightRotationVector)).Wait(TurnPause);
        Sequence squash = new(_objectToAnimate);
        foreach ((float x, float y) in ((float, float)[])[(1.05f, 0.95f), (0.88f, 1.12f), (1.07f, 0.92f), (0.94f, 1.05f)])
            squash.Then(_objectToAnimate.ScaleTo(_baseScale * new Vector3(x, y, 1), TweenAnimStepDuration));
        squash.Then(_objectToAnimate.ScaleTo(_baseScale.X, TweenAnimStepDuration));
        _idleAnimationTweens.AddRange([turns.Loops(-1), squash.Loops(-1)]);
    }

    /// <summary>There and back.</summary>
    private Tween Turn(Vector3 to) => _objectToAnimate.TurnTo(to, TurnDuration).Eased(Ease.Linear).Loops(2, LoopKind.BackAndForth);

    private void Rest()
    {
        // The tweens must end before the scale and turn are written, or they would write over
        // them.
        foreach (Tween tween in _idleAnimationTweens)
            tween.KillIfValid();
        _idleAnimationTweens.Clear();
        if (_objectToAnimate.IsAlive())
            (_objectToAnimate.LocalScale, _objectToAnimate.LocalTurn) = (_baseScaleButton, default);
    }

    private void SwitchParticles(bool on)
    {
        foreach (SceneObject particles in _particlesToPlay)
            if (particles.IsAlive())
                particles.Active = on;
    }
}
