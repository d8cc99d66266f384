namespace Leaflock.Game;

/// <summary>Hears taps on its object, unless the control there is switched off.</summary>
public abstract class PointerClickBase : Component, IPointerClick
{
    private Control? selectable;

    public void OnPointerClick(Pointer pointer)
    {
        if (selectable is null or { CanBeUsed: true })
            Click(pointer);
    }

    public abstract void Click(Pointer eventData);

    protected override void OnInitialized() => selectable = Owner.Get<Control>();
}

/// <summary>Tells others of taps.</summary>
public class PointerClickHandler : PointerClickBase
{
    public event Action<Pointer>? click;

    public override void Click(Pointer eventData) => click?.Invoke(eventData);

    public PointerClickHandler OnClick(Action<Pointer> action)
    {
        click += action;
        return this;
    }
}
