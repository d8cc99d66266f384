using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Whoever a toy is dropped on begins to play with it.</summary>
public sealed class ProductDropWishLaucher : Component
{
    internal MouseDrag _mouseDrag = null!;
    internal List<WishBase> _wishes = [];
    private readonly List<Collider> _underFinger = [];

    protected override void OnConfigure() => _mouseDrag ??= Owner.GetAbove<MouseDrag>()!;

    protected override void OnEnabled() => _mouseDrag.OnDragEnd += HandleEnd;

    protected override void OnDisabled() => _mouseDrag.OnDragEnd -= HandleEnd;

    private void HandleEnd(MouseDrag drag, Collider[] hits)
    {
        if (_wishes.Count == 0)
            return;

        // What comes out of the inventory hangs beside the finger, and either may be meant.
        Stage.Current.Physics.At(drag.FingerPlace, _underFinger);
        if (hits.Concat(_underFinger).Select(static hit => hit.Owner.Get<LocationPerson>()).FirstOrDefault(static person => person is not null) is { } person)
            Run(IeGiveTo(person));
    }

    private IEnumerator IeGiveTo(LocationPerson person)
    {
        // By then it is known where it goes. Whom no finger can take is not called away by a toy either.
        yield return null;
        if (person is { Blocked: true } or { MouseDrag.IsDraggingNow: true } || _mouseDrag.Owner.Get<ProductGO>() is not { } toy || !StaysInRoom(toy))
            yield break;

        WishBase play = Utils.GetRandomElement(_wishes);
        person.TryAbortWish();
        person.Cot?.RemoveBaby();
        person.Movement.StopMovement(); // a circle that has called him is free again
        LayBeside(person, toy, play.Owner.Place);
        WishDragController.Instance.Alive()?.Give(play, person);
    }

    /// <summary>Neither on its way back into the inventory nor to a ghost that waits for it.</summary>
    private static bool StaysInRoom(ProductGO toy) =>
        toy is { IsBeingDeleted: false, ProductGridPlacerMouseDrag: not { IsAwaited: true }, ProductGridPlacer: { IsPlacedItem: true } or { Grid: not null } };

    /// <summary>As if he had been put into its circle. Where the finger let go of it, it would lie behind his legs, or behind a wall.</summary>
    private static void LayBeside(LocationPerson person, ProductGO toy, Vector2 circle)
    {
        ProductGridPlacer placer = toy.ProductGridPlacer!;
        Vector2 here = toy.Owner.Place;
        toy.Owner.Place += person.Owner.Place - circle;
        if (!placer.TryPlaceBeside())
            toy.Owner.Place = here;
        Settle(toy.Owner);

        // It may have changed rooms.
        GridAreas.Instance.Alive()?.Free(toy);
        placer.Grid!.SetOnGrid(placer.ProductGrid!);
    }

    /// <summary>It goes from one hand into the other, and doesn't fall to the floor first.</summary>
    private static void Settle(SceneObject part)
    {
        part.KillTweens(complete: true);
        foreach (SceneObject child in part.Children.ToArray())
            Settle(child);
    }
}
