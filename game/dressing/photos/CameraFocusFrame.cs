using System.Collections;

namespace Leaflock.Game.PhotoMakerCamera;

/// <summary>The viewfinder, whose corners come together for a photo.</summary>
public sealed class CameraFocusFrame : Component
{
    private const string TakePhotoTrigger = "TakePicture", ResetTrigger = "Reset";

    private Animator _animator = null!;

    /// <summary>Can be waited for.</summary>
    public Routine? PlayTakePhotoAnimation() => Run(TakePhotoAnimation());

    public Routine? ResetTakePhotoAnimation() => Run(ResetTransition());

    protected override void OnInitialized() => _animator = Owner.Get<Animator>()!;

    private IEnumerator TakePhotoAnimation()
    {
        yield return ResetTransition(TakePhotoTrigger);
        if (_animator.Graph is StateTable table)
            yield return Wait.Seconds(table.States.First(state => state.Name == table.State).Length);
    }

    private IEnumerator ResetTransition() => ResetTransition(ResetTrigger);

    /// <summary>States change from one frame to the next.</summary>
    private IEnumerator ResetTransition(string trigger)
    {
        _animator.SetTrigger(trigger);
        yield return null;
    }
}
