namespace Leaflock.Game;

/// <summary>The row of stars moves until one of them is chosen.</summary>
public sealed class RateMeStarsBlockAnimator : Component
{
    internal Animator _animator = null!;

    protected override void OnEnabled() => StarScript.OnStarClicked += Rest;

    protected override void OnDisabled() => StarScript.OnStarClicked -= Rest;

    private void Rest(bool positive, float xOffset) => _animator.Play("Disabled");
}
