using System.Collections.Concurrent;

namespace Leaflock.Host.Window;

/// <summary>Draws pictures on all cores. What the player is looking at goes before what a coming scene needs.</summary>
internal sealed class Workshop
{
    private readonly ConcurrentQueue<Order> _urgent = new(), _ahead = new();
    private readonly ConcurrentQueue<Done> _done = new();
    private readonly AutoResetEvent _news = new(false);

    public void Paint(AtlasEntry entry, float scale, bool urgent)
    {
        (urgent ? _urgent : _ahead).Enqueue(new Order(entry, scale));
        ThreadPool.UnsafeQueueUserWorkItem(static shop => shop.PaintNext(), this, preferLocal: false);
    }

    public bool TryCollect(out Done done) => _done.TryDequeue(out done);

    /// <summary>Returns as soon as there may be something to collect.</summary>
    public void Wait(int milliseconds) => _news.WaitOne(milliseconds);

    private void PaintNext()
    {
        if (!_urgent.TryDequeue(out Order order) && !_ahead.TryDequeue(out order))
            return;

        Raster? raster = null;
        Exception? fault = null;
        try
        {
            raster = order.Entry.Painter.Paint(order.Entry.Picture, order.Scale);
        }
        catch (Exception error)
        {
            fault = error;
        }

        _done.Enqueue(new Done(order.Entry, order.Scale, raster, fault));
        _news.Set();
    }

    public readonly record struct Done(AtlasEntry Entry, float Scale, Raster? Raster, Exception? Fault);

    private readonly record struct Order(AtlasEntry Entry, float Scale);
}
