using System.Collections;

namespace Leaflock.Game;

/// <summary>Carries the button that shows everything there is to do. Finished tasks fly there.</summary>
public sealed class UIGlobalMissionsButtonPanel : UIPanelBase
{
    internal SceneObject _buttonTransform = null!;

    /// <summary>What flies to the button belongs here meanwhile.</summary>
    internal SceneObject _pFXSpawnPoint = null!;

    public static UIGlobalMissionsButtonPanel? Instance { get; private set; }

    public SceneObject ButtonTransform => _buttonTransform;
    public SceneObject PFXSpawnPoint => _pFXSpawnPoint;

    protected override void OnFirstFrame() => Instance = this;

    public void PlayPulseAnimation() => Run(IePlayPulse());

    public IEnumerator IePlayPulse() => _buttonTransform.IePulse();
}

/// <summary>Marks the button that opens the panel.</summary>
public sealed class UIGlobalMissionsButton : Component;
