namespace Leaflock.Game;

/// <summary>What a small pop-up leads to.</summary>
public enum ClickablePopupType : byte { RateMe }
