using System.Numerics;

namespace Leaflock.Game;

/// <summary>What a part of the floor is made of, for the feet that walk on it. Where two overlap, the younger one lies on top.</summary>
public sealed class FloorKind : Component
{
    private static List<FloorKind>? _all;

    internal string _kind = "";
    internal Collider _area = null!;

    public static string? At(Vector2 place)
    {
        for (int i = (_all?.Count ?? 0) - 1; i >= 0; i--)
            if (_all![i]._area.Contains(place))
                return _all[i]._kind;
        return null;
    }

    protected override void OnEnabled() => (_all ??= []).Add(this);

    protected override void OnDisabled() => _all?.Remove(this);
}
