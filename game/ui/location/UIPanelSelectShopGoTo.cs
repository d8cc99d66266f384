namespace Leaflock.Game;

/// <summary>Leads to the shop with the furniture of one room.</summary>
public class UIPanelSelectShopGoTo : UIButtonBase
{
    internal RoomType _roomType;

    public override void ButtonPressed()
    {
        if (Owner.GetAbove<UIPanelBase>() is not { IsOnItsWay: true })
            AdditiveLoader.Instance!.LoadSupermarketScene((int)_roomType);
    }

    protected override void OnConfigure()
    {
        base.OnConfigure();
        Owner.Name = $"Button_[{_roomType}]";
    }
}
