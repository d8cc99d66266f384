using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Until the player first puts somebody to use, a hand shows now and then how it is done: twice, so that the second time
/// is understood, while the circle glows to which it leads.
/// </summary>
public sealed class FirstDragHint : Component
{
    private const float Patience = 2.5f;

    private readonly FingerDragNDrop _hand = new() { _abortOnClick = true, _dragTime = 1.3f };
    private WishSitOnSofa? _sofa;
    private WishDragController? _drags;

    protected override void OnInitialized() => Owner.Add(_hand);

    protected override void OnFirstFrame()
    {
        // Whoever owns a coin knows how to come by it.
        _drags = WishDragController.Instance.Alive();
        if (_drags is null || CoinsDataStore.LoadCoins() > 0)
            return;

        // Made now: in the middle of play the moment that it takes would be seen.
        FingerManager.CreateNewFinger();
        _drags.OnWishStarted += Finish;
        Run(IeShow());
    }

    protected override void OnDestroyed()
    {
        if (_drags is not null)
            _drags.OnWishStarted -= Finish;
    }

    private void Glow(bool on)
    {
        WishDragZone? circle = null;
        foreach (WishDragZone zone in _drags!.WishDragZones)
            if (zone.Wish == _sofa)
                circle = zone;

        // Whoever carries somebody by now sees all circles anyway.
        if (circle is null || _drags.ShowsZones)
            return;

        if (!on)
        {
            circle.HideDragZone();
            return;
        }

        circle.ShowDragZone();
        circle.IsDragZoneNotPurpleSprite = true;
        circle.SetStateCircle(true);
    }

    private void Finish(LocationPerson person, WishDragZone zone, WishBase wish)
    {
        _hand.Stop();
        Destroy();
    }

    private IEnumerator IeShow()
    {
        yield return Wait.Until(static () => WishController.Instance.Alive() is { IsLaunched: true });

        // Ever more rarely: whoever only watches isn't to be pestered.
        for (float patience = Patience; ; patience *= 1.4f)
        {
            yield return Wait.Seconds(patience);
            if (Stage.Current.Input is { MouseHeld: true } or { Touches.Count: > 0 })
                continue;

            // It comes with the furniture, and the player may have put it away.
            _sofa = Stage.Current.Find<WishSitOnSofa>();
            if (_sofa is null || FindPerson() is not { } person)
                continue;

            SceneObject body = person.Owner.Get<BoneFollowerHolder>()!.BodyBoneFollower.Owner;
            _hand.Play([body, body], _sofa._sitPos, loopsCount: 1);
            Glow(true);
            yield return Wait.While(() => _hand.FingerTutorial!.IsPlaying);
            Glow(false);
        }
    }

    private LocationPerson? FindPerson() => LocPersonsHolder.GetAll().Find(person => person.IsAlive() && person.CurrentWish != _sofa);
}
