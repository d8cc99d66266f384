namespace Leaflock.Game;

/// <summary>Brings up a scene in which furniture is placed, step after step. What a scene doesn't have is passed over.</summary>
public sealed class RoomInitializer : Component
{
    internal GridAreas? _gridAreas;
    internal RoomSetPanel? _roomSetPanel;
    internal MissionsController? _missionsController;
    internal RoomDecorController? _roomDecorController;
    internal UIProductCollectionPanel? _uIProductCollectionPanel;
    internal DecorSelectionController? _decorSelectionController;
    internal StaticObjectsInitializer? _staticObjectInitializer;
    internal List<RoomSetController> _roomSetControllers = [];
    internal RoomSetsController? _roomSetsController;
    internal LevelStateControllerBase? _levelStateController;
    internal DefaultMissionsPreloader? _defaultMissionsPreloader;
    internal List<LevelStateBase> _allStates = [];
    internal UIProductCollectionPanelAdderNotBought? _uIProductCollectionPanelAdderNotBought;

    /// <summary>After everything else of the scene.</summary>
    protected override int CreationOrder => 1000;

    protected override void OnInitialized()
    {
        _staticObjectInitializer?.Initialize();
        _roomDecorController?.Init();
        _uIProductCollectionPanel?.LoadFromCollection(true);
        _uIProductCollectionPanelAdderNotBought?.Init();
        if (_roomSetPanel is not null)
            _uIProductCollectionPanel?.InitSortButtons(_roomSetPanel.RoomSetUIGOs);
        _decorSelectionController?.Init();
        _gridAreas?.Init(_roomDecorController?.ProductGOs ?? []);
        _missionsController?.Init(_roomDecorController);
        _roomSetPanel?.InitColorsItems();
        foreach (RoomSetController room in _roomSetControllers)
            room.Refresh();
        _defaultMissionsPreloader?.Init();
    }

    protected override void OnFirstFrame()
    {
        _levelStateController?.RebuildSequence(_allStates);
        if (_allStates.Count > 0)
            _allStates[0].StartState();
    }
}
