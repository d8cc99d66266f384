namespace Leaflock.Game;

/// <summary>A condition of a wish, next to it or below. All have to agree.</summary>
public abstract class CanBeStartedRule : Component
{
    public abstract bool CanBeStarted(LocationPerson person, out string reason);
}

/// <summary>Nobody sits down on a chair that is just being carried about.</summary>
public sealed class CanBeStartedRuleMouseDrag : CanBeStartedRule
{
    internal MouseDrag? _mouseDrag;

    protected override void OnConfigure() => _mouseDrag ??= Owner.GetAbove<MouseDrag>();

    public override bool CanBeStarted(LocationPerson person, out string reason)
    {
        bool isCarried = _mouseDrag.Alive() is { IsDraggingNow: true };
        reason = isCarried ? "Сейчас _mouseDrag.IsDraggingNow" : "ОК";
        return !isCarried;
    }
}
