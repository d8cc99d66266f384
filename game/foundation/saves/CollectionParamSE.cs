namespace Leaflock.Game;

/// <summary>A numbered record of a saved collection.</summary>
public abstract class CollectionParamSE
{
    /// <summary>1 or more once a collection has it.</summary>
    public int index = -1;
}
