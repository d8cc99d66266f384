using System.Collections.Concurrent;

namespace Leaflock.Host.Window;

/// <summary>Draws pictures on all cores. What the player is looking at goes before what a coming scene needs.</summary>
internal sealed class Workshop
{
    private readonly ConcurrentQueue<Order> _urgent = new(), _ahead = new();
    private readonly ConcurrentQueue<Order> _urgentDone = new(), _done = new();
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

    /// <summary>The next finished one that nobody has taken yet.</summary>
    public Order? Collect()
    {
        while (_urgentDone.TryDequeue(out Order? order) || _done.TryDequeue(out order))
            if (!order.IsTaken)
                return order;
        return null;
    }

    /// <summary>Returns as soon as something more may be finished.</summary>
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

        try
        {
            order.Raster = order.Entry.Painter.Paint(order.Entry.Picture, order.Scale);
        }
        catch (Exception error)
        {
            order.Fault = error;
        }

        order.IsDone = true;
        (order.IsUrgent ? _urgentDone : _done).Enqueue(order);
        _news.Set();
    }

    public sealed class Order(AtlasEntry entry, float scale)
    {
        private int _begun;
        private volatile bool _isDone;

        public AtlasEntry Entry => entry;
        public float Scale => scale;
        public bool IsUrgent { get; set; }

        /// <summary>None when there is nothing to see.</summary>
        public Raster? Raster { get; set; }

        public Exception? Fault { get; set; }

        /// <summary>The last that its worker writes.</summary>
        public bool IsDone { get => _isDone; set => _isDone = value; }

        /// <summary>It is on the card, though it may still stand in a queue.</summary>
        public bool IsTaken { get; set; }

        /// <summary>True for the first who asks.</summary>
        public bool Begin() => Interlocked.Exchange(ref _begun, 1) == 0;
    }
}
