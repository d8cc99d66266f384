namespace Leaflock.Game;

/// <summary>
/// Gives people back to the room before the thing that they use goes away. Switching a thing off or destroying it does so by
/// itself; whoever lets it shrink, fade or fly off first asks for it at the start.
/// </summary>
public static class PeopleOnThings
{
    /// <summary>Breaks off what is done here, also by those on their way. Everybody stands beside the thing and is free.</summary>
    public static void LetPeopleGo(this SceneObject thing)
    {
        foreach (WishBase wish in thing.GetAllBelow<WishBase>(alsoInactive: true))
            wish.BreakOff();
        foreach (LocationPerson person in thing.GetAllBelow<LocationPerson>(alsoInactive: true))
            person.LeaveSeat();
    }
}
