/*
 * Keeps the items of the missions on offer and reports changes through OnChanged. Add spawns an
 * item under _parent, and Remove takes it off the list and destroys its object. Other code finds
 * the panel through Instance, which is set in OnInitialized.
 */
namespace Leaflock.Game;

/// <summary>What there is to do now. Away, it only stands outside of the picture: its items live on.</summary>
public sealed class UIMissionsPanel : UIPanelBase
{
    internal SceneObject _parent = null!;
    private readonly List<UIMissionsPanelItemBase> _uIMissionsPanelItemBases = [];
    private UIMissionsPanelItem? _uIMissionsPanelItem;

    public event Action<IReadOnlyList<UIMissionsPanelItemBase>>? OnChanged;

    public static UIMissionsPanel? Instance { get; private set; }

    public IReadOnlyList<UIMissionsPanelItemBase> UIMissionsPanelItemBases => _uIMissionsPanelItemBases;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _parent ??= Owner;
    }

    protected override void OnInitialized()
    {
        Instance = this;
        base.OnInitialized();
    }

    public UIMissionsPanelItemBase Add(MissionSO missionSO)
    {
        UIMissionsPanelItemBase item = missionSO.InstantiateUI(_parent);
        _uIMissionsPanelItemBases.Add(item);
        // For another kind of item the cast gives null, so the item is returned without Init or
        // SetMeNext having been called here.
        _uIMissionsPanelItem = item as UIMissionsPanelItem;
        _uIMissionsPanelItem?.Init(missionSO);
        // Has to follow Init, whose Refresh greys the card and would wipe out this look.
        _uIMissionsPanelItem?.SetMeNext();
        OnChanged?.Invoke(_uIMissionsPanelItemBases);
        return item;
    }

    public void Remove(UIMissionsPanelItemBase? item)
    {
        if (item.IsAlive())
        {
            _uIMissionsPanelItemBases.Remove(item);
            item.Owner.Destroy();
        }

        // Raised for a null or dead item too, with the list as it was.
        OnChanged?.Invoke(_uIMissionsPanelItemBases);
    }

    public void Remove(MissionSO missionSO)
    {
        if (_uIMissionsPanelItemBases.Find(item => item.MissionSO == missionSO) is { } found)
            Remove(found);
    }
}
