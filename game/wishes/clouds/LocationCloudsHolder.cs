namespace Leaflock.Game;

/// <summary>In the variant that helps to find things, nobody goes on wishing for what somebody has just begun to do.</summary>
public sealed class LocationCloudsHolder : Component
{
    private const int FindTask = 2;

    internal List<LocationPerson> locationPersons = [];

    protected override void OnEnabled()
    {
        foreach (LocationPerson person in locationPersons)
            person.OnWishStarted += HandleWishStarted;
    }

    protected override void OnDisabled()
    {
        foreach (LocationPerson person in locationPersons)
            person.OnWishStarted -= HandleWishStarted;
    }

    private void HandleWishStarted(LocationPerson starter, WishBase wish)
    {
        if (GameRemoteConfig.GetValue(ConfigKey.AB_find_task) != FindTask)
            return;

        foreach (LocationPerson person in locationPersons)
        {
            if (person.Character.CloudWish is not { Wish: { } wanted } cloud || wanted.GetType() != wish.GetType())
                continue;

            cloud.HideCloud();
            person.ClearCurrentMission();
        }
    }
}
