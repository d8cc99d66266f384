using System.Collections;

namespace Leaflock.Game;

/// <summary>The OK button that comes down on its rope.</summary>
public class MoveButtonOnRope : Component
{
    private const float DelayOfParticle = 2;
    private const float RestAfterClick = 1.5f;

    private static readonly int ClickHash = Animator.Hash("Click");
    private static readonly int ShowedHash = Animator.Hash("IsShowed");

    internal Animator _animator = null!;
    internal Particles _particle = null!;
    internal Button _myButton = null!;
    internal SceneObject _goSkeleton = null!;
    private bool _canClick = true;
    private Routine? _resetClick;
    private Routine? _startParticle;

    /// <summary>Any button on a rope.</summary>
    public static event Action? OnSClick;

    public event Action? OnClick;

    public static MoveButtonOnRope? Instance { get; private set; }

    public void ShowButton(bool needParticle)
    {
        AudioController.PlaySound("SFX_appearance_ok_button");
        _canClick = true;
        _myButton.Show();
        _goSkeleton.Active = true;
        _myButton.Enabled = true;
        _animator.SetBool(ShowedHash, true);
        Stop(_startParticle);
        if (needParticle)
            _startParticle = Run(IeStartParticle());
    }

    public void HideButton()
    {
        StopParticle();
        Stop(_resetClick);
        _myButton.Enabled = false;
        _myButton.Hide();
        _canClick = false;
        _animator.SetBool(ClickHash, false);
        _animator.SetBool(ShowedHash, false);
    }

    protected override void OnInitialized()
    {
        _particle.Owner.Active = false;
        _myButton.Hide();
        _goSkeleton.Active = false;
        Instance = this;
    }

    protected override void OnEnabled()
    {
        _myButton.Add(Click);
        _myButton.Add(StopParticle);
    }

    protected override void OnDisabled()
    {
        _myButton.Remove(Click);
        _myButton.Remove(StopParticle);
    }

    private void Click()
    {
        if (!_canClick)
            return;

        _canClick = false;
        _animator.SetTrigger(ClickHash);
        _resetClick = Run(IeResetClick());
        OnSClick?.Invoke();
        OnClick?.Invoke();
    }

    private void StopParticle()
    {
        _particle.Stop(clear: true);
        _particle.Owner.Active = false;
    }

    private IEnumerator IeResetClick()
    {
        yield return Wait.Seconds(RestAfterClick);
        _canClick = true;
    }

    private IEnumerator IeStartParticle()
    {
        yield return Wait.Seconds(DelayOfParticle);
        if (!_canClick)
            yield break;

        _particle.Owner.Active = true;
        _particle.Play();
    }
}
