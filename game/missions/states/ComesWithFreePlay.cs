using System.Numerics;

namespace Leaflock.Game;

/// <summary>Part of the interface that would only distract before the player is free to do what he likes.</summary>
public sealed class ComesWithFreePlay : Component
{
    private const float GrowTime = 0.5f;

    protected override void OnInitialized()
    {
        if (Prefs.Has(GameLoopBehaviour.GameLoopKey))
            return;

        Owner.LocalScale = Vector3.Zero;
        GameLoopBehaviour.OnLaunchStateGameLoopBehaviour += Appear;
    }

    protected override void OnDestroyed() => GameLoopBehaviour.OnLaunchStateGameLoopBehaviour -= Appear;

    private void Appear()
    {
        GameLoopBehaviour.OnLaunchStateGameLoopBehaviour -= Appear;
        Owner.ScaleTo(1, GrowTime).Eased(Ease.BackOut);
    }
}
