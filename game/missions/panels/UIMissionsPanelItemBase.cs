/*
 * Holds what mission cards have in common: the mission, its optional images and labels, and the
 * events for a tap and for the booster. Init stores the mission and writes the room's name, and
 * derived cards can extend it and give Refresh a body. A press on the card raises
 * OnMissionSelected, while a press on the booster goes through HandleBooster to OnGetBooster.
 */
using System.Globalization;

namespace Leaflock.Game;

/// <summary>A mission in a panel.</summary>
public class UIMissionsPanelItemBase : UIButtonBase, IUsableItem, IUsableParamsHandler
{
    internal MissionSO? _missionSO;
    internal Image? _mainImage;
    internal Image? _imageBGNext;
    internal Image? _imageBGcompleted;
    internal Label? _price;
    internal Label? _textRoomName;
    internal Label? _textHeader;

    /// <summary>Finishes the mission at once. It works until the item is switched off for the first time.</summary>
    internal UIButtonBase? _boosterButton;

    public event Action? OnGetBooster;
    public event Action<UIMissionsPanelItemBase, MissionSO?>? OnMissionSelected;

    public MissionSO? MissionSO => _missionSO;
    public Image? MainImage => _mainImage;
    public Image? ImageBGNext => _imageBGNext;
    public Image? ImageBGcompleted => _imageBGcompleted;
    public Label? Textprice => _price;
    public Label? TexttextRoomName => _textRoomName;
    public Label? TexttextHeader => _textHeader;
    /// <summary>
    /// Until a mission is set, the item reports itself as unlocked by default.
    /// </summary>
    public virtual UsableType UsableType => _missionSO?.UsableType ?? UsableType.UnlockedByDefault;
    public virtual string Id => _missionSO?.Id ?? "";

    protected override void OnInitialized()
    {
        base.OnInitialized();
        if (_boosterButton is not null)
            _boosterButton.OnButtonPressed += HandleBooster;
    }

    protected override void OnDisabled()
    {
        if (_boosterButton is not null)
            _boosterButton.OnButtonPressed -= HandleBooster;
    }

    public override void ButtonPressed()
    {
        // The mission handed over is null when Init has not run, so listeners have to check it.
        OnMissionSelected?.Invoke(this, _missionSO);
        Log.Write($"ButtonPressed :: {Owner.Name} :: MissionSO - {_missionSO?.Name}", this);
    }

    public virtual IUsableItem GetParams() => this;

    /// <summary>
    /// The mission must not be null when the card has a room label, because RoomType is read
    /// without a check.
    /// </summary>
    public virtual void Init(MissionSO missionSO)
    {
        _missionSO = missionSO;
        if (_textRoomName is not null)
            _textRoomName.Text = missionSO.RoomType.ToString();
    }

    /// <summary>
    /// Nothing to redraw at this level; UIMissionsPanelItem overrides it to follow the mission's
    /// progress.
    /// </summary>
    public virtual void Refresh() { }

    public void InitDisableBoosterButton()
    {
        if (_boosterButton is not null)
            _boosterButton.Owner.Active = false;
    }

    /// <summary>
    /// Returns the card so that calls can be chained, even when there is no image to set.
    /// </summary>
    public UIMissionsPanelItemBase SetMainImage(Picture? sprite)
    {
        if (_mainImage is not null)
            _mainImage.Picture = sprite;
        return this;
    }

    public UIMissionsPanelItemBase SetPrice(int price)
    {
        // Invariant culture keeps the text the same in every language: 1500 becomes "1500",
        // without a separator.
        if (_price is not null)
            _price.Text = price.ToString(CultureInfo.InvariantCulture);
        return this;
    }

    /// <summary>
    /// The button serves the log only. OnGetBooster carries no argument, so a listener has to know
    /// which card it subscribed to.
    /// </summary>
    private void HandleBooster(UIButtonBase button)
    {
        Log.Write("_boosterButton_OnButtonPressed :: " + button.Owner.Name, this);
        OnGetBooster?.Invoke();
    }
}
