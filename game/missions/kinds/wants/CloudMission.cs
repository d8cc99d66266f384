using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Somebody wants something, and shows it in a cloud. When nobody fulfils it in time or it can't be had any more, the person
/// is let go: nothing is paid or counted, and it may be wanted again.
/// </summary>
public abstract class CloudMission : MissionBase, ILocationPersonHolder
{
    private const string Running = "_ActiveNOW";
    private const string Copied = " (Clone)";

    /// <summary>A circle is closed for a moment when somebody leaves it.</summary>
    private const int Patience = 2;
    private static readonly Wait _glance = Wait.Seconds(0.5);

    private protected string _defName = "";
    private protected LocationPerson? _locationPerson;
    private bool _holdsPerson;
    private Routine? _watch;

    public LocationPerson? LocationPerson => _locationPerson;

    private protected CloudWish? Cloud => _locationPerson.Alive()?.Character.CloudWish;

    /// <summary>Nothing lies in the room for most of them, and that is no fault.</summary>
    public override void InitPreloads(List<SceneObject>? preloads) => Preloads = preloads;

    protected override void OnInitialized() => _defName = Owner.Name.Replace(Copied, "");

    private protected void MarkRunning() => Owner.Name = _defName + Running;

    /// <summary>From now on it wants this, until that is fulfilled or let go.</summary>
    private protected void TakePerson()
    {
        _holdsPerson = true;
        _locationPerson!.CurrentMission = this;
        _watch = Run(IeWatch());
    }

    private protected void Show(SceneObject? picture)
    {
        if (picture is not null)
            Cloud?.SetItemInCloud(picture).ShowCloud();
    }

    /// <summary>It is being fulfilled: no time limit takes it away now.</summary>
    private protected void EndWatch()
    {
        Stop(_watch);
        _locationPerson.Alive()?.Character.MissionPerson?.AbortTimer();
        Cloud?.HideCloud();
    }

    private protected void ReleasePerson(bool isFulfilled)
    {
        Stop(_watch);
        Owner.Name = _defName;
        bool held = _holdsPerson;
        _holdsPerson = false;

        // By now another mission may have it, and its cloud.
        if (!held || _locationPerson.Alive() is not { } person || person.CurrentMission is { } other && other != this)
            return;

        person.ClearCurrentMission();
        person.Character.MissionPerson?.AbortTimer();
        Cloud?.CloudWishTwoPointFocus?.ResetTargets();
        if (isFulfilled)
            Cloud?.HideCloud();
        else
            Cloud?.Dissolve();
    }

    private protected abstract bool CanBeFulfilled();

    private protected abstract void StopListening();

    private void LetGo()
    {
        StopListening();
        ReleasePerson(isFulfilled: false);
        Busy = false;
        if (_locationPerson.IsAlive())
            WishController.Instance.Alive()?.Console(_locationPerson);
    }

    private IEnumerator IeWatch()
    {
        for (int misses = 0; misses < Patience; misses = CanBeFulfilled() ? 0 : misses + 1)
        {
            yield return _glance;
            if (_locationPerson is not { IsDestroyed: false, Owner.IsActive: true } person || person.CurrentMission != this)
                break;
        }

        LetGo();
    }
}
