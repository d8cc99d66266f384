/*
 * Draws a mission's card as waiting, next or done. Refresh picks the waiting or done look from
 * whether the mission was passed, and SetMeNext lays the look of the next mission over it, so it
 * has to come after Init or Refresh. InitImageHeader can put a room's picture in place of the
 * texts. Images are optional: Show skips those that are null.
 */
namespace Leaflock.Game;

/// <summary>A mission as a card: grey while it waits, bright when it is next, with its coins when it is done.</summary>
public sealed partial class UIMissionsPanelItem : UIMissionsPanelItemBase
{
    internal List<UIMissionsPanelItemCoinsImage> _uIMissionsPanelItemCoinsImages = [];
    internal Image? _imagePriceBG;
    internal Image? _mainImageGrey;
    internal Image? _imagePriceBGGrey;
    internal Particles? _pfxCompleted;

    /// <summary>All that is pale while the mission has to wait, and what says that it is done.</summary>
    internal ElementGroup? _waitingLook;
    internal Image? _tick;
    internal Image? _imageHeader;
    internal List<ImageTop> _images = [];

    /// <summary>Give way to the picture of a room.</summary>
    internal List<Label> _texts = [];
    private const float PaleAlpha = 0.55f;
    /// <summary>
    /// Set by SetMeNext and cleared by ResetMeNext. Refresh changes the look but leaves this flag
    /// alone.
    /// </summary>
    private bool _meNext;

    public bool MeNext => _meNext;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        // A list filled beforehand is kept; otherwise the coins are gathered from below,
        // switched-off ones included.
        if (_uIMissionsPanelItemCoinsImages.Count == 0)
            Owner.GetAllBelow(alsoInactive: true, _uIMissionsPanelItemCoinsImages);
    }

    public override void Init(MissionSO missionSO)
    {
        base.Init(missionSO);
        Refresh();
    }

    public override void Refresh()
    {
        // A card without a mission gives null here and so counts as not passed.
        bool isPassed = _missionSO?.IsPassedOnce() == true;
        Show(_imageBGcompleted, isPassed);
        Show(_tick, isPassed);
        Show(_imageBGNext, false);
        ShowPicture(isBright: isPassed);
        Show(_imagePriceBG, false);
        Show(_imagePriceBGGrey, true);
        if (_imagePriceBG is not null)
            _imagePriceBG.Owner.Active = !isPassed;

        // A passed mission shows its reward as a number, and a waiting one shows grey coins
        // instead.
        if (isPassed)
        {
            // The mission cannot be null here, because isPassed is true only when there is one.
            SetPrice(_missionSO!.RewardMoney);
            HideCoins();
        }
        else
        {
            Find(CoinsImageState.Grey)?.Enable();
        }
    }

    public void SetMeNext()
    {
        _meNext = true;
        Show(_imageBGNext, true);
        // Takes away the grey coins that Refresh switched on, before the active ones appear.
        HideCoins();
        Find(CoinsImageState.Active)?.Enable();
        if (_imagePriceBG is not null)
            _imagePriceBG.Owner.Active = true;
        ShowPicture(isBright: true);
        Show(_imagePriceBG, true);
        Show(_imagePriceBGGrey, false);
    }

    public void ResetMeNext() => _meNext = false;

    public void InitImageHeader(RoomType roomType)
    {
        Picture? room = _images.Find(image => image.roomType == roomType)?.sprite;
        // A room without an entry in _images switches the header picture off and leaves the texts
        // as they are.
        Show(_imageHeader, room is not null);
        if (room is null || _imageHeader is null)
            return;

        _imageHeader.Picture = room;
        // Reached only with both a picture and a header to hold it, so the texts never give way to
        // nothing.
        foreach (Label text in _texts)
            text.Enabled = false;
    }

    private static void Show(Image? image, bool on)
    {
        if (image is not null)
            image.Enabled = on;
    }

    private void ShowPicture(bool isBright)
    {
        Show(_mainImage, isBright);
        Show(_mainImageGrey, !isBright);
        if (_waitingLook is not null)
            _waitingLook.Alpha = isBright ? 1 : PaleAlpha;
    }

    private void HideCoins()
    {
        foreach (UIMissionsPanelItemCoinsImage coins in _uIMissionsPanelItemCoinsImages)
            coins.Disable();
    }

    /// <summary>
    /// Gives the first match or null, so with several coins of one state just one of them is
    /// switched on.
    /// </summary>
    private UIMissionsPanelItemCoinsImage? Find(CoinsImageState state) =>
        _uIMissionsPanelItemCoinsImages.Find(coins => coins.CoinsImageState == state);

    /// <summary>The picture of a room over its missions.</summary>
    public sealed class ImageTop
    {
        public RoomType roomType;
        public Picture? sprite;
    }
}
