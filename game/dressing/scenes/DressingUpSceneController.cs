using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// The boys are dressed for an adventure, one after the other: kinds of clothes on the left, clothes on the right, and a
/// green button when one is ready. Whoever is here for the first time is led by the hand.
/// </summary>
public sealed partial class DressingUpSceneController : DressingUpBase
{
    private const float NextDelay = 0.5f, ApplyDelay = 0.3f, Goodbye = 1.1f;

    internal SceneObject _dressingCanvas = null!;
    internal Button _applyButton = null!;
    internal Animator? _applyButtonAnimator;
    internal Particles? _applyParticles;
    internal float applyButtonShowDelay = 5;
    internal int applyButtonTaps, applyButtonNeedTaps;
    internal Routine? applyButtonShowDelayer;

    /// <summary>Off, the button only brings the next one, and something else ends the scene.</summary>
    internal bool _applyEnds = true;

    public event Action? OnCharacterChange;

    /// <summary>For other rooms that need the place of the two columns.</summary>
    public static event Action? OnHideTypePanel, OnHideElementPanel;

    /// <summary>What comes at the end, instead of the next scene.</summary>
    public Action? OnComplete { get; set; }

    public static void AskHideTypePanel() => OnHideTypePanel?.Invoke();

    public static void AskHideElementPanel() => OnHideElementPanel?.Invoke();

    public AppereanceCharacter[] GetDressingCharacters() => charactersSwitcher.GetAllCharacters;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _tutorial.OnTutorialComplete += TutorialCompleteHandler;
        applyButton.OnClick += ApplyButtonPressHandler;
        foreach (ClothTypeButton button in _clothTypeButtons)
            button.OnTap += TypeButtonPressHandler;
        charactersSwitcher.OnCharacterChange += ChangeCharacterHandler;
        OnHideTypePanel += HideTypePanel;
        OnHideElementPanel += HideElementPanel;
    }

    protected override void OnFirstFrame()
    {
        SetContentInteraction(false);
        TaviOsko.Pirates.IslandWay.LevelTimer.ClearTime();
        applyButtonNeedTaps = charactersSwitcher.characters.Length;
        if (balanceCounter is not null)
            balanceCounter.Active = true;
        charactersSwitcher.Initialize();
        currentCharacter = charactersSwitcher.GetCurrentCharacter;
        _showTutorial = !IsTutorialCompleteBefore;
        if (_showTutorial)
        {
            TutorialRandomDress();
            StartTutorial(_tutorial);
        }
        else
        {
            RandomCharactersDressing();
            ApplyButtonActivation(false);
            RestartApplyDelay();
        }

        ChangeCharacterHandler(charactersSwitcher);
        TypeButtonPressHandler(_clothTypeButtons[0]);
        AudioController.PlaySound(introSound, StreamGroup.VOICE);
        RestartHintSoundRoutine();
        ShowClothTypesPanel();
        ShowClothElementsPanel();
        AdsManager.HideSmallBanner();
        IsPlayersTurn = true;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _tutorial.OnTutorialComplete -= TutorialCompleteHandler;
        applyButton.OnClick -= ApplyButtonPressHandler;
        foreach (ClothTypeButton button in _clothTypeButtons)
            button.OnTap -= TypeButtonPressHandler;
        charactersSwitcher.OnCharacterChange -= ChangeCharacterHandler;
        OnHideTypePanel -= HideTypePanel;
        OnHideElementPanel -= HideElementPanel;
    }

    public void ChangeCharacterHandler(DressingUpScene.CharactersChanger carousel)
    {
        AudioController.PlaySound(_changeCharacterSound);
        SaveCharacterAppereance();
        currentCharacter = carousel.GetCurrentCharacter;
        ShowClothElementsPanel();
        ChangeClothElementsContent(currentType);
        OnCharacterChange?.Invoke();
    }

    /// <summary>One is ready: the next comes, or the journey begins.</summary>
    public void ApplyButtonPressHandler()
    {
        SaveCharacterAppereance();
        RestartHintSoundRoutine();
        applyButtonTaps++;
        if (applyButtonTaps >= applyButtonNeedTaps)
        {
            Finish();
            return;
        }

        charactersSwitcher.ChangeCharacter();
        bool isLast = applyButtonTaps == applyButtonNeedTaps - 1;
        if (isLast)
            charactersSwitcher.IsInteractible = true;
        ApplyButtonActivation(false);
        applyButtonShowDelay = NextDelay;
        if (_applyEnds || !isLast)
            RestartApplyDelay();
    }

    public IEnumerator ApplyButtonShowDelayer()
    {
        yield return Wait.Seconds(ApplyDelay);
        SceneObject button = _applyButton.Owner;
        button.Active = true;
        _applyButton.Enabled = true;
        button.KillTweens();
        button.ScaleTo(ApplySize, ApplyTime).Eased(Ease.BackOut);
        yield return Wait.Seconds(applyButtonShowDelay);
        _applyButtonAnimator?.Enable();
        _applyParticles?.Play();
    }

    /// <summary>Neither the guide's voice nor the green button comes any more by itself.</summary>
    public void StopRoutines()
    {
        StopHintSound();
        Stop(applyButtonShowDelayer);
    }

    private void RestartApplyDelay()
    {
        Stop(applyButtonShowDelayer);
        applyButtonShowDelayer = Run(ApplyButtonShowDelayer());
    }

    /// <summary>The columns go, and both are glad of how they look.</summary>
    private protected override IEnumerator IeSayGoodbye()
    {
        StopRoutines();
        ApplyButtonActivation(false);
        Slide(_clothTypesPanel, typesPanelHidePoint, panelShowTime);
        Slide(_clothElementsPanel, elementsPanelHidePoint, panelShowTime);
        charactersSwitcher.Cheer();
        yield return Wait.Seconds(Goodbye);
        _dressingCanvas.Active = false;
    }

    private void Finish()
    {
        SetContentInteraction(false);
        applyButton.Interactable = false;
        SetTypesInteraction(false);
        charactersSwitcher.IsInteractible = false;
        if (OnComplete is not null)
            OnComplete();
        else
            Run(GameCompleteRoutine());
    }
}
