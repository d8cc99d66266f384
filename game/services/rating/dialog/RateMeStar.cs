namespace Leaflock.Game;

/// <summary>A star that lies in its empty socket and only shows when it is lit.</summary>
public sealed class RateMeStar : StarScript
{
    internal Image _starChild = null!;

    protected override void SetActive(bool active) => _starChild.Enabled = active;
}
