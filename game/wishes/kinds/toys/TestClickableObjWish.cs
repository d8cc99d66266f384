namespace Leaflock.Game;

/// <summary>For trying whether a tap arrives.</summary>
public sealed class TestClickableObjWish : ClickableWish
{
    public override void StartOnClick() => Log.Write("<color=black>StartOnClick</color>", this);
}
