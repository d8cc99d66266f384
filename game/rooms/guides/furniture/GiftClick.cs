using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>The gift below the shapes: it hops when it is tapped.</summary>
public sealed class GiftClick : Component, IPointerClick
{
    private const float HopTime = 0.5f;
    private Tween? _hop;

    public event Action? OnClick;

    public void OnPointerClick(Pointer pointer)
    {
        ButtonClickSound.Play();
        _hop.KillIfValid(complete: true);
        _hop = Owner.PunchScale(new Vector3(0.2f), HopTime, 4);
        OnClick?.Invoke();
    }
}
