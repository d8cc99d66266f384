namespace Leaflock.Game;

/// <summary>For trying how parameters are kept with a piece of furniture.</summary>
public sealed class TestcustPaam
{
    public string testss = "";
    public float ddd;
}
