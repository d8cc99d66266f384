using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Scripts.UI.LevelSelection;

/// <summary>A map of levels. What was played since it was seen last is shown star by star, and the way on opens.</summary>
public sealed class LevelButtonsPanel : Component
{
    private const float Moment = 0.1f;

    internal SceneLevelsSettingsSO _sceneLevelsSettingsSO = null!;
    internal ITemplate<LevelSelectionButton> _buttonTemplate = null!;
    internal SceneObject _panelPivot = null!;

    /// <summary>Where the buttons lie, from the pivot; without any they all stay where the template has them.</summary>
    internal Vector2[] _places = [];
    private readonly List<LevelSelectionButton> _spawnedButtons = [];
    private LevelSelectionButton? _lastNextButton;
    private Routine? _update;

    public event Action<LevelBaseSO>? OnPlayableLevelSelected;

    public IReadOnlyList<LevelSelectionButton> Buttons => _spawnedButtons;

    private LevelSaveScene Game => _sceneLevelsSettingsSO.targetScene;

    protected override void OnFirstFrame() => Init();

    public void Init()
    {
        LoadLevelsButtonsPage(_sceneLevelsSettingsSO);
        foreach (LevelSelectionButton button in _spawnedButtons)
            button.OnPlayableLevelSelected += Select;
    }

    public void LoadLevelsButtonsPage(SceneLevelsSettingsSO settings)
    {
        _sceneLevelsSettingsSO = settings;
        foreach (LevelBaseSO level in settings.levelsSOArray)
            SpawnButton().InitButton(level, LevelSaveManager.LoadSceneLevelsData(Game, level), settings.buttonSpiteSettings);
        StartUpdate();
    }

    public LevelSelectionButton SpawnButton()
    {
        LevelSelectionButton button = _buttonTemplate.Spawn(_panelPivot);
        button.Owner.Active = true;
        if (_spawnedButtons.Count < _places.Length)
            button.RectTransform.Spot = _places[_spawnedButtons.Count];
        _spawnedButtons.Add(button);
        return button;
    }

    /// <summary>The first that waits to be played, or else the one after the last that is done.</summary>
    public LevelSelectionButton? GetNextButton()
    {
        if (_spawnedButtons.Find(static button => button.IsNext) is { } next)
            return next;

        for (int i = 1; i < _spawnedButtons.Count; i++)
            if (_spawnedButtons[i].ButtonStatus == ButtonStatusType.closed && _spawnedButtons[i - 1].ButtonStatus == ButtonStatusType.completed)
                return _spawnedButtons[i];
        return null;
    }

    /// <summary>Shows what has been saved meanwhile.</summary>
    public void ResetButtons()
    {
        foreach (LevelSelectionButton button in _spawnedButtons)
            button.InitButton(button.LevelBaseSO, LevelSaveManager.LoadSceneLevelsData(Game, button.LevelBaseSO), _sceneLevelsSettingsSO.buttonSpiteSettings);
        StartUpdate();
    }

    public IEnumerator IEAnimatedInit(SceneLevelsSettingsSO settings)
    {
        yield return Wait.Seconds(Moment);

        _lastNextButton = null;
        for (int i = 0; i < _spawnedButtons.Count; i++)
        {
            LevelSelectionButton button = _spawnedButtons[i];
            if (i > 0 && _lastNextButton == _spawnedButtons[i - 1])
                OpenTheWay(button);
            if (LevelSaveManager.LoadWaitAnimatedOnMaplevelsData(settings.targetScene, button.LevelBaseSO) is not { } result)
                continue;

            button.AnimatedSetStars(result.Stars, fast: false);
            yield return Wait.Seconds(Moment);

            if (button.IsNext)
            {
                button.SetDataStatus(result);
                button.SetComplited();
                _lastNextButton = button;
                yield return Wait.Seconds(Moment);
            }
            else if (button.IsOpen)
                TakeBetter(button, result);
        }

        yield return Wait.Seconds(2 * Moment);
        GetNextButton()?.SetNext();
        yield return Wait.Seconds(Moment);

        // In this order: a game that ends in between shows the results once more, and none is lost.
        foreach (LevelSelectionButton button in _spawnedButtons)
            LevelSaveManager.SaveLevelPassParam(settings.targetScene, button.LevelData);
        LevelSaveManager.ClearWaitAnimationOnMaplevelsDataList(settings.targetScene);
    }

    /// <summary>Bonus levels lie beside the way: the one behind them opens too.</summary>
    private void OpenTheWay(LevelSelectionButton button)
    {
        bool isBonus = button.IsBonusButton(), isDone = button.LevelData.Completed;
        _lastNextButton = isBonus ? button : null;
        if (isDone)
            return;

        if (isBonus)
            button.SetOpen();
        else
            button.SetNext();
    }

    /// <summary>Who plays a level again can win stars there, but not lose any.</summary>
    private static void TakeBetter(LevelSelectionButton button, LevelData result)
    {
        int stars = button.LevelData.Completed ? button.LevelData.Stars : -1;
        if (result.Stars < stars || result.Stars == stars && !button.IsBonusButton())
            return;

        button.SetDataStatus(result);
        if (result.Completed)
            button.SetComplited();
    }

    private void StartUpdate()
    {
        Stop(_update);
        _update = Run(IEAnimatedInit(_sceneLevelsSettingsSO));
    }

    private void Select(LevelSelectionButton button)
    {
        LevelSaveManager.SetSelectedLevel(button.LevelData);
        OnPlayableLevelSelected?.Invoke(button.LevelBaseSO);
    }
}
