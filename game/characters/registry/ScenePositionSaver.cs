/*
 * Stores per scene where persons stand and what the camera shows, and brings both back on the next
 * visit. OnInitialized loads the container and picks the entry of the current scene; OnFirstFrame
 * applies the camera, moves the markers and lets LocPersonsHolder place the persons by them.
 * Saving goes the other way: current values go into the entry, then SaveDataToJson writes the
 * whole container. The shop button, the scene loader, quitting and putting a person down set it
 * off.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Everybody is found where the player left them, and the camera too.</summary>
public sealed class ScenePositionSaver : Component
{
    /// <summary>
    /// Saves are found by this text; with another one, earlier saves stay unread.
    /// </summary>
    public const string DataKey = "ScenePositionDataContainerKey";

    internal Base.CameraController? _cameraController;
    internal List<LocPersStartupPos> _startupPersonPositions = [];
    private ScenePositionDataContainer _dataContainer = new();
    /// <summary>
    /// Part of _dataContainer, not a copy: what is written here goes out with the next
    /// SaveDataToJson.
    /// </summary>
    private ScenePositionData? _scenePositionData;
    private bool _personPositionsWasUpdated;
    private Routine? _saving;

    protected override void OnInitialized()
    {
        _dataContainer = JsonData.Load<ScenePositionDataContainer>(DataKey);
        _cameraController ??= Stage.Current.Find<Base.CameraController>();
        // A scene without an entry gets an empty one, already added to the container.
        _scenePositionData = _dataContainer.GetScenePositionData(SceneLoader.GetCurrentScene());
    }

    protected override void OnEnabled() => ShopSceneButtonGO.OnClick += HandleShop;

    protected override void OnFirstFrame()
    {
        foreach (LocationPerson person in LocPersonsHolder.Instance.Alive()?.GetAllNonStatic() ?? [])
            person.OnDragEnded += HandlePutDown;
        SetCameraToSaveData();
        UpdatePersonStartupPositions();
        // Has to follow the moving of the markers, because the holder reads their places.
        NotifyStartupPositionsUpdatedIfNeeded();
        if (AdditiveLoader.Instance.Alive() is { } loader)
            loader.OnStartLoadScene += SaveAllRequiredData;
    }

    protected override void OnApplicationQuit() => SaveAllRequiredData();

    protected override void OnDisabled() => ShopSceneButtonGO.OnClick -= HandleShop;

    protected override void OnDestroyed()
    {
        // Taken in OnFirstFrame and not in OnEnabled, so they are given back here; after a mere
        // switch-off nothing would subscribe again.
        foreach (LocationPerson person in LocPersonsHolder.Instance.Alive()?.GetAllNonStatic() ?? [])
            person.OnDragEnded -= HandlePutDown;
        if (AdditiveLoader.Instance is { } loader)
            loader.OnStartLoadScene -= SaveAllRequiredData;
    }

    public void SaveAllRequiredData()
    {
        // The first two steps only fill the entry in memory, so the writing comes last.
        SaveCurrentPersonPositions();
        SaveCameraParameters();
        SaveDataToJson();
    }

    public bool TryGetSavedPosition(CharacterType type, out Vector3 position)
    {
        // With no entry TryGetValue is skipped, and the caller gets false and a zero position.
        position = default;
        return _scenePositionData?.CharacterPositionData.Dictionary.TryGetValue((int)type, out position) == true;
    }

    public void SetCameraToSaveData()
    {
        // Without a saved view the camera stays where it is.
        if (_scenePositionData is { CameraData: { } data } && !data.IsEmpty())
            ApplyCameraData(data);
    }

    public void ApplyCameraData(CameraData cameraData)
    {
        // Left on, the panning camera would take the jump for a swipe.
        CameraObserve? observe = CameraObserve.Instance.Alive();
        observe?.EnableDisable(false);
        _cameraController?.Size(cameraData.SavedOrthographicSize, 0, null, Ease.Linear);
        _cameraController?.MoveTo(new Vector2(cameraData.SavedPosition.X, cameraData.SavedPosition.Y), 0, null, Ease.Linear);
        // The observer may be gone after these 0.05 seconds, so it is checked again.
        this.Wait(0.05f, () => observe.Alive()?.EnableDisable(true));
    }

    public void UpdatePersonStartupPositions()
    {
        foreach (LocPersStartupPos marker in _startupPersonPositions)
        {
            // Who has no saved place keeps the marker as it was set in the scene.
            if (!TryGetSavedPosition(marker.CharacterType, out Vector3 position))
                continue;

            marker.Owner.Position = position;
            _personPositionsWasUpdated = true;
        }
    }

    public void NotifyStartupPositionsUpdatedIfNeeded()
    {
        if (_personPositionsWasUpdated)
            LocPersonsHolder.Instance.Alive()?.HandleThatStartupPositionsWasUpdated();
    }

    public void SaveCurrentPersonPositions()
    {
        foreach (LocationPerson person in LocPersonsHolder.Instance?.GetAllNonStatic() ?? [])
            if (person.IsAlive())
                SaveCharacterPosition(person);
    }

    public void SaveCharacterPosition(LocationPerson person)
    {
        // A missing entry or Character is logged and passed over, so the loop goes on to the next
        // person. X and Y come from StandingPlace, Z from the object itself.
        if (_scenePositionData is null)
            Log.Write("ScenePositionSaver: _scenePositionData == null", this);
        else if (!person.Character.IsAlive())
            Log.Warn($"ScenePositionSaver: {person.Owner.Name} has no Character", this);
        else
            _scenePositionData.SaveCharacterPosition(person.Character.CharacterType, new Vector3(person.StandingPlace, person.Owner.Position.Z));
    }

    public void SaveCameraParameters()
    {
        // Without a camera the values saved before stay as they are.
        if (_scenePositionData is null || _cameraController?.Camera is not { } camera)
            return;

        _scenePositionData.CameraData.SavedPosition = camera.Owner.Position;
        _scenePositionData.CameraData.SavedOrthographicSize = camera.Size;
    }

    public void SaveDataToJson() => JsonData.Save(DataKey, _dataContainer);

    /// <summary>Nobody says goodbye before the power fails. By then it has found its place.</summary>
    private void HandlePutDown(LocationPerson person, Collider[] hits)
    {
        // Each putting down restarts the wait: one at 0 and one at 0.3 seconds give a single save
        // at 0.8. The camera values are not renewed here and go out as last stored.
        Stop(_saving);
        _saving = this.Wait(0.5f, () =>
        {
            SaveCurrentPersonPositions();
            SaveDataToJson();
        });
    }

    private void HandleShop(ShopSceneButtonGO button) => SaveAllRequiredData();
}
