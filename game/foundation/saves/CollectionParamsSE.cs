namespace Leaflock.Game;

/// <summary>All records of a saved collection, as they are written.</summary>
public class CollectionParamsSE<T> where T : CollectionParamSE
{
    public List<T> savableParams = [];
}
