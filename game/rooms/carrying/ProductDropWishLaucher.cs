namespace Leaflock.Game;

/// <summary>Whoever a toy is dropped on begins to play with it.</summary>
public sealed class ProductDropWishLaucher : Component
{
    internal MouseDrag _mouseDrag = null!;
    internal List<WishBase> _wishes = [];

    protected override void OnConfigure() => _mouseDrag ??= Owner.GetAbove<MouseDrag>()!;

    protected override void OnEnabled() => _mouseDrag.OnDragEnd += HandleEnd;

    protected override void OnDisabled() => _mouseDrag.OnDragEnd -= HandleEnd;

    private void HandleEnd(MouseDrag drag, Collider[] hits)
    {
        if (_wishes.Count == 0 || Array.Find(hits, static hit => hit.Owner.Get<LocationPerson>() is not null) is not { } hit)
            return;

        LocationPerson person = hit.Owner.Get<LocationPerson>()!;
        person.TryAbortWish();
        Utils.GetRandomElement(_wishes).StartWish(person, null);
    }
}
