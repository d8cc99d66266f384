namespace Leaflock.Game;

/// <summary>Gives the answer. It waits until there is a star.</summary>
public sealed class RateButtonScript : Component, IPointerClick
{
    /// <summary>Without stars to choose from, a press is a good answer.</summary>
    internal bool ignoreStars;

    internal Animator? animator;
    internal Button btn = null!;

    public static event Action? OnRateClicked;

    public void OnPointerClick(Pointer pointer)
    {
        if (ignoreStars)
            RateMeModule.SetPositive();
        if (btn.CanBeUsed)
            OnRateClicked?.Invoke();
    }

    protected override void OnConfigure() => btn ??= Owner.Get<Button>()!;

    protected override void OnEnabled()
    {
        if (ignoreStars)
            return;

        SetUsable(false);
        StarScript.OnStarClicked += Wake;
    }

    protected override void OnDisabled() => StarScript.OnStarClicked -= Wake;

    private void Wake(bool positive, float xOffset) => SetUsable(true);

    private void SetUsable(bool usable)
    {
        btn.Interactable = usable;
        if (animator is not null)
            animator.Enabled = usable;
    }
}
