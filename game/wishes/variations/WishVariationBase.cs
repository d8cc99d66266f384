using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Leaflock.Game;

/// <summary>
/// Another way to do what a wish offers, beside that wish. It lasts as long as the wish's own time; the wish runs its steps,
/// completes itself after them and breaks them off.
/// </summary>
public abstract class WishVariationBase : Component
{
    internal WishBase _parentWishBase = null!;

    /// <summary>It can't go on: the wish should break itself off.</summary>
    public event Action? OnOtherWishStartedAbort;

    public event Action? OnVariationEnd;

    protected override void OnConfigure() => OnValidate();

    /// <summary>The steps of somebody who only begins, while the rest goes on by itself.</summary>
    public abstract IEnumerator AutoWishLogic(LocationPerson locationPerson);

    public abstract IEnumerator WithPersonLogic(LocationPerson locationPerson);

    public abstract bool CanBeStarted(LocationPerson locationPerson);

    /// <summary>Puts everything back. The steps themselves were stopped by the wish.</summary>
    public abstract void AbortProcess();

    protected virtual void OnValidate() => _parentWishBase ??= Owner.Get<WishBase>()!;

    protected void OtherWishStartedAbort() => OnOtherWishStartedAbort?.Invoke();

    protected void WishVariationEnd() => OnVariationEnd?.Invoke();
}

public static class WishVariationExtensions
{
    /// <summary>By chance one of those that suit the person.</summary>
    public static bool TryPickFor(this WishVariationBase[] variations, LocationPerson? person, [NotNullWhen(true)] out WishVariationBase? chosen)
    {
        chosen = person is null ? null : variations.ShuffleIE().FirstOrDefault(variation => variation.CanBeStarted(person));
        return chosen is not null;
    }
}
