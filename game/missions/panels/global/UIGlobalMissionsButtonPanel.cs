using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Carries the button that shows everything there is to do. Finished tasks fly there; before free play it only comes to
/// catch them.
/// </summary>
public sealed class UIGlobalMissionsButtonPanel : UIPanelBase
{
    /// <summary>So long it can be seen what has become of a task.</summary>
    private const float CatchTime = 1.2f;

    internal SceneObject _buttonTransform = null!;

    /// <summary>What flies to the button belongs here meanwhile.</summary>
    internal SceneObject _pFXSpawnPoint = null!;

    public static UIGlobalMissionsButtonPanel? Instance { get; private set; }

    public SceneObject ButtonTransform => _buttonTransform;
    public SceneObject PFXSpawnPoint => _pFXSpawnPoint;

    private static bool IsFreePlay => Prefs.Has(GameLoopBehaviour.GameLoopKey);

    protected override void OnInitialized()
    {
        _autoShowOnStart = IsFreePlay;
        base.OnInitialized();
    }

    protected override void OnEnabled() => GameLoopBehaviour.OnLaunchStateGameLoopBehaviour += Come;

    protected override void OnFirstFrame() => Instance = this;

    protected override void OnDisabled() => GameLoopBehaviour.OnLaunchStateGameLoopBehaviour -= Come;

    public void PlayPulseAnimation()
    {
        Run(IePlayPulse());
        if (!IsFreePlay)
            this.DelayedCall(CatchTime, GoUnlessFree);
    }

    public IEnumerator IePlayPulse() => _buttonTransform.IePulse();

    /// <summary>Before the task sets off.</summary>
    internal void Come()
    {
        if (!IsShown)
            Show();
    }

    private void GoUnlessFree()
    {
        if (!IsFreePlay)
            Hide();
    }
}

/// <summary>Marks the button that opens the panel.</summary>
public sealed class UIGlobalMissionsButton : Component;
