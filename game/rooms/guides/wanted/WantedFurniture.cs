namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>The furniture that the player asked for last. The house writes it down, and the shop reads it.</summary>
internal static class WantedFurniture
{
    public const string RoomKey = "RoomType", FurnitureKey = "FurnitureType";

    /// <summary>Leaves what can't be read, or doesn't exist any more, as it is.</summary>
    public static void Load(ref RoomType room, ref FurnitureType type)
    {
        Load(RoomKey, ref room);
        Load(FurnitureKey, ref type);
    }

    public static void Save(RoomType room, FurnitureType type)
    {
        Prefs.SetString(RoomKey, room.ToString());
        Prefs.SetString(FurnitureKey, type.ToString());
    }

    /// <summary>For something to be looked at: beats, rests, and beats again.</summary>
    public static Sequence Pulse(SceneObject thing, float size, float beat, float rest)
    {
        Sequence pulse = new Sequence(thing).Then(thing.ScaleTo(size, beat).Loops(6, LoopKind.BackAndForth)).Wait(rest);
        pulse.Loops(-1).RealTime();
        return pulse;
    }

    private static void Load<T>(string key, ref T value) where T : struct, Enum
    {
        // A number would be taken as well, whether it means something or not.
        if (Enum.TryParse(Prefs.GetString(key), out T saved) && Enum.IsDefined(saved))
            value = saved;
    }
}
