using System.Collections;
using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Game.Scripts.AB_FurnitureTarget;

namespace Leaflock.Game;

/// <summary>
/// Until the player first puts somebody to use, a hand shows now and then how it is done, while the circle glows to which
/// it leads. It also does so whenever the family needs coins for what the story waits for.
/// </summary>
public sealed class FirstDragHint : Component
{
    private const string DoneKey = "FirstDragDone";
    private static readonly Wait _turn = Wait.Seconds(0.5f);

    /// <summary>Seconds without a touch, after which the story brings the sofa and somebody for it into the picture.</summary>
    private const float LongPatience = 7;

    private readonly FingerDragNDrop _hand = new() { _abortOnClick = true, _dragTime = 1.3f };
    private WishSitOnSofa? _sofa;
    private WishDragController? _drags;

    private static bool IsFreePlay => Prefs.Has(GameLoopBehaviour.GameLoopKey);

    private static bool IsLearnt => Prefs.Has(DoneKey);

    private static bool IsNeeded => IsFreePlay ? !IsLearnt && !LeadingHand.IsNeeded : LacksCoins;

    private static bool LacksCoins => ShoppingMissionBufferController.Instance.Missions.Exists(static mission =>
        !mission.IsMissionCompleted() && mission.GetWantedProductSO().TrueForAll(static product => product.PriceToday > CoinsDataStore.LoadEarned()));

    protected override void OnInitialized() => Owner.Add(_hand);

    protected override void OnFirstFrame()
    {
        _drags = WishDragController.Instance.Alive();
        if (_drags is null || IsFreePlay && IsLearnt)
            return;

        // Made now: in the middle of play the moment that it takes would be seen.
        FingerManager.CreateNewFinger();
        _drags.OnDragEnded += HandleDragEnded;
        Run(IeShow());
    }

    protected override void OnDestroyed()
    {
        if (_drags is not null)
            _drags.OnDragEnded -= HandleDragEnded;
    }

    private WishDragZone? FindCircle()
    {
        foreach (WishDragZone zone in _drags!.WishDragZones)
            if (zone.Wish == _sofa)
                return zone;
        return null;
    }

    /// <summary>Whoever was only sent somewhere by a tap hasn't learned it yet.</summary>
    private void HandleDragEnded(LocationPerson person, Collider[] hits, WishDragZone? zone)
    {
        if (zone?.Wish is not { IsInUseNow: true } wish || !wish.LocationPersons.Contains(person))
            return;

        Prefs.SetInt(DoneKey, 1);
        _hand.Stop();
        if (IsFreePlay)
            Destroy();
    }

    private IEnumerator IeShow()
    {
        yield return Wait.Until(static () => WishController.Instance.Alive() is { IsLaunched: true });

        PlayerWatch player = PlayerWatch.Instance;
        while (!IsFreePlay || !IsLearnt)
        {
            yield return _turn;
            if (!IsNeeded || !player.WantsHand || ProductSelectionService.IsFurnishing || FingerManager.IsAnyShown)
                continue;

            // It comes with the furniture, and the player may have put it away.
            _sofa = Stage.Current.Find<WishSitOnSofa>();
            if (FindCircle() is not { Blocked: false } circle)
                continue;

            if (!_sofa!._sitPos.IsReachable() || FindPerson() is not { } person)
            {
                if (!IsFreePlay && player is { IsLost: true, Idle: > LongPatience })
                    BringTogether(_sofa._sitPos.Place);
                continue;
            }

            SceneObject body = person.Body;
            player.NoteShown(body);
            _hand.Play([body, body], _sofa._sitPos, loopsCount: 1);
            circle.Glow(true);
            yield return Wait.While(() => _hand.FingerTutorial!.IsPlaying && !person.Blocked && IsNeeded && body.IsReachable());
            _hand.Stop();
            circle.Alive()?.Glow(false);
        }
    }

    private void BringTogether(Vector2 sofa)
    {
        if (_sofa!._sitPos.IsReachable())
            LocPersonsHolder.GetAll().CallTo(sofa);
        else if (CameraObserve.Instance.Alive() is { Blocked: false } view)
            view.LookAt(view.GetClampCameraPosition(sofa), Owner);
    }

    private LocationPerson? FindPerson() => LocPersonsHolder.GetAll().Find(person =>
        person.IsAlive() && person is { Blocked: false, Owner.IsActive: true } && person.CurrentWish != _sofa && person.IsWithinReach);
}
