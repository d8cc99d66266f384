namespace Leaflock.Game;

public static class KeepAliveExtensions
{
    /// <summary>Lets an object survive changes of scene; several of its components may ask.</summary>
    public static void KeepAlive(this SceneObject x)
    {
        if (x.Stage is { } stage && !x.IsBelow(stage.Kept))
            stage.Keep(x);
    }
}
