using System.Numerics;

namespace Leaflock.Game;

/// <summary>Remembers the trees that the family has cut down. A tree is known by its exact place.</summary>
public sealed class TreeCutService : MonoSingleton<TreeCutService>
{
    private const string DataContainerKey = "TreeDataContainerKey";

    private TreeDataContainer _dataContainer = null!;

    protected override void OnAwake()
    {
        _dataContainer = JsonData.Load<TreeDataContainer>(DataContainerKey);
        _dataContainer.SavedTreePosition ??= [];
    }

    public bool CheckIfIsCut(Vector3 position) => _dataContainer.SavedTreePosition.Contains(position);

    public void SaveTreeWasCut(Vector3 position)
    {
        if (CheckIfIsCut(position))
            return;

        _dataContainer.SavedTreePosition.Add(position);
        JsonData.Save(DataContainerKey, _dataContainer);
    }
}
