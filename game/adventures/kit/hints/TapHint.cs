using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>Whoever doesn't know how to go on sees a hand tap on what comes next.</summary>
public abstract class TapHint : Component
{
    /// <summary>Seconds without a touch.</summary>
    internal float _quiet = 6;
    private FingerTutorial? _hand;

    internal HintTimer Timer { get; } = new();

    /// <summary>Whether there is anything to show now.</summary>
    private protected abstract bool IsNeeded { get; }

    private protected abstract SceneObject? FindNext();

    protected override void OnInitialized() => Owner.Add(Timer);

    protected override void OnFrame()
    {
        bool isNeeded = IsNeeded;
        if (!isNeeded)
            Timer.Restart();
        if (!isNeeded || Stage.Current.Input.Touches.Count > 0)
            End();
        else if (_hand is null && Timer.IsTime(_quiet) && FindNext() is { } next)
            Show(next);
    }

    protected override void OnDisabled() => End();

    private protected virtual void Show(SceneObject next)
    {
        _hand = new FingerTutorial(new Tap(next).SetLoops(-1));
        _hand.Play();
    }

    private void End()
    {
        _hand?.Stop();
        _hand = null;
    }
}
