/*
 * Moves the person at once and lets only its figure lag behind, drawn at a shrinking offset until
 * the two meet. Drag events keep _held at the person's latest dragged place; the end of a drag, or
 * HopTo, then starts Glide, which OnLateFrame plays out. A _duration of zero means that no glide
 * is running.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Who is let go in the air or too close to somebody gets its place on the floor at once; the eye sees it glide there.</summary>
public sealed class CharacterLanding : Component
{
    private const float ShortestTime = 0.18f;
    private const float LongestTime = 0.5f;
    private const float Speed = 8;
    private const float HopHeight = 0.6f;

    internal LocationPerson _person = null!;
    internal Figure _figure = null!;
    private Vector2 _held, _offset;
    private float _time, _duration, _height;

    /// <summary>Its feet touch the floor.</summary>
    public event Action? OnLanded;

    protected override void OnConfigure()
    {
        _person ??= Owner.Get<LocationPerson>()!;
        _figure ??= Owner.GetBelow<Figure>(alsoInactive: true)!;
    }

    protected override void OnEnabled()
    {
        _person.OnDragStarted += HandleStart;
        _person.OnDragUpdate += HandleMove;
        _person.OnDragEnded += HandleEnd;
    }

    protected override void OnLateFrame()
    {
        if (_duration <= 0)
            return;

        _time += Clock.Delta;
        if (_time >= _duration)
        {
            // Land comes before the event, so a handler that calls HopTo starts a new glide that
            // isn't wiped here.
            Land();
            OnLanded?.Invoke();
            return;
        }

        // Squaring left makes the glide slow down: at half time a quarter of the offset remains,
        // and the hop peaks at _height.
        float left = 1 - _time / _duration;
        _figure.Owner.Place = Owner.Place + _offset * left * left + new Vector2(0, 4 * _height * left * (1 - left));
    }

    protected override void OnDisabled()
    {
        _person.OnDragStarted -= HandleStart;
        _person.OnDragUpdate -= HandleMove;
        _person.OnDragEnded -= HandleEnd;
        Land();
    }

    /// <summary>Out of the way of a piece of furniture, or over one that shuts somebody in.</summary>
    public void HopTo(Vector2 place)
    {
        Land();
        _held = Owner.Place;
        Owner.Place = place;
        Glide();
        _height = HopHeight;
    }

    private void HandleStart(LocationPerson person)
    {
        Land();
        _held = Owner.Place;
    }

    private void HandleMove(LocationPerson person) => _held = Owner.Place;

    private void HandleEnd(LocationPerson person, Collider[] hits) => Glide();

    private void Glide()
    {
        // An offset of 2 takes 2 / 8 = 0.25 s, while one of 1 is raised from 0.125 to 0.18.
        // Without any offset OnLanded comes at once.
        _offset = _held - Owner.Place;
        (_time, _duration) = (0, _offset == default ? 0 : Math.Clamp(_offset.Length() / Speed, ShortestTime, LongestTime));
        if (_duration > 0)
            _figure.Owner.Place = _held;
        else
            OnLanded?.Invoke();
    }

    private void Land()
    {
        // A new drag, a hop or disabling cuts a glide short here, without OnLanded.
        _duration = _height = 0;
        if (_figure.IsAlive())
            _figure.Owner.LocalPosition = Vector3.Zero;
    }
}
