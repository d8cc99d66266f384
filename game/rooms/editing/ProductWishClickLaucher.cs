namespace Leaflock.Game;

/// <summary>What is tapped does something by itself: a window opens, a lamp is lit. Of several things it does one.</summary>
public sealed class ProductWishClickLaucher : ProductEditableItemBase
{
    internal List<WishBase> _wishBases = [];

    public override void LogicAllowOrDisallowForEdit(bool allow) { }

    public override void LogicStopEdit() { }

    public override void LogicStartEdit()
    {
        if (_wishBases.Count > 0 && Utils.GetRandomElement(_wishBases).Alive() is IClickWishLaucher wish)
            wish.StartOnClick();
    }
}
