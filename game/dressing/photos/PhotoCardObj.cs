/*
 * Shows a picture in a frame and reports clicks on it through OnSelected. The floating is left to
 * the animator: a bool switches it, and a random offset, set once at the start, is handed over
 * with it.
 */
namespace Leaflock.Game.PhotoMakerCamera;

/// <summary>A photo in its frame, which floats a little and can be tapped.</summary>
public sealed class PhotoCardObj : Component, IPointerClick
{
    private const string SoaringAnimationParameter = "IsSoaring", IdOffset = "Offset";

    internal Sprite _sprite = null!;
    internal Sprite _frame = null!;
    internal SortingGroup _sortingGroup = null!;
    internal Particles? _frameParticle;
    private Animator _animator = null!;

    public event Action<PhotoCardObj>? OnSelected;

    public void SetSprite(Picture sprite) => _sprite.Picture = sprite;

    public void SetFrame(Picture sprite)
    {
        _frame.Picture = sprite;
        // The particles are optional, and play anew with each frame that is set.
        _frameParticle.Alive()?.Play();
    }

    public void SetSortingOrder(int order) => _sortingGroup.Order = order;

    /// <summary>So that no two of them float alike.</summary>
    public void StartSoarAfterRandomDelay() => Owner.After(Dice.Share(), StartSoaringAnimation).RealTime();

    /// <summary>
    /// Also what the random delay ends in; calling it directly starts the floating without waiting.
    /// </summary>
    public void StartSoaringAnimation() => _animator.SetBool(SoaringAnimationParameter, true);

    public void StopSoaringAnimation() => _animator.SetBool(SoaringAnimationParameter, false);

    public void OnPointerClick(Pointer pointer) => OnSelected?.Invoke(this);

    protected override void OnInitialized()
    {
        _animator = Owner.Get<Animator>()!;
        // Set once for each card, so cards that start floating together can still differ.
        _animator.SetFloat(IdOffset, Dice.Share());
    }
}
