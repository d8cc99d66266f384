namespace Leaflock.Game;

/// <summary>The player clears a room by tapping all that lies about; the family comes to watch. Once for ever.</summary>
public abstract class MissionClearRoomItems : MissionBase
{
    private const string ClearedKey = "ClearedItems_{0}";

    internal SceneObject _momPos = null!;
    internal SceneObject? _fatherPos;
    internal SceneObject? _taviPos;
    internal SceneObject? _oskPos;

    private protected abstract List<Dirt> Items { get; }

    /// <summary>A bit for each item: whoever is called away in between doesn't begin anew.</summary>
    private string Cleared_KEY => string.Format(ClearedKey, MissionSO?.IndexIdSO);

    public override void AbortMission() { }

    public override void ForceExecute()
    {
        foreach (Dirt item in Items.ToArray())
        {
            item.OnRemoved -= Item_OnRemoved;
            item.RemoveDirt();
        }

        EndMission();
    }

    protected override bool CanBeStartedLogic(out string reason) => IsNotPassed(out reason);

    protected override void StartMissionLogic()
    {
        Send(CharacterType.Mama, _momPos);
        Send(CharacterType.Papa, _fatherPos);
        Send(CharacterType.Tavi, _taviPos);
        Send(CharacterType.Oskolan, _oskPos);
        int cleared = Prefs.GetInt(Cleared_KEY);
        for (int i = 0; i < Items.Count; i++)
        {
            if ((cleared & 1 << i) != 0)
                Items[i].TakeAway();
            Items[i].OnRemoved += Item_OnRemoved;
            Items[i].EnableCollider(true);
        }

        GoOn();
    }

    protected override void EndMissionLogic()
    {
        Prefs.Delete(Cleared_KEY);
        foreach (Dirt item in Items)
            item.OnRemoved -= Item_OnRemoved;
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.Alive()?.RemoveBlocker(Owner);
    }

    /// <summary>Listened to until the end: somebody who is called away from cleaning brings things back.</summary>
    private void Item_OnRemoved(Dirt item)
    {
        Prefs.SetInt(Cleared_KEY, Items.Select(static (one, i) => one.Done ? 1 << i : 0).Sum());
        GoOn();
    }

    private void GoOn()
    {
        if (Items.Find(static item => !item.Done) is { } next)
        {
            next.PlayTutorial();
            return;
        }

        Log.Write("<color=black>EndMission</color>", this);
        EndMission();
    }

    private void Send(CharacterType who, SceneObject? place)
    {
        if (place is null || LocPersonsHolder.Get(who) is not { } person)
            return;

        // A tap meant for a box behind it would stop it right there, and the box stayed hidden.
        person.AddBlocker(Owner, Owner.Name);
        person.Movement.MoveToBySpeedByNavmesh(place.Place);
    }
}
