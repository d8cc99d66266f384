namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>What can come between the raft and its goal.</summary>
public enum WayEvents { doplhins = 0, pirates = 1 }

/// <summary>A point of the journey at which something happens, once.</summary>
public sealed class TriggerPoint
{
    internal float triggerValue;
    internal bool isActed;
    internal WayEvents m_Event;

    public event Action<WayEvents>? onTrigger;

    public WayEvents SetEvent
    {
        set => m_Event = value;
    }

    public void Trigger()
    {
        onTrigger?.Invoke(m_Event);
        isActed = true;
    }
}
