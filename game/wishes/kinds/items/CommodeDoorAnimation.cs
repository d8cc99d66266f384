using System.Collections;

namespace Leaflock.Game;

/// <summary>A door that is drawn in several positions, shown one after the other from closed to wide open.</summary>
public sealed class CommodeDoorAnimation : Component
{
    /// <summary>The closed look is the first one.</summary>
    internal AnimatedElement[] _animatedElenets = [];
    private bool _isOpen;
    private bool _isAjar;

    /// <summary>Whether the last motion that came to its end opened it.</summary>
    public bool IsOpen => _isOpen;

    /// <summary>Seconds that it takes either way.</summary>
    public float AnimationTime => _animatedElenets.Sum(static element => element.animTime);

    protected override void OnEnabled()
    {
        _isOpen = _isAjar = false;
        Show(_animatedElenets[0]);
    }

    /// <summary>Doesn't stop a motion that goes on: who starts one asks first.</summary>
    public float StartAnimation(bool open)
    {
        Run(open ? IeOpen() : IeClose());
        return AnimationTime;
    }

    /// <summary>Shut at once, from wherever it is.</summary>
    public void BreakAnimation()
    {
        StopAll();
        Show(_animatedElenets[0]);
        if (_isAjar)
            Sound("close");
        _isAjar = false;
    }

    public void SetOffAll()
    {
        foreach (AnimatedElement element in _animatedElenets)
            element.go.Active = false;
    }

    private IEnumerator IeOpen()
    {
        _isAjar = true;
        Sound("open");
        foreach (AnimatedElement element in _animatedElenets)
        {
            Show(element);
            yield return Wait.Seconds(element.animTime);
        }

        _isOpen = true;
    }

    private IEnumerator IeClose()
    {
        // It knocks when it falls shut, which is in the sound.
        Sound("close");
        for (int i = _animatedElenets.Length - 1; i >= 0; i--)
        {
            Show(_animatedElenets[i]);
            yield return Wait.Seconds(_animatedElenets[i].animTime);
        }

        _isOpen = _isAjar = false;
    }

    private void Show(AnimatedElement element)
    {
        SetOffAll();
        element.go.Active = true;
    }

    private void Sound(string call) => Owner.GetAbove<ThingSounds>()?.Call(call);

    public sealed class AnimatedElement
    {
        internal SceneObject go = null!;

        /// <summary>Seconds for which it is shown.</summary>
        internal float animTime;
    }
}
