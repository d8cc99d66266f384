using System.Collections;
using Leaflock.Game.Base;

namespace Leaflock.Game;

/// <summary>The view wanders through the empty new house, and the family's car drives up.</summary>
public sealed class ShowHouseIntroState : LevelStateBase
{
    private const float UnFadeDuration = 1;
    private const float Drive = 1.5f;

    /// <summary>A share of the way to the last view.</summary>
    private const float UntilStreetIsSeen = 0.4f;

    internal List<CutSceneCameraData> _cameraData = [];
    internal CameraController _cameraController = null!;
    internal SceneObject _carTransform = null!;
    internal SceneObject _carEndPosition = null!;

    /// <summary>What somebody says at the sight of all the empty rooms.</summary>
    internal string _line = "";
    private Queue<CutSceneCameraData> _cameraDataQueue = new();
    private Routine? _stateAwaiter;

    protected override void OnInitialized() => _cameraDataQueue = new Queue<CutSceneCameraData>(_cameraData);

    // The cover outlives the scene: whoever leaves while it is closed would never see the game again.
    protected override void OnDisabled() => FakeFade.Instance.DoUnfadeOnly(0);

    public override bool CanBeStared(out string reason)
    {
        reason = "show house";
        return true;
    }

    public override void EndStateLogic()
    {
        _cameraController.KillAllTweens();
        Stop(_stateAwaiter);
    }

    protected override void StateStartedLogic()
    {
        _cameraController.KillAllTweens();
        _carTransform.Active = false; // a wide window would show it waiting
        _stateAwaiter = Run(IeTour());
    }

    private IEnumerator IeTour()
    {
        yield return Wait.Seconds(1);
        yield return NextShot();
        FakeFade.Instance.DoUnfadeOnly(UnFadeDuration);
        yield return Wait.Seconds(1);
        AudioController.PlaySound(_line, StreamGroup.VOICE);
        yield return NextShot();
        yield return NextShot();

        // It drives into the picture: the street is seen only from farther away.
        _carTransform.Active = true;
        Tween wholeHouse = NextShot();
        _carTransform.MoveTo(_carEndPosition.Place, Drive).Delay(wholeHouse.Duration * UntilStreetIsSeen);
        yield return wholeHouse;
        yield return Wait.Seconds(0.5);
        SetCompleteState();
    }

    private Tween NextShot() => _cameraController.SetCameraToCamParam(_cameraDataQueue.Dequeue());
}
