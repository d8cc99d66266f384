/*
 * Lets the player shop while the state lasts: the start wakes the search helper, the family and
 * the shelves, and the end puts them to rest. Owner is the blocker on both sides, so the start
 * lifts just what the end has set. _started pairs the two, and a repeated start or end does
 * nothing.
 */
namespace Leaflock.Game;

/// <summary>The player walks through the shop and chooses.</summary>
public sealed class ShoppingState : LevelStateBase
{
    internal ShelvesController _shelvesController = null!;
    internal ShopProductSearchHelper _shopProductSearchHelper = null!;
    internal ShoppingPersonCameraFollow _shoppingPersonCameraFollow = null!;
    private bool _started;

    public override bool CanBeStared(out string reason)
    {
        reason = "ok";
        return true;
    }

    protected override void StateStartedLogic()
    {
        if (_started)
            return;

        _started = true;
        _shopProductSearchHelper.TryEnableHelperForFirst();
        _shoppingPersonCameraFollow.StartFollow(Owner);
        foreach (Shelf shelf in _shelvesController.AllShelves)
        {
            shelf.TryShowBackLastShown();
            shelf.RemoveBlocker(Owner);
        }
    }

    public override void EndStateLogic()
    {
        // An end without a start would block shelves and family that this state hadn't released.
        if (!_started)
            return;

        _started = false;
        _shopProductSearchHelper.DisableHelperForAll();
        ShoppingPersonCameraFollow.Instance!.StopFollow(Owner, "ShoppingState END");
        foreach (Shelf shelf in _shelvesController.AllShelves)
        {
            shelf.CloudWish?.HideCloud();
            shelf.AddBlocker(Owner, "EndStateLogic ");
        }
    }
}
