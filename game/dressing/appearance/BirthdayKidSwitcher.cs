/*
 * Makes a figure one of two persons, depending on the saved hero and _birthdayKid. Set gives the
 * key and the usual clothes to AppereanceCharacter, which reads both in its first frame, and the
 * person to the puppet.
 */
using Leaflock.Game.DressingUp;

namespace Leaflock.Game;

/// <summary>The hero of the adventure is always the same of two figures; this one takes his place, or his brother's.</summary>
public sealed class BirthdayKidSwitcher : Component
{
    internal bool _birthdayKid;
    internal FigurePuppet _mainSkeletonAnimation = null!;
    internal AppereanceCharacter _appearence = null!;

    /// <summary>As the rig calls them.</summary>
    internal string _osko = nameof(CharacterType.Oskolan), _tavi = nameof(CharacterType.Tavi);
    internal BaseSetupData? _oskoSetupData, _taviSetupData;

    public void SetTavi() => Set(DressingUp.Character.Tavi, _tavi, _taviSetupData);

    public void SetOsko() => Set(DressingUp.Character.Osk, _osko, _oskoSetupData);

    protected override void OnConfigure()
    {
        _mainSkeletonAnimation ??= Owner.GetBelow<FigurePuppet>(alsoInactive: true)!;
        _appearence ??= Owner.GetBelow<AppereanceCharacter>(alsoInactive: true)!;
    }

    protected override void OnInitialized()
    {
        DressingUp.Character hero = GameDataSave.GetCurrentCharacterKey;
        // With any other hero the figure keeps the key, clothes and person it was set up with.
        if (hero is not (DressingUp.Character.Osk or DressingUp.Character.Tavi))
            return;

        // Read as (hero is Tavi) == _birthdayKid. With the flag on, the figure becomes the hero
        // himself; with it off, the other one: hero Osk and flag off give false == false, so Tavi.
        if (hero == DressingUp.Character.Tavi == _birthdayKid)
            SetTavi();
        else
            SetOsko();
    }

    private void Set(DressingUp.Character key, string person, BaseSetupData? clothes)
    {
        (_appearence.GetCharacterKey, _appearence.BaseSetup) = (key, clothes);
        _mainSkeletonAnimation.Become(person);
    }
}
