/*
 * Lists the missions of a sequence as cards and marks what comes next. The first frame adds a card
 * for each mission in order, and from then on Refresh redraws them whenever the panel starts to
 * show. Add and Remove keep the list in step with the objects and report through OnChanged.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The jobs of the house in their order: done, next, and later ones.</summary>
public sealed class UIMissionsPage : UIPageBase
{
    internal UIPanelBase _uIPanelBase = null!;
    internal SceneObject _parent = null!;
    internal MissionsSequenceSO _mIssionsSequenceSO = null!;
    internal ScrollList _scrollRect = null!;
    private readonly List<UIMissionsPanelItem> _uIMissionsPanelItem = [];

    public event Action<IReadOnlyList<UIMissionsPanelItem>>? OnChanged;

    public IReadOnlyList<UIMissionsPanelItem> UIMissionsPanelItem => _uIMissionsPanelItem;

    protected override void OnConfigure() => _scrollRect ??= Owner.GetBelow<ScrollList>(alsoInactive: true)!;

    protected override void OnEnabled() => _uIPanelBase.OnStartShowPanel += Refresh;

    protected override void OnFirstFrame()
    {
        foreach (MissionSO mission in _mIssionsSequenceSO.MissionsSequence)
            Add(mission);
    }

    protected override void OnDisabled() => _uIPanelBase.OnStartShowPanel -= Refresh;

    public UIMissionsPanelItem Add(MissionSO missionSO)
    {
        // The mission's UI has to be a UIMissionsPanelItem; the cast throws for another kind.
        UIMissionsPanelItem item = (UIMissionsPanelItem)missionSO.InstantiateUI(_parent);
        item.Init(missionSO);
        item.InitImageHeader(missionSO.RoomType);
        item.InitDisableBoosterButton();
        _uIMissionsPanelItem.Add(item);
        OnChanged?.Invoke(_uIMissionsPanelItem);
        return item;
    }

    public void Remove(UIMissionsPanelItem item)
    {
        // Taken off the list before the event, so listeners do not meet a destroyed card.
        _uIMissionsPanelItem.Remove(item);
        item.Owner.Destroy();
        OnChanged?.Invoke(_uIMissionsPanelItem);
    }

    public void Remove(MissionSO missionSO)
    {
        if (_uIMissionsPanelItem.Find(item => item.MissionSO == missionSO) is { } found)
            Remove(found);
    }

    private void Refresh()
    {
        // Starts true so that the first card can be next with nothing before it.
        bool isPassedBefore = true;
        for (int i = 0; i < _uIMissionsPanelItem.Count; i++)
        {
            UIMissionsPanelItem item = _uIMissionsPanelItem[i];
            item.Refresh();
            bool isPassed = item.MissionSO!.IsPassedOnce();
            // Marks an open card that directly follows a passed one. With passed, open, open, the
            // second is marked and the third is not.
            if (isPassedBefore && !isPassed)
            {
                item.SetMeNext();
                // The place in the list as a share: card index 2 of 8 gives 0.25. Without the
                // cast, whole-number division would give 0.
                _scrollRect.Position = new Vector2(i / (float)_uIMissionsPanelItem.Count, 0);
            }

            isPassedBefore = isPassed;
        }
    }
}
