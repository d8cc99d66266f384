using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Writes a line that can't be overlooked when a foot meets the ball. The method is named as the call is.</summary>
public sealed class TestAnim : Component
{
    private Animator? _animator;

    protected override void OnEnabled()
    {
        _animator = Owner.Get<Animator>();
        if (_animator is not null)
            _animator.OnEvent += Call;
    }

    protected override void OnDisabled()
    {
        if (_animator is not null)
            _animator.OnEvent -= Call;
    }

    public void hitBallFront() => Log.Write("<color=black>11111111111111111111111111</color>", this);

    private void Call(string name)
    {
        if (name == nameof(hitBallFront))
            hitBallFront();
    }
}
