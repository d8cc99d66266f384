namespace Leaflock.Game;

/// <summary>Short sounds of panels and buttons.</summary>
internal static class UISounds
{
    /// <summary>One of the names by chance; none of an empty list.</summary>
    public static void PlayRandom(List<string> names)
    {
        if (names.Count > 0)
            AudioControllerBase.Play([Utils.GetRandomElement(names)]).Group(StreamGroup.FX).Start();
    }
}
