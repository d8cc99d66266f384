/*
 * Slides a button in, lets it pulse, and runs the step it was given when it is pressed. Callers
 * hand over the step through TellShow, and Show keeps it in _onClickAction until OnClick takes it.
 * A new Show replaces a step that wasn't taken.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Comes when something is done, and leads on to the next thing.</summary>
public sealed class NextStepButton : Component
{
    private const float Growth = 1.15f, Beat = 0.3f, Rest = 2.5f;

    internal SceneObject _hideTransformPosition = null!, _showTransformPosition = null!;
    internal Particles? _particle;
    internal float _moveTime = 0.2f;
    internal string _showButtonFXAudioName = "SFX_green_button_appearance";
    private Action? _onClickAction;
    private Routine? _pulse;

    public static event Action<Action>? OnShow;

    /// <param name="step">What a press on it begins.</param>
    internal static void TellShow(Action step) => OnShow?.Invoke(step);

    protected override void OnEnabled() => OnShow += Show;

    protected override void OnDisabled() => OnShow -= Show;

    public void Show(Action step)
    {
        // Show may come while the button still pulses or slides away. Without stopping both and
        // resetting the scale, the next pulse would grow from a half-grown size.
        Stop(_pulse);
        Owner.KillTweens();
        Owner.LocalScale = System.Numerics.Vector3.One;
        Owner.LocalPlace = _hideTransformPosition.LocalPlace;
        AudioController.PlaySound(_showButtonFXAudioName, StreamGroup.FX);
        Owner.MoveYTo(_showTransformPosition.LocalPlace.Y, _moveTime, local: true).OnComplete(() => _particle?.Play());
        _onClickAction = step;
        _pulse = Run(AgreePulsation());
    }

    public void Hide()
    {
        Stop(_pulse);
        Owner.KillTweens();
        Owner.LocalScale = System.Numerics.Vector3.One;
        Owner.MoveYTo(_hideTransformPosition.LocalPlace.Y, _moveTime, local: true);
        _particle?.Stop();
    }

    /// <summary>Once: small hands tap twice.</summary>
    public void OnClick()
    {
        Action? step = _onClickAction;
        _onClickAction = null;
        if (step is null)
            return;

        // The step may show the button again at once, as ScoutDressing.ShowOtherTie does. Hiding
        // it, or clearing _onClickAction, after the step would undo that.
        Hide();
        step();
    }

    public IEnumerator AgreePulsation()
    {
        while (true)
        {
            // An even number of loops back and forth ends at the size it began with, so each round
            // goes from 1 to 1.15 and the growth doesn't pile up.
            yield return Owner.ScaleTo(Owner.LocalScale.X * Growth, Beat).Loops(4, LoopKind.BackAndForth);
            yield return Wait.Seconds(Rest);
        }
    }
}
