/*
 * Shows one level on the map and holds its record while the map is open. InitButton comes first:
 * it takes the level, the record and the pictures, and derives the status from them. Later the
 * panel hands over new results with SetDataStatus and changes the status with the Set methods,
 * which alter the record in memory but leave saving to the panel.
 */
namespace Leaflock.Game.Scripts.UI.LevelSelection;

/// <summary>A level on its map: locked, to be played next, or done with up to three stars.</summary>
public sealed class LevelSelectionButton : UIButtonBase
{
    internal Image _mainButtonImage = null!;
    internal UIOneStarAnimation[] _stars = [];
    internal Label _lvlText = null!;
    /// <summary>
    /// Null until InitButton has run, as are the level and its record, so no status can be shown
    /// before.
    /// </summary>
    private ButtonSpriteSettingsSO _buttonSpiteSettings = null!;
    private ButtonStatusType _currentStatus;
    private LevelBaseSO _levelSOToLoad = null!;
    private LevelData _currentLevelData = null!;

    /// <summary>Whatever its status.</summary>
    public event Action<LevelSelectionButton>? OnPlayableLevelSelected;

    /// <summary>So many stars light up now.</summary>
    public event Action<int>? OnStarsPlay;

    public LevelBaseSO LevelBaseSO => _levelSOToLoad;

    public LevelData LevelData => _currentLevelData;

    public ButtonStatusType ButtonStatus => _currentStatus;

    public bool IsNext => _currentStatus == ButtonStatusType.next;

    /// <summary>
    /// The next level doesn't count as open here; LevelButtonsPanel asks for IsNext first and
    /// treats the two differently.
    /// </summary>
    public bool IsOpen => _currentStatus is ButtonStatusType.open or ButtonStatusType.completed;

    public override void ButtonPressed() => OnPlayableLevelSelected?.Invoke(this);

    public void InitButton(LevelBaseSO level, LevelData data, ButtonSpriteSettingsSO sprites)
    {
        (_levelSOToLoad, _currentLevelData, _buttonSpiteSettings) = (level, data, sprites);
        _lvlText.Text = level.IndexInPanel.ToString();
        // A level done with 0 stars shows its empty stars, one not done shows none.
        AnimatedSetStars(data.Completed ? data.Stars : -1, fast: true);

        // The order decides. A bonus level opened by the player but not done becomes open, so it
        // doesn't compete for the place of the next level; one that is open from the start becomes
        // next.
        if (!level.OpenOnStart && !data.Open)
            InitButtonStatus(ButtonStatusType.closed);
        else if (data.Completed)
            SetComplited();
        else if (!level.OpenOnStart && IsBonusButton())
            SetOpen();
        else
            SetNext();
    }

    /// <summary>Shows a status.</summary>
    public void InitButtonStatus(ButtonStatusType status)
    {
        _currentStatus = status;
        _mainButtonImage.Picture = status switch
        {
            ButtonStatusType.open => _buttonSpiteSettings.open,
            ButtonStatusType.next => _buttonSpiteSettings.next,
            ButtonStatusType.completed => IsBonusButton() ? _buttonSpiteSettings.complitedBonus : _buttonSpiteSettings.complited,
            _ => _buttonSpiteSettings.closed,
        };
        // The pattern takes in both statuses, so a bonus button has no number in either of them.
        _lvlText.Owner.Active = !IsBonusButton() && status is ButtonStatusType.next or ButtonStatusType.completed;
        _lvlText.Tint = status == ButtonStatusType.next ? _buttonSpiteSettings.nextColor : _buttonSpiteSettings.completedColor;
    }

    public void SetNext()
    {
        // Kept in the record, so that the level is still unlocked after the panel has saved it.
        _currentLevelData.Open = true;
        InitButtonStatus(ButtonStatusType.next);
    }

    public void SetOpen()
    {
        _currentLevelData.Open = true;
        InitButtonStatus(ButtonStatusType.open);
    }

    /// <summary>
    /// Changes the look alone; Completed has to be set in the record already.
    /// </summary>
    public void SetComplited() => InitButtonStatus(ButtonStatusType.completed);

    /// <summary>Less than 0 hides them all.</summary>
    public void AnimatedSetStars(int count, bool fast)
    {
        // With 2 of 3 stars, fast sets two at once and hides the third; otherwise two are played
        // and the third stays as it was.
        ShowStars(count >= 0);
        for (int i = 0; i < _stars.Length; i++)
        {
            if (i < count && fast)
                _stars[i].PlayFast();
            else if (i < count)
                _stars[i].Play();
            else if (fast)
                _stars[i].Hide();
        }

        if (count > 0 && !fast)
            OnStarsPlay?.Invoke(Math.Min(count, _stars.Length));
    }

    public void ShowStars(bool show)
    {
        foreach (UIOneStarAnimation star in _stars)
            star.Owner.Active = show;
    }

    /// <summary>Takes over a result. Whoever has played a level may play it again.</summary>
    public void SetDataStatus(LevelData data)
    {
        // The caller's own object is marked and kept, not a copy. Nothing is redrawn until a
        // status is set.
        data.Open = true;
        _currentLevelData = data;
    }

    public bool IsBonusButton() => _levelSOToLoad.IsBonusLevel == BonusLevel.openForUsable;

    public bool TryToOpenBonusButton() => false;
}
