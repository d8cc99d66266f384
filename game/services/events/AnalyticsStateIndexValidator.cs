namespace Leaflock.Game;

/// <summary>Numbers and names the senders below it, so that nobody types what the scene already tells.</summary>
public sealed class AnalyticsStateIndexValidator : Component
{
    public void Validate()
    {
        SceneObject scene = Owner;
        while (scene.Parent is { } parent)
            scene = parent;

        int index = 0;
        foreach (LevelStateAnalytics sender in Owner.GetAllBelow<LevelStateAnalytics>(alsoInactive: true))
        {
            sender.index = ++index;
            sender.Author(scene.Name);
        }
    }

    protected override void OnConfigure() => Validate();
}
