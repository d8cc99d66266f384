namespace Leaflock.Game;

/// <summary>The end of a job, in which nobody may be carried off: it is done whole or not at all.</summary>
public static class LastMoments
{
    private const string Reason = " Try complete wish in safe ";
    private const float TooShort = 0.1f;

    public static void KeepPerson(this WishBase wish) => wish.LocationPerson.Alive()?.AddBlocker(wish.Owner, Reason);

    public static void ReleasePerson(this WishBase wish) => wish.LocationPerson.Alive()?.RemoveBlocker(wish.Owner, Reason);

    /// <summary>The person leaves off with the work: by a last motion, if there is time for it.</summary>
    public static void EndWork(this WishBase wish, Anim off)
    {
        if (wish.LocationPerson.Alive() is not { } person)
            return;

        if (wish.GetLeftTime > TooShort)
            person.Play(off);
        else
            person.Character.CharacterAnimations.ResetToIdleImmediate();
    }
}
