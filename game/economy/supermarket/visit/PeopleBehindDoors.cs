using System.Numerics;

namespace Leaflock.Game;

/// <summary>Whoever stands outside is seen only through the open doors, behind their frame.</summary>
public sealed class PeopleBehindDoors : Component
{
    /// <summary>Where the wall is drawn, and the place between the street and the doors.</summary>
    internal string _layer = "";
    internal int _order;

    /// <summary>The ends of the threshold, the one farther back first.</summary>
    internal Vector2 _near;
    internal Vector2 _far;
    private readonly List<LocationPerson> _outside = [];

    // Late: by now everybody has moved.
    protected override void OnLateFrame()
    {
        List<LocationPerson> people = LocPersonsHolder.GetAll();
        for (int i = 0; i < people.Count; i++)
            if (people[i].IsAlive() && IsOutside(people[i].Owner.Place) != _outside.Contains(people[i]))
                Cross(people[i]);
    }

    protected override void OnDisabled()
    {
        for (int i = _outside.Count - 1; i >= 0; i--)
            if (_outside[i].IsAlive())
                Cross(_outside[i]);
    }

    private bool IsOutside(Vector2 place)
    {
        Vector2 threshold = _far - _near, way = place - _near;
        return threshold.X * way.Y - threshold.Y * way.X < 0;
    }

    private void Cross(LocationPerson person)
    {
        bool isInside = _outside.Remove(person);
        if (!isInside)
            _outside.Add(person);
        SortingGroup sorting = person.Owner.Get<SortingGroup>()!;
        sorting.SortingLayer = isInside ? SortingLayers.Default : _layer;
        sorting.Order = _order;
        person.IsoSpriteSorting!.KeepsOrder = !isInside;
        person.Owner.Get<CharacterMask>()!.SetMaskInteraction(isInside ? MaskUse.None : MaskUse.Inside);
    }
}
