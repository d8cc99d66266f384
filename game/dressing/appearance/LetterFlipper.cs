/*
 * Shows one of two badge parts on the rig, according to the side its wearer looks to. Each OnDress
 * first runs InitLetter, which reads the part names of the new clothes, and then InitFlip, which
 * shows the right one. Later turns come in through FlipLetter, which does nothing until both slots
 * have been found.
 */
namespace Leaflock.Game;

/// <summary>A badge on somebody's clothes keeps the right way round when he turns: there is one for each side.</summary>
public sealed class LetterFlipper : Component
{
    private const string Left = "N_0", Right = "N_1";

    internal bool _initFlip = true;
    internal FigurePuppet _skeletonAnimation = null!;
    internal AppereanceCharacter _appereanceCharacter = null!;
    private string? _leftSideLetterAttachment, _rightSideLetterAttachment;
    private bool _isFound;

    /// <summary>Only one of the heroes has such clothes.</summary>
    public void InitLetter()
    {
        if (_appereanceCharacter.GetCharacterKey != DressingUp.Character.Osk)
        {
            Destroy();
            return;
        }

        // The names must be read before FlipLetter empties one of the slots, as they are needed to
        // fill it again.
        Rig rig = _skeletonAnimation.Rig;
        _isFound = rig.Data.HasSlot(Left) && rig.Data.HasSlot(Right);
        (_leftSideLetterAttachment, _rightSideLetterAttachment) = (rig.Part(Left), rig.Part(Right));
    }

    public void InitFlip()
    {
        // InitLetter may have destroyed this component just before, in the same OnDress.
        if (_initFlip && !IsDestroyed)
            FlipLetter(Owner.LocalScale.X >= 0 ? 1 : -1);
    }

    /// <param name="side">Less than 0 is to the left.</param>
    public void FlipLetter(int side)
    {
        if (!_isFound)
            return;

        _skeletonAnimation.Rig.SetPart(Left, side < 0 ? null : _leftSideLetterAttachment);
        _skeletonAnimation.Rig.SetPart(Right, side < 0 ? _rightSideLetterAttachment : null);
    }

    protected override void OnConfigure()
    {
        _appereanceCharacter ??= Owner.GetAbove<AppereanceCharacter>() ?? Owner.GetBelow<AppereanceCharacter>()!;
        _skeletonAnimation ??= Owner.GetBelow<FigurePuppet>(alsoInactive: true)!;
    }

    protected override void OnEnabled()
    {
        // The order counts: InitFlip relies on what InitLetter has found.
        _appereanceCharacter.OnDress += InitLetter;
        _appereanceCharacter.OnDress += InitFlip;
    }

    protected override void OnDisabled()
    {
        _appereanceCharacter.OnDress -= InitLetter;
        _appereanceCharacter.OnDress -= InitFlip;
    }
}
