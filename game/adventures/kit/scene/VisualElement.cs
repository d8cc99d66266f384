namespace Leaflock.Game.Oru_Tessal;

/// <summary>Something that slides into the picture and out of it.</summary>
public sealed class VisualElement : Component
{
    internal SceneObject _visibleElement = null!;

    /// <summary>Both beside the element, below the same parent.</summary>
    internal SceneObject _showPoint = null!, _hidePoint = null!;
    private Tween? _currentTween;

    public Tween Show(float animTime) => SlideTo(_showPoint, animTime);

    public Tween Hide(float animTime) => SlideTo(_hidePoint, animTime);

    public void ResetTween() => _currentTween.KillIfValid();

    private Tween SlideTo(SceneObject point, float time)
    {
        ResetTween();
        return _currentTween = _visibleElement.MoveLocalTo(point.LocalPlace, time);
    }
}
