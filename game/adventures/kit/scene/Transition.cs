namespace Leaflock.Game.Oru_Tessal;

/// <summary>Covers the picture, and shows it again when something behind the cover has changed.</summary>
public sealed class Transition : Component
{
    internal Curve _transitionCurve = Curve.Linear(0, 0, 1, 1);
    internal Image _image = null!;

    public Sequence MakeTransition(float time, Action? OnTransition) => new Sequence(Owner)
        .Then(_image.FadeTo(1, time / 2).Eased(_transitionCurve).OnComplete(OnTransition))
        .Then(_image.FadeTo(0, time / 2).Eased(_transitionCurve));
}
