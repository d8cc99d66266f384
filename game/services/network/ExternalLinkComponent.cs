namespace Leaflock.Game;

/// <summary>A way out of the game that gives place to whatever lies over it.</summary>
public interface IExternalLinkView : IOrderedView
{
    bool IsStatic { get; }

    void Show(bool visible);
}

/// <summary>Shows and hides a link together with the boxes and panels of the game.</summary>
public sealed class ExternalLinkComponent : Component, IExternalLinkView
{
    private const int StaticOrder = -100;

    /// <summary>Below everything else; otherwise it comes on top.</summary>
    internal bool is_static;

    public event Action? OnExternalLinkShow;
    public event Action? OnExternalLinkHide;

    public bool IsStatic => is_static;

    public void Show(bool visible) => (visible ? OnExternalLinkShow : OnExternalLinkHide)?.Invoke();

    public void OnVisibilityChanged(bool visible) => Show(visible);

    protected override void OnEnabled() => this.AddView(is_static ? StaticOrder : 0);

    protected override void OnDisabled() => this.RemoveView();
}

/// <summary>The list that links once were in; the ordered views have taken its place.</summary>
public static class ExternalLinksManager
{
    public static void AddLink(IExternalLinkView view) { }

    public static void DeleteLink(IExternalLinkView view) { }
}
