/*
 * Each late frame places the cloud and the timer relative to the person's feet, and wish events
 * decide whether the cloud may show. A wish being set blocks and hides the cloud; clearing the
 * wish lifts the block and shows the cloud again if a mission remains. In the find-task variant
 * the wish's own completion lifts the block too, so that wish is kept in _currentWish until Forget
 * unsubscribes from it.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Keeps a person's cloud and timer over its head, wherever it walks or is carried. Whoever is busy wants nothing.</summary>
public sealed class CharacterCloudHolder : Component
{
    private const int FindTask = 2;

    internal CloudWish? _cloudWish;

    /// <summary>From the feet. The cloud may take the other side.</summary>
    internal Vector2 _delta = new(-0.7f, 2.7f);
    internal WishCharacterTimer? _wishCharacterTimer;

    /// <summary>From the feet.</summary>
    internal Vector2 _deltaTimer = new(-0.17f, 3);
    internal LocationPerson _locationPerson = null!;
    internal CloudSide? _side;
    internal CharacterFootstool? _footstool;
    private WishBase? _currentWish;

    protected override void OnConfigure()
    {
        _locationPerson ??= Owner.Get<LocationPerson>()!;
        _cloudWish ??= Owner.GetBelow<CloudWish>(alsoInactive: true);
        // Sought below the person, so this must run before OnInitialized detaches the timer.
        _wishCharacterTimer ??= Owner.GetBelow<WishCharacterTimer>(alsoInactive: true);
        _footstool ??= Owner.Get<CharacterFootstool>();
        _side ??= _cloudWish?.Owner.Get<CloudSide>();
    }

    protected override void OnInitialized()
    {
        // It neither turns nor shrinks with its person.
        _wishCharacterTimer?.Owner.SetParent(null);
    }

    protected override void OnEnabled()
    {
        _locationPerson.OnWishSet += HandleWishSet;
        _locationPerson.OnResetClearWish += HandleWishCleared;
        // Once detached, the timer no longer follows its person's active state and is switched by
        // hand.
        if (_wishCharacterTimer.IsAlive())
            _wishCharacterTimer.Owner.Active = true;
    }

    // Late: by now everybody has moved.
    protected override void OnLateFrame()
    {
        Vector2 feet = Owner.Place;
        if (_cloudWish is { IsActive: true })
        {
            Vector2 place = feet + (_side?.Choose(this) ?? _delta);
            _cloudWish.SetPosition(place.X, place.Y);
        }

        // With feet at (3, 1) and a footstool 0.5 high, the timer stands at (2.83, 4.5).
        if (_wishCharacterTimer.IsAlive())
            _wishCharacterTimer.Owner.Position = new Vector3(feet + _deltaTimer + new Vector2(0, _footstool?.Height ?? 0), 0);
    }

    protected override void OnDisabled()
    {
        _locationPerson.OnWishSet -= HandleWishSet;
        _locationPerson.OnResetClearWish -= HandleWishCleared;
        Forget();
        if (_wishCharacterTimer.IsAlive())
            _wishCharacterTimer.Owner.Active = false;
    }

    protected override void OnDestroyed()
    {
        // Things without the person as parent would outlive it.
        _cloudWish.Alive()?.Owner.Destroy();
        _wishCharacterTimer.Alive()?.Owner.Destroy();
    }

    private void HandleWishSet(LocationPerson person, WishBase wish)
    {
        if (_cloudWish is null)
            return;

        // The blocker, keyed by the wish's owner, stops later ShowCloud calls; HideCloud takes
        // down a cloud already showing.
        _cloudWish.AddBlocker(wish.Owner, Owner.Name + "__" + wish.Owner.Name);
        _cloudWish.HideCloud();
        if (GameRemoteConfig.GetValue(ConfigKey.AB_find_task) != FindTask)
            return;

        // Drops the previous wish first, or its completion would still reach HandleCompleted.
        Forget();
        _currentWish = wish;
        wish.OnCompleted += HandleCompleted;
    }

    private void HandleWishCleared(LocationPerson person, WishBase wish)
    {
        // Unblocks before showing, since ShowCloud returns at once while blocked.
        _cloudWish?.RemoveBlocker(wish.Owner);
        if (person.CurrentMission is not null)
            _cloudWish?.ShowCloud();
        Forget();
    }

    private void HandleCompleted(WishBase wish)
    {
        // Only lifts the block; the cloud stays hidden until something calls ShowCloud.
        _cloudWish?.RemoveBlocker(wish.Owner);
        Forget();
    }

    private void Forget()
    {
        if (_currentWish is not null)
            _currentWish.OnCompleted -= HandleCompleted;
        _currentWish = null;
    }
}
