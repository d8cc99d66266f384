using System.Collections.Concurrent;

namespace Leaflock.Host.Window;

/// <summary>Draws pictures on all cores. What the player is looking at goes before what a coming scene needs.</summary>
internal sealed class Workshop
{
    private readonly ConcurrentQueue<Order> _urgent = new(), _ahead = new();
    private readonly ConcurrentQueue<Done> _urgentDone = new(), _done = new();
    private readonly AutoResetEvent _news = new(false);

    public Order Paint(AtlasEntry entry, float scale, bool urgent)
    {
        Order order = new(entry, scale) { IsUrgent = urgent };
        Enqueue(order, urgent ? _urgent : _ahead);
        return order;
    }

    /// <summary>What was to be drawn in good time is needed now.</summary>
    public void Hurry(Order order)
    {
        if (order.IsUrgent)
            return;

        order.IsUrgent = true;
        Enqueue(order, _urgent);
    }

    public bool TryCollect(out Done done) => _urgentDone.TryDequeue(out done) || _done.TryDequeue(out done);

    /// <summary>Returns as soon as there may be something to collect.</summary>
    public void Wait(int milliseconds) => _news.WaitOne(milliseconds);

    private void Enqueue(Order order, ConcurrentQueue<Order> queue)
    {
        queue.Enqueue(order);
        ThreadPool.UnsafeQueueUserWorkItem(static shop => shop.PaintNext(), this, preferLocal: false);
    }

    private void PaintNext()
    {
        // One that was hurried stands in both queues.
        Order? order;
        do
        {
            if (!_urgent.TryDequeue(out order) && !_ahead.TryDequeue(out order))
                return;
        }
        while (!order.Begin());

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

        (order.IsUrgent ? _urgentDone : _done).Enqueue(new Done(order.Entry, order.Scale, raster, fault));
        _news.Set();
    }

    public readonly record struct Done(AtlasEntry Entry, float Scale, Raster? Raster, Exception? Fault);

    public sealed class Order(AtlasEntry entry, float scale)
    {
        private int _begun;

        public AtlasEntry Entry => entry;
        public float Scale => scale;
        public bool IsUrgent { get; set; }

        /// <summary>True for the first who asks.</summary>
        public bool Begin() => Interlocked.Exchange(ref _begun, 1) == 0;
    }
}
