using System.Numerics;

namespace Leaflock.Game.Kelmo_Tutorials;

/// <summary>Where the hand points: at a spot of the picture, or at a thing wherever it is by now. What is gone stays where it was.</summary>
public sealed class Aim
{
    private readonly SceneObject? _thing;
    private readonly Vector2 _beside;
    private Vector2 _place;

    public Aim(SceneObject thing, Vector2 beside) => (_thing, _beside, _place) = (thing, beside, thing.PlaceInPicture() + beside);

    private Aim(Vector2 spot) => _place = spot;

    internal Vector2 Place => _thing.IsAlive() ? _place = _thing.PlaceInPicture() + _beside : _place;

    public static implicit operator Aim(Vector2 spot) => new(spot);

    public static implicit operator Aim(SceneObject thing) => new(thing, default);
}
