namespace Leaflock.Game;

/// <summary>Marks a thing that no scene should hold any more.</summary>
public sealed class ObsoletedPrefabComponent : Component
{
    internal string comment = "";

    protected override void OnFirstFrame()
    {
        Log.Error($"Game object {Owner.Name} on scene {SceneLoaderBase.GetCurrentSceneName()} are obsoleted: {comment}");
        Owner.Active = false;
    }
}
