namespace Leaflock.Game;

/// <summary>A box of pens.</summary>
public abstract class DrawableMarkerProvider : Component
{
    internal DrawableMarkerData[] _drawableMarkers = [];

    public bool IsContain(int id) => Find(id) is not null;

    /// <summary>None when the pen is of another kind; one that isn't there at all is an error.</summary>
    public T? GetMarkerData<T>(int id) where T : DrawableMarkerData
    {
        DrawableMarkerData? data = Find(id);
        if (data is null)
            Log.Error($"There is no marker {id}", this);
        return data as T;
    }

    public abstract void ConfirmMarker(int id);

    private DrawableMarkerData? Find(int id) => Array.Find(_drawableMarkers, data => data?._id == id);
}
