namespace Leaflock.Game;

/// <summary>One picture in all its languages.</summary>
public sealed class LocalizedParam<T> where T : struct, Enum
{
    public T textMessageEnum;
    public List<ImageLocalizedParamPair> localizedParamPairs = [];
}
