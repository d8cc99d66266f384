using System.Numerics;

namespace Leaflock.Game;

/// <summary>Another way to deal with what covers a piece of furniture.</summary>
public abstract class CoverVariation : CleaningVariation
{
    private Particles? _tools;

    internal WishCoverClear _parentWish = null!;

    protected override void OnValidate()
    {
        _parentWish ??= Owner.Get<WishCoverClear>()!;
        _parentWishBase ??= _parentWish;
    }

    protected override void StopEffects() => StopTools();

    /// <summary>Tools fly about before the furniture, also when the person has left.</summary>
    protected void PlayRepairToolsPfx(bool needToIncreaseByTwo = false)
    {
        if (_parentWish.GetDirt() is Cover cover)
            _tools = ParticlePlayer.Instance?.PlayRepairTools(
                cover.Owner.Position + _parentWish.OffsetForParticle, WishClearing.GroupOf(cover), _parentWish.ScaleForParticle, needToIncreaseByTwo);
    }

    /// <summary>Tools fly about behind the person.</summary>
    protected void PlayToolsBehindPerson(Vector3 offset)
    {
        int behind = (_locationPerson!.Character.SortingGroup?.Order ?? 0) - 1;
        _tools = ParticlePlayer.Instance?.PlayRepairTools(_parentWish.GetPreloadObjectPosition() + offset, behind);
    }

    protected void StopTools()
    {
        ParticlePlayer.Instance?.StopParticle(_tools);
        _tools = null;
    }
}
