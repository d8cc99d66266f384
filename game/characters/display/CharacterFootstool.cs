using System.Numerics;

namespace Leaflock.Game;

/// <summary>Who is too short for a basin gets a stool. Only the figure climbs it: the person keeps its place on the floor.</summary>
public sealed class CharacterFootstool : Component
{
    /// <summary>Of each step, as they are drawn.</summary>
    private const float Rise = 0.22f;
    private const float HopTime = 0.25f, HopHeight = 0.15f;

    /// <summary>How far above the feet hands are that wash, cook or write.</summary>
    internal float _hands;

    /// <summary>With one step, with two and so on.</summary>
    internal Picture?[] _stools = [];
    internal Sprite _stool = null!;
    internal Figure _figure = null!;
    internal Collider _face = null!;
    private float _from;
    private float _time = HopTime;

    /// <summary>How far above the floor the person stands.</summary>
    public float Height { get; private set; }

    protected override void OnConfigure()
    {
        _figure ??= Owner.GetBelow<Figure>(alsoInactive: true)!;
        _face ??= Owner.Get<Collider>()!;
    }

    protected override void OnLateFrame()
    {
        if (_time >= HopTime)
            return;

        _time += Clock.Delta;
        float way = Math.Min(_time / HopTime, 1);
        _figure.Owner.Place = Owner.Place + new Vector2(0, float.Lerp(_from, Height, way) + 4 * HopHeight * way * (1 - way));
        if (way == 1)
            Settle();
    }

    protected override void OnDisabled()
    {
        StepDown();
        Settle();
    }

    /// <summary>As high as is needed there, which for most people is not at all.</summary>
    public void StepUpTo(Worktop worktop)
    {
        int steps = Math.Clamp((int)MathF.Round((worktop._height - _hands) / Rise), 0, _stools.Length);
        if (steps > 0)
            _stool.Picture = _stools[steps - 1];
        Hop(steps * Rise);
    }

    public void StepDown() => Hop(0);

    private void Hop(float height)
    {
        if (height == Height)
            return;

        // A finger finds the face wherever it is.
        _face.Offset += new Vector2(0, (height - Height) / Owner.LocalScale.Y);
        (_from, Height, _time) = (Height, height, 0);
        _stool.Owner.Active = height > 0;
    }

    private void Settle()
    {
        _time = HopTime;
        if (Height == 0 && _figure.IsAlive())
            _figure.Owner.LocalPosition = Vector3.Zero;
    }
}
