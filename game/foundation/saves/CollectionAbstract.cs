using System.Reflection;

namespace Leaflock.Game;

/// <summary>
/// One collection of numbered records for the whole game: read at its first use, changed in memory, written with whatever
/// else changed in the same frame, so that nothing is paid for and then not there. The record's class says under which key, with <see cref="CollectionKeyAttribute"/>.
/// </summary>
public abstract class CollectionAbstract<T> where T : CollectionParamSE
{
    /// <summary>Full from here on; callers see to it themselves.</summary>
    public const int MaxCollectionLenght = 1000;

    public const int StartIndex = 1;

    private static CollectionParamsSE<T>? allParams;

    public static event Action? OnCollectionChanged;

    public static string PrefsString { get; } = typeof(T).GetCustomAttribute<CollectionKeyAttribute>()?.Key ?? typeof(T).Name;

    public static CollectionParamsSE<T> GetParams() => allParams ??= JsonData.Load<CollectionParamsSE<T>>(PrefsString);

    public static CollectionParamsSE<T> Add(T productParam)
    {
        productParam.index = GetLastIncrementedIndex();
        return Append(productParam);
    }

    /// <summary>Takes the place of the record with the same number; a new one gets the next number.</summary>
    public static CollectionParamsSE<T> AddOrUpdate(T productParam)
    {
        int at = Find(productParam.index);
        if (at < 0)
            return Add(productParam);

        GetParams().savableParams[at] = productParam;
        TellChange();
        return GetParams();
    }

    public static CollectionParamsSE<T> AddNoIncrementIndex(T productParam)
    {
        if (productParam.index == -1)
            Log.Error("Внимание необходимо было задать индекс вручную!");
        return Append(productParam);
    }

    public static void Delete(T sourceParam) => Delete(sourceParam.index);

    public static void Delete(int index)
    {
        if (Find(index) is var at and >= 0)
            GetParams().savableParams.RemoveAt(at);
        TellChange();
    }

    public static void Clear() => GetParams().savableParams.Clear();

    public static bool IsCollectionFull() => GetParams().savableParams.Count >= MaxCollectionLenght;

    public static int GetLastIncrementedIndex()
    {
        List<T> all = GetParams().savableParams;
        return all.Count == 0 ? StartIndex : all.Max(static x => x.index) + 1;
    }

    /// <summary>Reads first when nobody has yet, so that nothing stored is written over.</summary>
    public static void Save() => JsonData.Save(PrefsString, GetParams());

    private static int Find(int index) => GetParams().savableParams.FindIndex(x => x.index == index);

    private static CollectionParamsSE<T> Append(T record)
    {
        GetParams().savableParams.Add(record);
        TellChange();
        return GetParams();
    }

    private static void TellChange()
    {
        Prefs.Flush(Save);
        OnCollectionChanged?.Invoke();
    }
}
