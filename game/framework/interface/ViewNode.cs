namespace Leaflock.Game;

/// <summary>One entry in the stack of views. It never keeps its view alive.</summary>
public sealed class ViewNode(IOrderedView view, int order)
{
    /// <summary>The entry above; for the top one, the lowest of all.</summary>
    internal ViewNode high = null!;
    internal ViewNode? low;
    internal readonly int order = order;
    private readonly WeakReference<IOrderedView> weakVal = new(view);
    private bool visible;

    public IOrderedView? value => weakVal.TryGetTarget(out IOrderedView? view) ? view.Alive() : null;
    public ViewNode? up => high.low == this ? high : null;
    public ViewNode? Next => up;
    public ViewNode? down => low;
    public ViewNode? Previous => low;

    /// <summary>Also while the view is going: that is when it leaves the stack.</summary>
    public bool Equals(IOrderedView view) => weakVal.TryGetTarget(out IOrderedView? own) && ReferenceEquals(own, view);

    /// <summary>Directly below this one.</summary>
    public ViewNode InsertAfter(IOrderedView view, int order)
    {
        ViewNode added = new(view, order) { high = this, low = low };
        if (low is not null)
            low.high = added;
        else
            OrderedViewsManager.topNode!.high = added;
        low = added;
        return added;
    }

    /// <summary>Directly above this one.</summary>
    public ViewNode InsertBefore(IOrderedView view, int order)
    {
        if (up is { } above)
            return above.InsertAfter(view, order);

        ViewNode added = new(view, order) { high = high, low = this };
        high = added;
        OrderedViewsManager.topNode = added;
        return added;
    }

    /// <summary>False when the view is gone or failed.</summary>
    public bool TryVisibilityChange(bool visible, bool force = false)
    {
        if (value is not { } view)
            return false;
        if (!force && this.visible == visible)
            return true;

        this.visible = visible;
        try
        {
            view.OnVisibilityChanged(visible);
            return true;
        }
        catch (Exception error)
        {
            Utils.LogException(error, "Ordered View");
            return false;
        }
    }

    public bool IsLost()
    {
        if (value is not null)
            return false;

        Log.Warn($"Ordered Views: The view with order {order} was removed from memory before `this.RemoveView()` was called.\n"
            + "Please check if you forgot to call `this.RemoveView()` in the view's life cycle.");
        return true;
    }

    /// <summary>Tells whether it was the top one.</summary>
    public bool Delete()
    {
        ViewNode top = OrderedViewsManager.topNode!;
        if (this == top)
        {
            if (low is not null)
                low.high = high;
            OrderedViewsManager.topNode = low;
            return true;
        }

        high.low = low;
        if (low is not null)
            low.high = high;
        else
            top.high = high;
        return false;
    }
}
