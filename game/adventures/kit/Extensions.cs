/*
 * Gathers helpers for rays cast from a collider, random values, lists of places and curved
 * flights. The ray helpers all go through Others, which fills one shared list and drops the asking
 * collider from it. The arc helpers both take their path from Bow and differ only in whether
 * places are the world's or the parent's.
 */
using System.Numerics;

namespace Leaflock.Game.Oru_Tessal.Utility;

/// <summary>What things that are dragged, flung and scattered need.</summary>
public static class Extensions
{
    private const float NoWay = 1e-5f;

    /// <summary>
    /// Reused by each ray to spare garbage. What Others returns is therefore good only until the
    /// next ray: read it at once and don't keep it.
    /// </summary>
    private static List<Hit>? _hits;
    private static Camera? _camera;

    /// <summary>
    /// Keeps the camera it found and asks for the main one again once that is gone, as after a
    /// change of scene.
    /// </summary>
    public static Camera Camera => _camera = _camera.Alive() ?? Host.Camera.Main!;

    /// <summary>What lies that way. Without a direction, what lies at the very place.</summary>
    public static Hit? RaycastOneHit(this Collider collider2D, Vector2 direction) => Others(collider2D, direction) is [var first, ..] ? first : null;

    /// <summary>
    /// Looks at the first hit alone: if that one has no T, the answer is null even when a later hit
    /// has one.
    /// </summary>
    public static T? RaycastOneHitComponent<T>(this Collider collider2D, Vector2 direction) where T : class =>
        collider2D.RaycastOneHit(direction)?.Collider.Owner.Get<T>();

    /// <summary>The first of so many hits that has one.</summary>
    public static T? RaycastManyHitsOneComponent<T>(this Collider collider2D, Vector2 direction, int numberOfHits) where T : class
    {
        List<Hit> hits = Others(collider2D, direction);
        for (int i = 0; i < Math.Min(hits.Count, numberOfHits); i++)
            if (hits[i].Collider.Owner.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Seen only after it is applied.</summary>
    public static void SetColor(this PixelPicture texture2D, Color color) => Array.Fill(texture2D.Pixels, PaintedPixels.Pack(color));

    /// <summary>The place of the world over which it is drawn.</summary>
    public static Vector3 GetWorldPositionOfCanvasElement(this Area element) => new(element.Owner.PlaceInPicture(), 0);

    /// <summary>
    /// Each channel is drawn by itself, so the result need not lie on the blend between the two
    /// colours.
    /// </summary>
    public static Color RandomColor(Color from, Color to) =>
        new(Dice.Range(from.R, to.R), Dice.Range(from.G, to.G), Dice.Range(from.B, to.B), Dice.Range(from.A, to.A));

    public static Vector3 RandomVector3(Vector3 from, Vector3 to) => new(Dice.Range(from.X, to.X), Dice.Range(from.Y, to.Y), Dice.Range(from.Z, to.Z));

    public static List<Vector2> ConvertArrTransformToArrVector2(this SceneObject[] transforms) => [.. transforms.Select(static x => x.Place)];

    public static List<Vector2> ConvertArrTransformToListLocalVector2(this SceneObject[] transforms) => [.. transforms.Select(static x => x.LocalPlace)];

    public static List<Vector3> ConvertArrTransformToArrVector3(this SceneObject[] transforms) => [.. transforms.Select(static x => x.Position)];

    /// <summary>In a bow: past a point beside the goal.</summary>
    public static Tween MoveArc(this SceneObject transform, Vector2 moveTo, float time, float arcX, float arcY) =>
        transform.MoveAlong(Bow(transform.Place, moveTo, new Vector2(arcX, arcY)), time);

    /// <summary>The same, seen from what it hangs on.</summary>
    public static Tween LocalMoveArc(this SceneObject transform, Vector2 moveTo, float time, float arcX, float arcY) =>
        transform.MoveAlong(Bow(transform.LocalPlace, moveTo, new Vector2(arcX, arcY)), time, local: true);

    /// <summary>
    /// The bend lies beside the goal, one unit square to the way, plus the arc. From (0, 0) to (10,
    /// 0) with arc (0, 3) the direction is (1, 0), the side step (0, -1), and the bend (10, 2).
    /// </summary>
    private static Vector2[] Bow(Vector2 from, Vector2 to, Vector2 arc)
    {
        // Normalizing a way of no length would divide by zero and give NaN, so such a way has no
        // direction and no side step.
        Vector2 way = to - from, direction = way.Length() <= NoWay ? default : Vector2.Normalize(way);
        return [to + new Vector2(direction.Y, -direction.X) + arc, to];
    }

    private static List<Hit> Others(Collider collider, Vector2 direction)
    {
        _hits ??= [];
        Stage.Current.Physics.Ray(collider.Owner.Place, direction, float.MaxValue, _hits);
        // Backwards, so that removing a hit shifts only those already looked at.
        for (int i = _hits.Count - 1; i >= 0; i--)
            if (_hits[i].Collider == collider)
                _hits.RemoveAt(i);
        return _hits;
    }
}
