namespace Leaflock.Game;

/// <summary>An activity at a piece with a door that swings, and perhaps a drawer besides.</summary>
public abstract class WishDoor : WishBox
{
    internal CommodeDoorAnimation? _animatedDoor;
    private Routine? _ieDoor;

    protected bool _inDoorAnimation { get; private set; }
    protected bool _animatedDoorIsOpen { get; private set; }

    protected override void OnDisabled() => ShutDoor();

    /// <summary>Opens it when it is closed, and closes it when it is open.</summary>
    /// <returns>The seconds that it takes.</returns>
    public float PlayAnimatedDoor()
    {
        _inDoorAnimation = true;
        float seconds = _animatedDoor!.StartAnimation(!_animatedDoorIsOpen);
        _ieDoor = this.Wait(seconds, () =>
        {
            _inDoorAnimation = false;
            _animatedDoorIsOpen = !_animatedDoorIsOpen;
        });
        return seconds;
    }

    /// <summary>At once, also in the middle of its way.</summary>
    protected void ShutDoor()
    {
        Stop(_ieDoor);
        _inDoorAnimation = _animatedDoorIsOpen = false;
        _animatedDoor.Alive()?.BreakAnimation();
    }
}
