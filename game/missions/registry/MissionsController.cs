namespace Leaflock.Game;

/// <summary>The missions of a scene. Not built yet: it knows none.</summary>
public sealed class MissionsController : BlockerMonoBase
{
    public void Init(RoomDecorController? products) { }
}
