namespace Leaflock.Game;

/// <summary>The furniture that the player owns and hasn't put up yet.</summary>
public class UIProductCollectionPanel : DefaultMovePanel;
