using System.Collections;

namespace Leaflock.Game;

/// <summary>Until the player first puts somebody to use, a hand shows now and then how it is done.</summary>
public sealed class FirstDragHint : Component
{
    private const float Patience = 2.5f;

    internal WishSitOnSofa? _sofa;
    private readonly FingerDragNDrop _hand = new() { _abortOnClick = true };
    private WishDragController? _drags;

    protected override void OnInitialized() => Owner.Add(_hand);

    protected override void OnFirstFrame()
    {
        // Whoever owns a coin knows how to come by it.
        _drags = WishDragController.Instance.Alive();
        if (_drags is null || CoinsDataStore.LoadCoins() > 0)
            return;

        _drags.OnWishStarted += Finish;
        Run(IeShow());
    }

    protected override void OnDestroyed()
    {
        if (_drags is not null)
            _drags.OnWishStarted -= Finish;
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
            if (Stage.Current.Input is { MouseHeld: true } or { Touches.Count: > 0 } || FindPerson() is not { } person)
                continue;

            bool isShowing = true;
            _hand.Play(person.Owner.Get<BoneFollowerHolder>()!.BodyBoneFollower.Owner, _sofa!._sitPos, () => isShowing = false);
            yield return Wait.While(() => isShowing && _hand.FingerTutorial!.IsPlaying);

            // It would begin again at once.
            _hand.Stop();
        }
    }

    private LocationPerson? FindPerson() => LocPersonsHolder.GetAll().Find(person => person.IsAlive() && person.CurrentWish != _sofa);
}
