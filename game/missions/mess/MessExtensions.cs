namespace Leaflock.Game;

internal static class MessExtensions
{
    /// <summary>All that belongs to one job. Nobody can tap it until the job's mission allows it.</summary>
    public static List<Dirt> CollectMess(this SceneObject job)
    {
        List<Dirt> mess = job.GetAllBelow<Dirt>(alsoInactive: true);
        foreach (Dirt item in mess)
            item.EnableCollider(false);
        return mess;
    }

    public static void RemoveAll(this List<Dirt> mess)
    {
        foreach (Dirt item in mess)
            item.RemoveDirt();
    }

    /// <summary>Whoever cleared it away was called off: all of it lies there again.</summary>
    public static void PutBack(this List<Dirt> mess)
    {
        foreach (Dirt item in mess)
            if (item.Done)
                item.ResetDirt();
    }

    /// <summary>On the objects themselves.</summary>
    public static T? FindLast<T>(this List<SceneObject>? preloads) where T : Component =>
        preloads?.Select(static thing => thing.Get<T>()).LastOrDefault(static part => part is not null);
}
