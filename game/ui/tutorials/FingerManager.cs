using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>The hands of a scene. Each is used again when its tutorial is over.</summary>
public static class FingerManager
{
    private const string TemplatePath = "FingerTutorial/Finger";

    private static ITemplate<Finger>? _template;
    private static List<Finger>? fingerList;
    private static List<FingerTutorial>? allTutorials;

    /// <summary>A second hand beside it would only confuse.</summary>
    internal static bool IsAnyShown => fingerList?.Exists(static finger => finger.Owner.IsActive) == true;

    public static Finger GetAvaliableFinger()
    {
        Init();
        Finger finger = fingerList!.Find(static finger => finger.isAvaliable) ?? CreateNewFinger();
        finger.Ocupy();

        // The last tutorial may have left it within a panel.
        finger.Owner.SetParent(null, keepPlace: false);
        finger.Owner.LocalScale = Vector3.One;
        return finger;
    }

    public static Finger CreateNewFinger()
    {
        Init();
        Finger finger = _template!.Spawn();
        fingerList!.Add(finger);
        finger.Release();
        return finger;
    }

    public static void Add(FingerTutorial finger) => (allTutorials ??= []).Add(finger);

    /// <summary>It went with its scene.</summary>
    internal static void Forget(Finger finger) => fingerList?.Remove(finger);

    public static void KillAll()
    {
        foreach (FingerTutorial tutorial in allTutorials ?? [])
            tutorial.Stop();
        allTutorials?.Clear();
    }

    private static void Init()
    {
        if (_template is not null)
            return;

        fingerList = [];
        _template = Resources.Template<Finger>(TemplatePath)!;
        FingerUtils.Init(_template.Model.skeleton.Motions);
    }
}
