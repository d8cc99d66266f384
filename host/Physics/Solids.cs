/*
 * Runs the physics solver beside the game's objects and carries places and speeds between them. A
 * step first brings bodies, shapes and masses up to date, then applies forces, lets the solver
 * move everything, writes the result back and reports new collisions. Each body's SolidBody
 * remembers the owner's Moves count, which tells a move by the game from one by the solver.
 * Colliders that no body carries hang on a shared ground body.
 */
using System.Numerics;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using Aether = nkast.Aether.Physics2D;

namespace Leaflock.Host;

/// <summary>The object's body in the solver, and where both last agreed.</summary>
internal sealed class SolidBody(Aether.Dynamics.Body core)
{
    public Aether.Dynamics.Body Core { get; } = core;
    /// <summary>
    /// The owner's Moves when both last agreed; -1 until Follow has placed the body for the first
    /// time.
    /// </summary>
    public int Moves { get; set; } = -1;
    /// <summary>
    /// The mass last asked for, which Weigh compares to notice a change.
    /// </summary>
    public float Mass { get; set; }
}

/// <summary>Lets solid things push each other. Exists only from the first body on that moves by itself.</summary>
internal sealed class Solids
{
    private readonly Physics _physics;
    /// <summary>
    /// The solver's own gravity is zero; Step hands Physics.Gravity to each body's Drive instead.
    /// </summary>
    private readonly Aether.Dynamics.World _world = new(default(Aether.Common.Vector2));
    private readonly Aether.Dynamics.Body _ground;
    private readonly List<(Collider A, Collider B)> _bumps = [];

    public Solids(Physics physics)
    {
        _physics = physics;
        _ground = _world.CreateBody();
        _world.ContactManager.BeginContact += NoteBump;
    }

    /// <summary>
    /// The order matters: Fit needs the solver bodies that Follow creates, Weigh needs the fixtures
    /// from Fit, and the speeds are copied over only after Drive and the springs have had their
    /// turn.
    /// </summary>
    public void Step(float seconds)
    {
        foreach (Body body in _physics.Bodies)
            Follow(body, seconds);
        foreach (Collider collider in _physics.Colliders)
            Fit(collider);
        foreach (Body body in _physics.Bodies)
        {
            Weigh(body);
            body.Drive(_physics.Gravity, seconds);
        }

        foreach (Spring spring in _physics.Springs)
            spring.Pull(seconds);
        foreach (Body body in _physics.Bodies)
            if (!body.IsKinematic)
                (body.Solid!.Core.LinearVelocity, body.Solid.Core.AngularVelocity) = (To(body.Velocity), float.DegreesToRadians(body.Spin));

        _world.Step(seconds);

        foreach (Body body in _physics.Bodies)
            Lead(body);
        // Comes last, so that handlers find the objects in their new places and the solver no
        // longer at work.
        TellBumps();
    }

    public void Drop(Collider collider)
    {
        collider.Solid?.Remove();
        collider.Solid = null;
    }

    /// <summary>
    /// The colliders let go of their fixtures before the body leaves the world. Those that stay in
    /// the scene get a new shape at the next Fit, on another carrier or the ground.
    /// </summary>
    public void Drop(Body body)
    {
        if (body.Solid is not { } solid)
            return;

        foreach (Collider collider in _physics.Colliders)
            if (collider.Solid?.Core == solid.Core)
                Drop(collider);
        _world.Remove(solid.Core);
        body.Solid = null;
    }

    /// <summary>The solver's body goes where the game has put the object.</summary>
    private void Follow(Body body, float seconds)
    {
        SolidBody solid = body.Solid ??= new SolidBody(_world.CreateBody());
        Aether.Dynamics.Body core = solid.Core;
        BodyType type = body.IsKinematic ? BodyType.Kinematic : BodyType.Dynamic;
        if (core.BodyType != type)
            core.BodyType = type;
        if (core.FixedRotation != body.FixedTurn)
            core.FixedRotation = body.FixedTurn;

        Vector2 place = body.Owner.Place;
        float angle = float.DegreesToRadians(body.Owner.WorldAngle);
        // A new body is set in place at once, even a kinematic one; otherwise it would race there
        // from the solver's origin and push things on its way.
        bool isNew = solid.Moves < 0;
        if (body.IsKinematic && !isNew)
        {
            // It gets there within the step, so that it pushes what stands in its way.
            place += body.Velocity * seconds;
            // Speed is the way still to go over the time: 0.1 units in 0.02 seconds make 5 a
            // second.
            core.LinearVelocity = To((place - From(core.Position)) / seconds);
            // The remainder picks the shorter turn: from 350 to 10 degrees it is +20, not -340.
            core.AngularVelocity = MathF.IEEERemainder(angle - core.Rotation, MathF.Tau) / seconds + float.DegreesToRadians(body.Spin);
        }
        else if (solid.Moves != body.Owner.Moves)
        {
            // Only when the game has moved the object since the last step; otherwise the solver's
            // own place stands.
            core.SetTransform(To(place), angle);
        }

        solid.Moves = body.Owner.Moves;
    }

