using System.Numerics;

namespace Leaflock.Game;

/// <summary>Whom a person overlaps, and for how long.</summary>
public sealed class CharacterIntersection(LocationPerson locationPerson)
{
    /// <summary>It is walking away.</summary>
    public bool inMove;

    public float time;
    public LocationPerson locationPerson = locationPerson;
    public LocationPerson? lastIntersection;

    public Vector3 position => locationPerson.Owner.Position;

    public Walker? navMeshAgent => locationPerson.Character.CharacterMovement.NavMeshAgent;

    /// <summary>Despite its name: whether the two are apart again.</summary>
    public bool HaveIntersection(float minimalDistance) =>
        lastIntersection.IsAlive() && Vector3.Distance(position, lastIntersection.Owner.Position) > minimalDistance;

    public void ResetIntersection() => (inMove, lastIntersection, time) = (false, null, 0);
}
