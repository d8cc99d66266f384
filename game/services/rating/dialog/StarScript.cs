namespace Leaflock.Game;

/// <summary>One of the stars in a row: a tap lights it and all to its left.</summary>
public class StarScript : PointerClickBase
{
    private const float InactiveAlpha = 100 / 255f;

    internal bool positive;
    internal Image? starImage;

    /// <summary>Whether the star is a good answer, and where it stands.</summary>
    public static event Action<bool, float>? OnStarClicked;

    public override void Click(Pointer eventData) => OnStarClicked?.Invoke(positive, Owner.Place.X);

    protected override void OnInitialized()
    {
        base.OnInitialized();
        starImage ??= Owner.Get<Image>();
    }

    protected override void OnEnabled()
    {
        SetActive(false);
        OnStarClicked += Follow;
    }

    protected override void OnDisabled() => OnStarClicked -= Follow;

    protected virtual void SetActive(bool active)
    {
        if (starImage is not null)
            starImage.Tint = starImage.Tint.Fade(active ? 1 : InactiveAlpha);
    }

    private void Follow(bool positive, float xOffset) => SetActive(Owner.Place.X <= xOffset);
}
