/*
 * Handles several doors and sprites as one entrance, passing each command on to all of them. Doors
 * set beforehand are kept, while the sprites are gathered anew at configuration, inactive ones
 * included. Instance is null until a door has been initialized, so callers must allow for that.
 */
namespace Leaflock.Game;

/// <summary>The front door through which the family comes home. People also walk behind it, so it is see-through.</summary>
public sealed class HouseEntranceDoor : Component
{
    internal IncomeMissionDoor[] _incomeMissionDoors = [];
    internal Sprite[] _sprites = [];

    public static HouseEntranceDoor? Instance { get; private set; }

    public IReadOnlyList<IncomeMissionDoor> Doors => _incomeMissionDoors;

    protected override void OnConfigure()
    {
        if (_incomeMissionDoors.Length == 0)
            _incomeMissionDoors = [.. Owner.GetAllBelow<IncomeMissionDoor>(alsoInactive: true)];
        _sprites = [.. Owner.GetAllBelow<Sprite>(alsoInactive: true)];
    }

    protected override void OnInitialized() => Instance = this;

    public void SetAlpha(float alpha)
    {
        foreach (Sprite part in _sprites)
            part.SetColorA(alpha);
    }

    public void Open()
    {
        // A door that already shows its open picture ignores the call, so it neither moves nor
        // sounds again.
        foreach (IncomeMissionDoor door in _incomeMissionDoors)
            door.Open();
    }

    public void Close()
    {
        foreach (IncomeMissionDoor door in _incomeMissionDoors)
            door.Close();
    }
}
