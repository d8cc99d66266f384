using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// A tap on a cloud shows who thinks, and of what: the view takes in both, and the thing swells. It stays so near while
/// there is a cloud, so that the player can bring them together.
/// </summary>
public sealed class CloudWishTwoPointFocus : Component
{
    private const int FindTask = 2;
    private const float ViewTime = 1;
    private const float SwellTime = 0.25f;
    private const float Swelling = 1.1f;
    private const int Swellings = 6;

    /// <summary>The feet are told; people and clouds rise above them.</summary>
    private static readonly Vector2 _offset = new(0, 2);
    private const float _scaleOffset = 2;

    /// <summary>The one that was tapped last has the view.</summary>
    private static CloudWishTwoPointFocus? _latest;

    internal CloudWish _cloudWish = null!;
    private Sequence? _sequence;
    private SceneObject? _target1;
    private Vector2 _defTarg2Scale;
    private SceneObject? _target2;

    public SceneObject? Target2 { get => _target2; set => _target2 = value; }

    protected override void OnConfigure() => _cloudWish ??= Owner.Get<CloudWish>()!;

    protected override void OnEnabled()
    {
        _cloudWish.OnCloudClicked += HandleClicked;
        _cloudWish.OnShown += HandleShown;
    }

    protected override void OnDisabled()
    {
        _cloudWish.OnCloudClicked -= HandleClicked;
        _cloudWish.OnShown -= HandleShown;
    }

    public void SetTargets(SceneObject target1, SceneObject target2)
    {
        EndSwelling();
        (_target1, _target2) = (target1, target2);
        _defTarg2Scale = new Vector2(target2.LocalScale.X, target2.LocalScale.Y);
    }

    public void ResetTargets()
    {
        EndSwelling();
        _target1 = _target2 = null;
    }

    public void CameraFocus()
    {
        if (GameRemoteConfig.GetValue(ConfigKey.AB_find_task) != FindTask)
            Base.CameraController.Instance.Alive()?.FocusCameraOn(_target1, _target2, ViewTime, _offset, _scaleOffset);
    }

    private void HandleClicked()
    {
        if (Extensions.IsPointerOverUIObject() || !_target1.IsAlive() || !_target2.IsAlive())
            return;

        EndSwelling();
        _latest = this;
        CameraFocus();
        _sequence = new Sequence(_target2)
            .Wait(ViewTime)
            .Then(_target2.ScaleTo(new Vector3(_defTarg2Scale * Swelling, 1), SwellTime).Loops(Swellings, LoopKind.BackAndForth));
    }

    private void HandleShown(bool isShown)
    {
        if (isShown || _latest != this)
            return;

        _latest = null;
        Base.CameraController.Instance.Alive()?.EndFocus(ViewTime);
    }

    /// <summary>Whatever interrupts it, the thing gets its own size back.</summary>
    private void EndSwelling()
    {
        if (!_sequence.IsActiveTween())
            return;

        _sequence!.Kill();
        if (_target2.IsAlive())
            _target2.LocalScale = new Vector3(_defTarg2Scale, 1);
    }
}
