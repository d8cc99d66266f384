/*
 * Keeps the solver's fixtures for one collider in line with its outline, layers and material.
 * Solids calls Fit in each step; it measures the corners from the carrying body and rebuilds the
 * fixtures only when they differ from those last built. The body is fixed for the life of the
 * object, so a collider that changes its carrier needs a new one.
 */
using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Dynamics;
using Vector2 = System.Numerics.Vector2;

namespace Leaflock.Host;

/// <summary>A collider's outline in the solver, measured from the body that carries it.</summary>
internal sealed class SolidShape(Collider collider, nkast.Aether.Physics2D.Dynamics.Body core)
{
    private const float Same = 1e-3f;

    private readonly List<Fixture> _parts = [];
    /// <summary>
    /// The corners the fixtures were last built from. Measure compares with these and not with the
    /// last ones seen, so small drifts can't add up unnoticed.
    /// </summary>
    private Vector2[] _corners = [];
    /// <summary>
    /// Measure's workspace; Build swaps it with the corners, so both arrays are used again.
    /// </summary>
    private Vector2[] _asked = [];
    private float _reach;
    private int _version = -1;

    public nkast.Aether.Physics2D.Dynamics.Body Core => core;

    /// <summary>Made anew only when the outline changed within the body, not when the body moved with it.</summary>
    public void Fit(int collidesWith)
    {
        ReadOnlySpan<Vector2> corners = collider.Corners;
        if (_version != collider.Version)
        {
            _version = collider.Version;
            if (!Measure(corners))
                Build();
        }

        foreach (Fixture part in _parts)
        {
            (part.Restitution, part.Friction) = (collider.Bounce, collider.Friction);
            if ((int)part.CollisionCategories != collider.Owner.LayerBit)
                part.CollisionCategories = (Category)collider.Owner.LayerBit;
            if ((int)part.CollidesWith != collidesWith)
                part.CollidesWith = (Category)collidesWith;
        }
    }

    public void Remove()
    {
        foreach (Fixture part in _parts)
            core.Remove(part);
        _parts.Clear();
    }

    /// <summary>Fills the corners as the body sees them; true when they are the old ones.</summary>
    private bool Measure(ReadOnlySpan<Vector2> corners)
    {
        if (_asked.Length != corners.Length)
            _asked = new Vector2[corners.Length];

        // Undoes the body's place and turn: with the body at (10,0) turned by 90 degrees, the
        // corner (10,2) becomes (0,2) and then (2,0).
        Matrix3x2 turn = Matrix3x2.CreateRotation(-core.Rotation);
        Vector2 middle = Solids.From(core.Position);
        bool same = _corners.Length == corners.Length && Math.Abs(_reach - collider.Reach) < Same;
        for (int i = 0; i < corners.Length; i++)
        {
            // Filled to the end even after a difference is found, because Build takes over the
            // whole array.
            _asked[i] = Vector2.Transform(corners[i] - middle, turn);
            same = same && Vector2.DistanceSquared(_asked[i], _corners[i]) < Same * Same;
        }

        return same;
    }

    /// <summary>
    /// Needs the corners that Measure has just filled. An outline with fewer than three corners or
    /// almost no area gets no fixture.
    /// </summary>
    private void Build()
    {
        Remove();
        (_corners, _asked, _reach) = (_asked, _corners, collider.Reach);
        if (_reach > 0)
            Add(new CircleShape(_reach, 1) { Position = Solids.To(_corners[0]) });
        else if (_corners.Length >= 3 && Math.Abs(Outlines.Area(_corners)) > 1e-5f)
            AddOutline();
    }

    private void AddOutline()
    {
        Vertices outline = new(_corners.Length);
        foreach (Vector2 corner in _corners)
            outline.Add(Solids.To(corner));
        // The solver's polygons want their corners counterclockwise, while a collider may list
        // them either way.
        outline.ForceCounterClockWise();

        if (outline.Count <= nkast.Aether.Physics2D.Settings.MaxPolygonVertices && outline.IsConvex())
        {
            Add(new PolygonShape(outline, 1));
            return;
        }

        // The solver takes only convex polygons of limited size, so a bay or too many corners
        // split the collider into several fixtures.
        foreach (Vertices part in Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Earclip))
            Add(new PolygonShape(part, 1));
    }

    private void Add(Shape shape)
    {
        Fixture part = core.CreateFixture(shape);
        // Leads from a fixture back to its collider when Solids notes a bump.
        part.Tag = collider;
        _parts.Add(part);
    }
}
