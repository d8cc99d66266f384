namespace Leaflock.Game;

/// <summary>How often a mission has already had this piece of furniture put up; saved with the piece.</summary>
public sealed class MissionInstalFromPanelProdCustomParamSE
{
    public int count;
}
