namespace Leaflock.Game;

/// <summary>Writes all collections when a change of scene covers the screen and when the player turns away.</summary>
public sealed class CollectionsSaver : Component
{
    /// <summary>In this order: missions, products, rooms, room sets, shopping missions.</summary>
    private static readonly Action[] _collections =
        [MissionCollection.Save, ProductCollection.Save, CollectionRoom.Save, CollectionRoomSet.Save, ShoppingMissionCollection.Save];

    /// <summary>For tests with collections of their own.</summary>
    internal static Action[]? Collections { get; set; }

    public static void Init()
    {
        Stage.Current.Kept.Children.Add(new SceneObject("__CollectionsSaver__") { Components = { new CollectionsSaver() } });
        SceneLoaderBase.OnScreenObscured += Save;
    }

    public static void Save()
    {
        foreach (Action save in Collections ?? _collections)
        {
            // Each by itself: whoever throws out of the event would be told of no further change of scene.
            try
            {
                save();
            }
            catch (Exception error)
            {
                Utils.LogException(error, "CollectionsSaver");
            }
        }

        Prefs.Flush();
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (paused)
            Save();
    }

    protected override void OnApplicationFocus(bool focused)
    {
        if (!focused)
            Save();
    }
}