    /// <summary>The object goes where the solver has moved the body.</summary>
    private static void Lead(Body body)
    {
        SolidBody solid = body.Solid!;
        if (!body.IsKinematic)
        {
            body.Velocity = From(solid.Core.LinearVelocity);
            body.Spin = float.RadiansToDegrees(solid.Core.AngularVelocity);
        }
        else if (body.Velocity == default && body.Spin == 0)
        {
            // Only the game moves this one, so its place isn't overwritten.
            return;
        }

        body.Owner.Place = From(solid.Core.Position);
        if (!body.FixedTurn)
            body.Owner.WorldAngle = float.RadiansToDegrees(solid.Core.Rotation);

        // Read once more: only a place that was asked for tells of the next move.
        _ = body.Owner.Place;
        // Noted after the write, or Follow would take the solver's move for one by the game.
        solid.Moves = body.Owner.Moves;
    }

    /// <summary>
    /// Gives the collider a shape on the body that carries it, or on the ground. Triggers have
    /// none, so they push nothing.
    /// </summary>
    private void Fit(Collider collider)
    {
        if (collider.IsTrigger || collider.IsDestroyed)
        {
            Drop(collider);
            return;
        }

        Aether.Dynamics.Body core = collider.MovedBy(_physics.Grouping)?.Solid?.Core ?? _ground;
        // A shape can't change its body, so a new carrier means a new shape.
        if (collider.Solid is { } old && old.Core != core)
            Drop(collider);
        collider.Solid ??= new SolidShape(collider, core);
        collider.Solid.Fit(_physics.MaskOf(collider));
    }

    /// <summary>The mass is the author's; how it is spread follows from the outlines.</summary>
    private static void Weigh(Body body)
    {
        SolidBody solid = body.Solid!;
        // Both are compared because the solver works out its own mass anew when fixtures change,
        // even if the mass asked for stays the same.
        if (body.IsKinematic || solid.Core.Mass == body.Mass && solid.Mass == body.Mass)
            return;

        float area = 0;
        foreach (Fixture fixture in solid.Core.FixtureList)
            area += fixture.Shape.MassData.Area;
        if (area > 0)
        {
            // One density for all parts: a mass of 6 over an area of 3 gives 2, so larger parts
            // weigh more.
            foreach (Fixture fixture in solid.Core.FixtureList)
                fixture.Shape.Density = body.Mass / area;
            solid.Core.ResetMassData();
        }

        // Set after the reset, which computes a mass from the densities and might miss the exact
        // value by rounding.
        solid.Core.Mass = solid.Mass = body.Mass;
        body.Inertia = area > 0 ? solid.Core.Inertia : 0;
    }

    private bool NoteBump(Contact contact)
    {
        // The solver is locked here, and one pair may meet with several of its parts.
        if (contact.FixtureA.Tag is Collider a && contact.FixtureB.Tag is Collider b && !_bumps.Contains((a, b)) && !_bumps.Contains((b, a)))
            _bumps.Add((a, b));
        // True lets the solver go on with the contact.
        return true;
    }

    /// <summary>
    /// Tells both sides of each pair. The list is then emptied, so a pair that stays in contact is
    /// told again only when the solver reports a new beginning.
    /// </summary>
    private void TellBumps()
    {
        for (int i = 0; i < _bumps.Count; i++)
        {
            (Collider a, Collider b) = _bumps[i];
            Contacts.Tell(a, b, static (c, other) => c.OnCollisionEnter(other));
            Contacts.Tell(b, a, static (c, other) => c.OnCollisionEnter(other));
        }

        _bumps.Clear();
    }

    internal static Aether.Common.Vector2 To(Vector2 v) => new(v.X, v.Y);

    internal static Vector2 From(Aether.Common.Vector2 v) => new(v.X, v.Y);
}
