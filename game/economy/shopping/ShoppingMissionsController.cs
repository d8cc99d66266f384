/*
 * Passes missions on to the shared buffer and starts those that may be started. The buffer decides
 * what counts as already added, and it is fetched at initialization, so Add and Has rely on that
 * having run.
 */
namespace Leaflock.Game;

/// <summary>Puts what is to be bought for a room onto the shopping list, and shows it in the room.</summary>
public sealed class ShoppingMissionsController : Component
{
    private readonly List<ShoppingMissionSO> _sequence = [];
    private ShoppingMissionBufferController? _buffer;

    public event Action<ShoppingMissionSO>? OnMissionStarted;

    protected override void OnInitialized() => _buffer = ShoppingMissionBufferController.Instance;

    public void Add(ShoppingMissionSO mission)
    {
        if (Has(mission))
            return;

        _sequence.Add(mission);
        _buffer?.AddMission(mission);
    }

    public bool Has(ShoppingMissionSO mission)
    {
        if (_buffer is null)
            Log.Write($"<color=yellow> {Owner} ___ Buffer null </color>", this);
        return _buffer?.Has(mission) == true;
    }

    public void StartUncompletedMissions()
    {
        // Goes through a copy, so a start may change the buffer's list without breaking the loop.
        foreach (ShoppingMissionSO mission in _buffer?.Missions.ToArray() ?? [])
        {
            if (!mission.IsMissionCanBeStarted(out _))
                continue;

            mission.StartMissionLogic();
            // Raised after the start, when the mission's wanted list is up to date for listeners
            // that read it.
            OnMissionStarted?.Invoke(mission);
        }
    }
}
