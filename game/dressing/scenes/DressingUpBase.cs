using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// A dressing room: a column with things of one kind to put on, and those who wear them. Whoever takes too long is told
/// again what to do.
/// </summary>
public abstract partial class DressingUpBase : Component
{
    public const string TUTORIAL_COMPLETE_KEY = "IS_TUTORIAL_COMPLETE";

    private protected const string _clothTypePressSound = "SFX_click_on_element_group", _clothPanelsSound = "SFX_kit_selection_panel_whoosh";
    private protected const string _applyButtonShowSound = "SFX_green_button_appearance", _dressSound = "SFX_pirates_cloth_in", _changeCharacterSound = "SFX_player_change";
    private protected const string introSound = "qx_hb_16", hintSound = "qx_hb_15";
    private protected const float panelShowTime = 0.2f, panelHideTime = 0.1f, panelStartScrollTime = 1, scrollDelay = 0.3f;
    private protected const float ApplyTime = 0.25f, ApplySize = 0.8f;
    private const string Refused = "Signal_No", Paid = "SFX_Remove_coins";

    internal Button applyButton = null!;
    internal MinigamesMap.ProgressMap? map;
    internal float hintSoundCooldown = 10;
    internal Scenes nextScene;
    internal SceneObject? balanceCounter;
    internal ClothTypes currentType;
    internal DressingUpScene.CharactersChanger charactersSwitcher = null!;
    internal ClothInfo[] clothInfo = [];
    internal AppereanceCharacter currentCharacter = null!;
    internal Routine? hintSoundRoutine;
    internal bool _hintComplete;

    /// <summary>Whatever is put on is remembered at once, also when the player leaves without the green button.</summary>
    internal bool _savesEachChange;

    /// <summary>Bursts round whoever has put something on.</summary>
    internal Particles? _dressEffect;

    public static bool IsTutorialCompleteBefore => Prefs.Has(TUTORIAL_COMPLETE_KEY) && Prefs.GetInt(TUTORIAL_COMPLETE_KEY) == 1;

    /// <summary>From here on a change of clothes is the player's own.</summary>
    public bool IsPlayersTurn { get; private protected set; }

    public void RandomCharactersDressing()
    {
        foreach (AppereanceCharacter one in charactersSwitcher.GetAllCharacters)
            one.SetSetup(GetRandomSetup(one.GetCharacterKey), dress: true);
    }

    /// <summary>One thing of each kind; nothing for somebody without clothes of his own.</summary>
    public ClothElement[] GetRandomSetup(DressingUp.Character key) =>
        Array.Find(clothInfo, info => info.GetCharacterKey == key)?.GetRandomClothSetup() ?? [];

    public void ApplyButtonActivation(bool isShown)
    {
        applyButton.Enabled = false;
        applyButton.Owner.KillTweens();
        if (isShown)
            AudioController.PlaySound(_applyButtonShowSound);
        Tween growth = applyButton.Owner.ScaleTo(isShown ? ApplySize : 0, ApplyTime).Eased(Ease.Linear);
        if (isShown)
            growth.OnComplete(() => applyButton.Enabled = true);
    }

    /// <summary>The way to the next scene.</summary>
    public IEnumerator GameCompleteRoutine()
    {
        yield return IeSayGoodbye();
        if (map.IsAlive())
            yield return map.ShowResult();
        yield return Wait.Seconds(1);
        SceneLoader.GoTo(nextScene);
    }

    public void SaveCharacterAppereance() => currentCharacter.SaveAppereance();

    public void PlayHintSound()
    {
        AudioController.PlaySound(hintSound, StreamGroup.VOICE);
        RestartHintSoundRoutine();
    }

    public void RestartHintSoundRoutine()
    {
        StopHintSound();
        hintSoundRoutine = Run(IeWait());

        IEnumerator IeWait()
        {
            yield return Wait.Seconds(hintSoundCooldown);
            PlayHintSound();
        }
    }

    public void StopHintSound() => Stop(hintSoundRoutine);

    /// <summary>Puts something on the one in front, who likes it.</summary>
    public virtual void DressCharacter(ClothElement element)
    {
        charactersSwitcher.PlayCheckAnimation(element.GetClothType);
        charactersSwitcher.GetCurrentCharacter.SetClothElement(new ClothElement(element.GetSkins, element.GetClothType), dress: true);
    }

    public void ElementButtonPressHandler(ClothElementButton button)
    {
        RestartHintSoundRoutine();
        if (button.ClothData is not { } data)
            return;

        if (data.IsPaid)
        {
            PaidPressHandler(data);
            return;
        }

        PutOn(data);
        SelectElementButton(button);
    }

    /// <summary>Bought once, it costs nothing any more.</summary>
    public void PaidPressHandler(ClothElementData data)
    {
        if (data.IsLocked)
        {
            if (!BalanceManager.SpendBalance(data.GetPrice))
            {
                AudioController.PlaySound(Refused, StreamGroup.VOICE);
                GetButton(data)?.Refuse();
                return;
            }

            // Asked for in the same frame, money and garment reach the disk together.
            data.Locking(false);
            Prefs.Flush();
            AudioController.PlaySound(Paid);
        }

        PutOn(data);
        SelectElementButton(GetButton(data));
    }

    /// <summary>Before the map is shown.</summary>
    private protected abstract IEnumerator IeSayGoodbye();

    private void PutOn(ClothElementData data)
    {
        AudioController.PlaySound(_dressSound);
        _dressEffect?.Play();
        DressCharacter(data.GetClothElement);
        currentCharacter.Owner.Get<Twirl>()?.Play();
        if (_savesEachChange)
            SaveCharacterAppereance();
    }
}
