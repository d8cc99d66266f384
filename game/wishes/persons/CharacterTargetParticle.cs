using System.Numerics;

namespace Leaflock.Game;

/// <summary>Marks on the floor where a person is walking to.</summary>
public sealed class CharacterTargetParticle : Component
{
    private const string ParentName = "_Particles_";

    internal Particles _particleTarget = null!;
    internal Particles _particleClick = null!;
    internal LocationPerson _locationPerson = null!;
    internal Characters.Character _character = null!;
    private static SceneObject? _parent;

    protected override void OnConfigure()
    {
        _locationPerson ??= Owner.Get<LocationPerson>()!;
        _character ??= Owner.Get<Characters.Character>()!;
    }

    protected override void OnInitialized()
    {
        if (!_parent.IsAlive())
        {
            _parent = new SceneObject(ParentName);
            Stage.Current.Scene.Children.Add(_parent);
        }

        // They stay where they are while the person walks on.
        _particleTarget.Owner.SetParent(_parent);
        _particleClick.Owner.SetParent(_parent);
    }

    protected override void OnEnabled()
    {
        _character.CharacterMovement.OnMovementStarted += Mark;
        _character.CharacterMovement.OnMovementCompleted += Unmark;
        _character.CharacterMovement.OnMovementStopped += Unmark;
        _locationPerson.OnDragStarted += HandleDragStarted;
    }

    protected override void OnDisabled()
    {
        _character.CharacterMovement.OnMovementStarted -= Mark;
        _character.CharacterMovement.OnMovementCompleted -= Unmark;
        _character.CharacterMovement.OnMovementStopped -= Unmark;
        _locationPerson.OnDragStarted -= HandleDragStarted;
    }

    private void Mark(Vector2 target)
    {
        PlayAt(_particleTarget, target);
        PlayAt(_particleClick, target);
    }

    private void Unmark()
    {
        if (_particleTarget.IsAlive())
            _particleTarget.Stop();
    }

    private void HandleDragStarted(LocationPerson person) => Unmark();

    private static void PlayAt(Particles particles, Vector2 place)
    {
        if (!particles.IsAlive())
            return;

        particles.Owner.Place = place;
        particles.Play();
    }
}
