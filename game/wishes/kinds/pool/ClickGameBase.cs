/*
 * Frames a finger game around one swimmer. StartGame stores the person, lets the subclass prepare,
 * listens to the person's animation events and runs GameSequence; EndGame and OnDisabled both stop
 * the routine and the listening. Each animation event goes to the subclass first and may then
 * cause a splash at the head or body.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A small game for the player's finger while somebody swims. Each goal drops a coin.</summary>
public abstract class ClickGameBase : Component
{
    internal Particles _splashParticle = null!;
    private readonly Vector2 _offsetVectorForSplash = new(0, 0.5f);
    private Routine? _gameSequenceAwaiter;

    /// <summary>Whoever swims, or swam last.</summary>
    public LocationPerson? Person { get; private set; }

    protected CharacterAnimations Animations => Person!.Character.CharacterAnimations;

    protected override void OnDisabled()
    {
        UponDisable();
        Stop(_gameSequenceAwaiter);
        StopListening();
    }

    public void StartGame(LocationPerson person)
    {
        // Must come before Person is replaced, because StopListening unsubscribes from the person
        // stored at that moment. A second start would otherwise leave the handler on the old one.
        StopListening();
        Person = person;
        OnStartGame();
        Animations.OnAnimationEvent += HandleAnimEvents;
        _gameSequenceAwaiter = Run(GameSequence());
    }

    public void EndGame()
    {
        StopListening();
        Stop(_gameSequenceAwaiter);
        // Splash moved the particles to the swimmer; this takes them back to their parent's
        // origin.
        _splashParticle.Owner.LocalPosition = default;
        OnEndGame();
    }

    protected abstract void UponDisable();

    protected abstract void OnStartGame();

    protected abstract void OnEndGame();

    /// <summary>The game from its first turn on.</summary>
    protected abstract IEnumerator GameSequence();

    protected abstract void ProcessAnimEvents(AnimEventType type);

    protected static void SpawnRandomAmountOfCoins(Vector2 at) =>
        CoinsController.Instance.Alive()?.SpawnCoins(at, Dice.Range(1, 3), immediatelyPickUp: true);

    private void StopListening()
    {
        // Animations is reached through Person, so this also covers the time before the first
        // game.
        if (Person.IsAlive())
            Animations.OnAnimationEvent -= HandleAnimEvents;
    }

    private void HandleAnimEvents(AnimEventType type)
    {
        ProcessAnimEvents(type);
        // The subclass has had the event by now, so a character without bone followers loses only
        // the splash.
        if (Person!.Character.BoneFollowerHolder is not { } bones)
            return;

        if (type == AnimEventType.PlaySecondSplash)
            Splash(bones.HeadBoneFollower.Owner.Place + _offsetVectorForSplash);
        else if (type == AnimEventType.PlayFirstSplash)
            Splash(bones.BodyBoneFollower.Owner.Place);
    }

    private void Splash(Vector2 place)
    {
        _splashParticle.Owner.Place = place;
        _splashParticle.Play();
    }
}
