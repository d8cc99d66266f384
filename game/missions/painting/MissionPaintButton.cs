namespace Leaflock.Game;

/// <summary>A pot of paint in the room that can be tapped.</summary>
public sealed class MissionPaintButton : Component, IClickAsButtonOnMe
{
    internal PaintType _paintType;

    public event Action<MissionPaintButton>? OnButton;

    public PaintType PaintType => _paintType;

    public void Init() => Owner.Active = true;

    public void Hide() => Owner.Active = false;

    public void ClickAsButtonOnMe(FingerData fingerData) => OnButton?.Invoke(this);
}
