using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// How somebody answers the player: it waves or hops for joy when the house opens, when it is tapped and when it is put
/// down on a free spot. Put down where somebody else is busy, it shakes its head: "Not now." Whoever wants something calls
/// now and then.
/// </summary>
public sealed class Greetings : Component, IClickAsButtonOnMe
{
    private const int Rounds = 2;

    /// <summary>From a circle to the feet.</summary>
    private const float TakenReach = 2;

    /// <summary>Its feet touch the floor first.</summary>
    private static readonly Wait _breath = Wait.Seconds(0.35f);

    private static readonly Wait _patience = Wait.Seconds(25);

    internal LocationPerson _person = null!;
    private readonly Anim _wonder = new AnimIntroReaction1(), _hello = new AnimWalkHello();
    private bool _isOverTaken;
    private Routine? _answer;
    private Routine? _calls;

    private CharacterAnimations Animations => _person.Character.CharacterAnimations;

    private bool IsFree => !_person.Busy && IsIdle;

    private bool IsIdle => _person.CurrentWish is null && !Animations.IsActing && Animations.MovementInput < 0.1f;

    /// <summary>Everybody who has time is glad of something new.</summary>
    public static void Cheer()
    {
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            if (person.IsAlive() && person.Owner.Get<Greetings>() is { IsRunning: true } one)
                one.Answer(one.IeCheer());
    }

    /// <summary>While the story needs somebody, the player can't send it anywhere, but it still waves.</summary>
    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        if (_person.Blocked && IsIdle)
            Wave();
    }

    protected override void OnConfigure() => _person ??= Owner.Get<LocationPerson>()!;

    protected override void OnEnabled()
    {
        _person.OnClickAsButtonOnMe += HandleTapped;
        _person.OnDragUpdate += HandleMoved;
        _person.OnDragEnded += HandlePutDown;
        if (_person.Character.CloudWish is { } cloud)
            cloud.OnShown += HandleCloud;
    }

    protected override void OnFirstFrame() => Run(IeWelcome());

    protected override void OnDisabled()
    {
        _person.OnClickAsButtonOnMe -= HandleTapped;
        _person.OnDragUpdate -= HandleMoved;
        _person.OnDragEnded -= HandlePutDown;
        if (_person.Character.CloudWish is { } cloud)
            cloud.OnShown -= HandleCloud;
    }

    private void HandleTapped(LocationPerson person) => Answer(IeGreet());

    private void HandleMoved(LocationPerson person) => _isOverTaken = IsTaken(Owner.Place);

    private void HandlePutDown(LocationPerson person, Collider[] hits) => Answer(_isOverTaken ? IeRefuse() : IeGreet());

    private void HandleCloud(bool isShown)
    {
        Stop(_calls);
        if (isShown)
            _calls = Run(IeCall());
    }

    private void Answer(IEnumerator steps)
    {
        Stop(_answer);
        _answer = Run(steps);
    }

    private static bool IsTaken(Vector2 place)
    {
        if (WishDragController.Instance.Alive() is not { } drags)
            return false;

        // An open circle whose activity is closed: its seat is lent, or its room is kept for somebody who bathes.
        for (int i = 0; i < drags.WishDragZones.Count; i++)
            if (drags.WishDragZones[i] is { Blocked: true, Wish.IsInUseNow: true } or { Blocked: false, Wish.Blocked: true }
                && Vector2.Distance(drags.WishDragZones[i].Owner.Place, place) < TakenReach)
                return true;
        return false;
    }

    private IEnumerator IeWelcome()
    {
        // Behind a cover nobody would see it.
        yield return Wait.While(static () => !AudioControllerBase.IsValidPlay());
        for (int round = 0; round < Rounds; round++)
        {
            yield return Wait.Seconds(Dice.Range(0.3f, 1.5f) + round * 3);
            Greet();
        }
    }

    private IEnumerator IeCall()
    {
        for (bool isFirst = true; ; isFirst = false)
        {
            if (IsFree)
                _person.Play(isFirst ? _wonder : _hello);
            yield return _patience;
        }
    }

    private IEnumerator IeGreet()
    {
        yield return _breath;
        Greet();
    }

    private IEnumerator IeCheer()
    {
        // Not all as one.
        yield return Wait.Seconds(Dice.Range(0.1f, 0.6f));
        if (IsFree)
            _person.Play(new AnimJoy());
    }

    private void Greet()
    {
        if (IsFree)
            Wave();
    }

    private void Wave() => _person.Play(Dice.Range(0, 2) == 0 ? new AnimWalkHello() : new AnimJoy());

    private IEnumerator IeRefuse()
    {
        yield return _breath;

        // Beside the taken thing there was something else to do.
        if (_person.CurrentWish is not null)
            yield break;

        Animations.ShakeHead();
        _person.Character.Voice?.TalkRandomBad();
    }
}
