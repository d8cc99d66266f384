namespace Leaflock.Game;

/// <summary>A part of a product that follows while the player edits the product.</summary>
public abstract class ProductEditableItemBase : BlockerMonoBase
{
    public abstract void LogicAllowOrDisallowForEdit(bool allow);

    public abstract void LogicStopEdit();

    public abstract void LogicStartEdit();
}
