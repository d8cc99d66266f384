using System.Collections;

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
        if (_wishes.Count > 0 && Array.Find(hits, static hit => hit.Owner.Get<LocationPerson>() is not null) is { } hit)
            Run(IeGiveTo(hit.Owner.Get<LocationPerson>()!));
    }

    private IEnumerator IeGiveTo(LocationPerson person)
    {
        // By then it is known where it goes. Whom no finger can take is not called away by a toy either.
        yield return null;
        if (person is { Blocked: true } or { MouseDrag.IsDraggingNow: true } || !StaysInRoom(_mouseDrag.Owner.Get<ProductGO>()))
            yield break;

        Settle(_mouseDrag.Owner);
        person.TryAbortWish();
        WishDragController.Instance.Alive()?.Give(Utils.GetRandomElement(_wishes), person);
    }

    /// <summary>Neither on its way back into the inventory nor to a ghost that waits for it.</summary>
    private static bool StaysInRoom(ProductGO? toy) =>
        toy is { IsBeingDeleted: false, ProductGridPlacerMouseDrag: not { IsAwaited: true }, ProductGridPlacer: { IsPlacedItem: true } or { Grid: not null } };

    /// <summary>It goes from one hand into the other, and doesn't fall to the floor first.</summary>
    private static void Settle(SceneObject part)
    {
        part.KillTweens(complete: true);
        foreach (SceneObject child in part.Children.ToArray())
            Settle(child);
    }
}
