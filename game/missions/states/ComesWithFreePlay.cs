using System.Numerics;

namespace Leaflock.Game;

/// <summary>Part of the interface that would only distract before the player is free to do what he likes.</summary>
public sealed class ComesWithFreePlay : Component
{
    private const float GrowTime = 0.5f;

    /// <summary>What the part is for; it may be needed earlier.</summary>
    internal UIPanelBase? _panel;

    protected override void OnInitialized()
    {
        if (Prefs.Has(GameLoopBehaviour.GameLoopKey))
            return;

        Owner.LocalScale = Vector3.Zero;
        GameLoopBehaviour.OnLaunchStateGameLoopBehaviour += Appear;
        if (_panel is not null)
            _panel.OnStartShowPanel += Appear;
    }

    protected override void OnDestroyed() => StopWaiting();

    private void Appear()
    {
        StopWaiting();
        Owner.ScaleTo(1, GrowTime).Eased(Ease.BackOut);
    }

    private void StopWaiting()
    {
        GameLoopBehaviour.OnLaunchStateGameLoopBehaviour -= Appear;
        if (_panel is not null)
            _panel.OnStartShowPanel -= Appear;
    }
}
