namespace Leaflock.Game;

/// <summary>Lets any object take its turn among the boxes and panels.</summary>
public sealed class OrderedGameObject : Component, IOrderedView
{
    /// <summary>For authors; it always joins on top.</summary>
    internal int order;

    /// <summary>Off while the stack itself switches the object: that neither joins nor leaves.</summary>
    private bool naturalChange = true;

    public event Action? OnShown;
    public event Action? OnHide;

    public void OnVisibilityChanged(bool visible)
    {
        naturalChange = false;
        Owner.Active = visible;
        naturalChange = true;
        (visible ? OnShown : OnHide)?.Invoke();
    }

    protected override void OnEnabled()
    {
        if (naturalChange)
            this.AddView(0);
    }

    protected override void OnDisabled()
    {
        if (naturalChange)
            this.RemoveView();
    }

    protected override void OnDestroyed() => this.RemoveView();
}
