/*
 * Keeps the list of furniture records in memory, loads it on first use and writes it back as JSON
 * under one preferences key. Adding, updating and deleting end in TellChanged, which asks for a
 * save and then raises OnCollectionChanged. Code that alters a record in place has to call
 * SaveSoon itself, and no event is raised then. One piece is found by its index, while indexIdSO
 * finds pieces of the same kind.
 */
using System.Diagnostics.CodeAnalysis;

namespace Leaflock.Game;

/// <summary>All furniture that the player owns, in every scene. Records are shared: what changes one changes what is saved.</summary>
public static class ProductCollection
{
    public const string PrefsString = "CakeCollection";
    public const int StartIndex = 1;

    private static ProductCollectionParamsSE? allParams;

    public static event Action? OnCollectionChanged;

    /// <summary>Once, when the game starts.</summary>
    public static void Initialize() => ApplicationEventAgent.OnQuit += Save;

    /// <summary>
    /// Hands out the same object after the first call, so a change to its list is a change to what
    /// Save writes.
    /// </summary>
    public static ProductCollectionParamsSE GetParams() => allParams ??= JsonData.Load<ProductCollectionParamsSE>(PrefsString);

    public static void Save() => JsonData.Save(PrefsString, GetParams());

    public static void Add(ProductParamSE record)
    {
        record.index = GetLastIncrementedIndex();
        Append(record);
    }

    /// <summary>
    /// For a record whose index is already chosen. An index of -1, the default of a new record, is
    /// only logged, and the record is appended all the same.
    /// </summary>
    public static void AddNoIncrementIndex(ProductParamSE record)
    {
        if (record.index == -1)
            Log.Error("Внимание необходимо было задать индекс вручную!");
        Append(record);
    }

    /// <summary>
    /// One above the highest index, not the count: 1, 2 and 7 give 8. The empty list is handled
    /// apart because Max throws on it. Once 7 is deleted the next index is 3, so a number can come
    /// again.
    /// </summary>
    public static int GetLastIncrementedIndex()
    {
        List<ProductParamSE> all = GetParams().savableParams;
        return all.Count == 0 ? StartIndex : all.Max(static record => record.index) + 1;
    }

    /// <summary>
    /// The player may own several copies of a kind; this gives the first in list order.
    /// </summary>
    public static bool TryGetParam(int indexIdSO, [NotNullWhen(true)] out ProductParamSE? record) =>
        (record = GetParams().savableParams.Find(x => x.indexIdSO == indexIdSO)) is not null;

    public static bool TryGetParam(ProductSO productSO, [NotNullWhen(true)] out ProductParamSE? record) => TryGetParam(productSO.IndexIdSO, out record);

    /// <summary>
    /// When there is none, the result is false and the list is empty, not null.
    /// </summary>
    public static bool TryGetParams(ProductSO productSO, out List<ProductParamSE> records) =>
        (records = GetParams().savableParams.FindAll(x => x.indexIdSO == productSO.IndexIdSO)).Count > 0;

    /// <summary>By the configuration's name, not by its number.</summary>
    public static bool ContainsItem(ProductSO productSO, [NotNullWhen(true)] out ProductParamSE? record) =>
        (record = GetParams().savableParams.Find(x => x.nameSO == productSO.Name)) is not null;

    public static void UpdateParam(ProductParamSE record)
    {
        if (Replace(record))
            TellChanged();
    }

    /// <summary>
    /// Replaces them all before telling once, so listeners don't run for each record and don't see
    /// half of the change.
    /// </summary>
    public static void UpdateParams(IEnumerable<ProductParamSE> records)
    {
        foreach (ProductParamSE record in records)
            Replace(record);
        TellChanged();
    }

    public static void Delete(ProductParamSE record) => Delete(record.index);

    /// <summary>
    /// An unknown index removes nothing, but listeners are told all the same.
    /// </summary>
    public static void Delete(int index)
    {
        if (Find(index) is var at and >= 0)
            GetParams().savableParams.RemoveAt(at);
        TellChanged();
    }

    /// <summary>Each by itself: one that nothing can be made of mustn't cost the others their place. New ones may come on the way.</summary>
    public static void ForEach(Action<ProductParamSE> use)
    {
        // Goes through a copy, because adding or removing a record during the loop would make the
        // list's enumerator throw. Records that are added on the way aren't visited.
        foreach (ProductParamSE record in GetParams().savableParams.ToArray())
        {
            try
            {
                use(record);
            }
            catch (Exception error)
            {
                Utils.LogException(error, $"Furniture {record.index}, {record.nameSO}");
            }
        }
    }

    /// <summary>A record was changed in place.</summary>
    public static void SaveSoon() => Prefs.Flush(Save);

    /// <summary>
    /// Empties the list in place; neither a save nor the event follows from here.
    /// </summary>
    public static void Clear() => GetParams().savableParams.Clear();

    /// <summary>
    /// Puts the given object where the record with the same index was, so the order stays. Without
    /// such a record it logs and returns false, and nothing is added.
    /// </summary>
    private static bool Replace(ProductParamSE record)
    {
        int at = Find(record.index);
        if (at < 0)
        {
            Log.Write((record.isStatic
                ? "<color=red>Внимание! Индекс -1. Не удалось обновить.</color>"
                : "<color=red>Внимание! Индекс -1. Не удалось обновить. Возможно предмет был добавлен на сцену вручную.</color>") + record.nameGO);
            return false;
        }

        if (record.index == 0)
            Log.Write("<color=orange>Внимание! Индекс 0.</color>");
        GetParams().savableParams[at] = record;
        return true;
    }

    private static int Find(int index) => GetParams().savableParams.FindIndex(x => x.index == index);

    private static void Append(ProductParamSE record)
    {
        GetParams().savableParams.Add(record);
        TellChanged();
    }

    /// <summary>
    /// The save is asked for first, so a listener that throws can't prevent it.
    /// </summary>
    private static void TellChanged()
    {
        SaveSoon();
        OnCollectionChanged?.Invoke();
    }
}
