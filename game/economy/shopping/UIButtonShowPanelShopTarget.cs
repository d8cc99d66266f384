namespace Leaflock.Game;

/// <summary>Shows what is to be bought. Only declared: no scene has it.</summary>
public abstract class UIButtonShowPanelShopTarget : UIButtonBase;
