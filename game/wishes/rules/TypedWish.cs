namespace Leaflock.Game;

public enum WishType { None, GetOutFromBath }

/// <summary>Gives a wish a kind by which it can be called for, whoever offers it.</summary>
public sealed class TypedWish : Component
{
    internal WishType _wishType;
    internal WishBase _wishBase = null!;

    public WishType WishType => _wishType;
    public WishBase WishBase => _wishBase;

    protected override void OnConfigure() => _wishBase ??= Owner.Get<WishBase>()!;
}

/// <summary>Starts wishes by their kind.</summary>
public sealed class TypedWishController : Component
{
    internal List<TypedWish> _typedWishes = [];

    public static TypedWishController? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    /// <summary>The first free one. With none free the person goes on with what it does.</summary>
    public void StartWish(WishType wishType, LocationPerson person)
    {
        if (_typedWishes.Find(typed => typed.IsAlive() && typed.WishType == wishType && !typed.WishBase.IsInUseNow) is not { } free)
            return;

        person.TryAbortWish();
        free.WishBase.StartWish(person, null);
    }
}
