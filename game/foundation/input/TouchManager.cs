namespace Leaflock.Game;

/// <summary>Tells of a drag that begins and ends on its object; the kinds derived from it decide when.</summary>
public class TouchManager : BaseSubscriber
{
    public event Action? OnBeginDrag;
    public event Action? OnCompleteDrag;

    protected void TellBeginDrag() => OnBeginDrag?.Invoke();

    protected void TellCompleteDrag() => OnCompleteDrag?.Invoke();
}
