namespace Leaflock.Game;

/// <summary>A list needs a record around it to be saved as text.</summary>
public sealed class JsonListWrapper<T>(List<T> list)
{
    public List<T> list = list;

    // For the reader, which fills the list afterwards.
    private JsonListWrapper() : this([]) { }
}
