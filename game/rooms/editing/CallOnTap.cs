namespace Leaflock.Game;

/// <summary>Does one more thing when its product is tapped.</summary>
public sealed class CallOnTap : ProductEditableItemBase
{
    internal Action _call = null!;

    public override void LogicAllowOrDisallowForEdit(bool allow) { }

    public override void LogicStopEdit() { }

    public override void LogicStartEdit() => _call();
}
