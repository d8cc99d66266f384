namespace Leaflock.Game;

/// <summary>The sliding doors through which the family comes in for the first time.</summary>
public sealed class SupermarketEntrance : Component
{
    /// <summary>Cuts off what of the people outside isn't seen through the doors.</summary>
    internal SceneObject _doorArchMask = null!;
    internal SceneObject _defaultDoors = null!;

    /// <summary>Those that slide.</summary>
    internal SceneObject _doorsWithIso = null!;
    internal List<SupermarketDoor> _doors = [];
    private static SupermarketEntrance? _instance;

    public static SupermarketEntrance? Instance => _instance.Alive();

    protected override void OnInitialized()
    {
        if (Instance is { } other && other != this)
            Owner.Destroy();
        else
            _instance = this;
    }

    public void Open()
    {
        AudioController.PlaySound("SFX_sliding_doors");
        foreach (SupermarketDoor door in _doors)
            door.Open();
    }

    public void Close()
    {
        AudioController.PlaySound("SFX_sliding_doors");
        foreach (SupermarketDoor door in _doors)
            door.Close();
        this.Wait(SupermarketDoor.TweenMoveDuration, SwitchToDefaultState);
    }

    public void SwitchToDefaultState()
    {
        _defaultDoors.Active = true;
        _doorArchMask.Active = false;
        _doorsWithIso.Active = false;
    }
}
