using System.Numerics;

namespace Leaflock.Game.MinigamesMap;

/// <summary>The hero on the map. He walks beside the road as it grows, and is glad when he has arrived.</summary>
public sealed class MapWanderer : Component
{
    private const string Walking = "walk";

    internal Line _road = null!;
    internal Puppet _puppet = null!;
    internal ReactionCharacter _reactions = null!;

    /// <summary>Seen from the end of the road.</summary>
    internal Vector2 _beside;
    private int _seen;
    private float _rest;

    protected override void OnConfigure()
    {
        _puppet ??= Owner.Get<Puppet>()!;
        _reactions ??= Owner.Get<ReactionCharacter>()!;
    }

    protected override void OnEnabled() => _seen = _road.Points.Count;

    protected override void OnFrame()
    {
        bool isWalking = _puppet.Playing(0) == Walking;
        if (_road.Points.Count > _seen)
        {
            _seen = _road.Points.Count;
            _rest = 0;
            Owner.LocalPlace = _road.Points[^1] + _beside;
            if (!isWalking)
                _puppet.Play(0, Walking, loop: true);
        }
        else if (isWalking && (_rest += Clock.Delta) > 0.1f)
        {
            _reactions.PlayReaction(happy: true);
        }
    }
}
