/*
 * Gives a coin picture a size and a state, so that a mission's card can look it up by state and
 * switch it.
 */
namespace Leaflock.Game;

public enum CoinsImageType { Small = 0, Middle = 1, Big = 2 }

public enum CoinsImageState { Active = 0, Grey = 1 }

/// <summary>One of the pictures of what a mission brings.</summary>
public sealed class UIMissionsPanelItemCoinsImage : Component
{
    internal CoinsImageType _coinsImageType;
    internal CoinsImageState _coinsImageState;
    internal Image _coinsImage = null!;

    public CoinsImageType CoinsImageType => _coinsImageType;
    public CoinsImageState CoinsImageState => _coinsImageState;

    /// <summary>
    /// Unless an image is assigned beforehand, the owner must carry one, as Enable uses it
    /// unchecked.
    /// </summary>
    protected override void OnConfigure() => _coinsImage ??= Owner.Get<Image>()!;

    public void Enable() => _coinsImage.Enabled = true;

    public void Disable() => _coinsImage.Enabled = false;
}
