using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What lies in a room for a job: the mess, and the circle with the tool. All places are cells of the house.</summary>
internal sealed class JobSite
{
    private const float WorkTime = 4;
    private const float Height = 0.5f;
    private readonly Vector2 _place;

    /// <param name="circle">Where somebody is put down to do it.</param>
    public JobSite(string name, (float X, float Y) circle)
    {
        _place = HousePlan.ToWorld(circle.X, circle.Y);
        Circle = new SceneObject("Circle", _place.X, _place.Y);
        Root = new SceneObject(name) { Components = { new RoomTypeHolder(), new WishDragZoneHolder { _dragZoneType = DragZoneType.Cleaning } }, Children = { Circle } };
    }

    public SceneObject Root { get; }
    public SceneObject Circle { get; }

    /// <param name="preload">Lists the mess for whoever clears it away.</param>
    public T Hold<T>(T preload, params SceneObject[] mess) where T : MissionPreloadBase
    {
        Root.Hold(mess);
        return Root.Add(preload);
    }

    public SceneObject Mark(string name, float x, float y)
    {
        Vector2 place = HousePlan.ToWorld(x, y);
        SceneObject mark = new(name, place.X, place.Y);
        Root.Children.Add(mark);
        return mark;
    }

    /// <summary>For a job that people only begin: its ring hangs over a place.</summary>
    public AutoWishViewConfig GoesOnAt(float x, float y, float height) =>
        new() { RootPosition = new Vector3(HousePlan.ToWorld(x, y, height) - _place, 0), TimeToStopAnimation = WorkTime };

    public SceneObject Finish(WishBase wish, string tool)
    {
        Root.Add(wish);
        if (wish is WishClearing clearing && Root.GetBelow<CoverCreator>(alsoInactive: true) is { } cover)
            clearing.OffsetForParticle = FromFootToMiddle(cover);
        ActivityCircle.DrawJob(Circle, wish, tool);

        // It stands at its circle, as the activity's own place is the job's.
        Root.Place = _place;
        foreach (SceneObject part in Root.Children)
            part.LocalPlace -= _place;
        return Root;
    }

    /// <summary>Dust and sparks fly over the furniture, not at the feet of whoever works there.</summary>
    private static Vector3 FromFootToMiddle(CoverCreator cover)
    {
        Vector3 foot = cover._coverPosition;
        bool isAtLeft = Catalogue.Of((Thing)cover._productSO.IndexIdSO).Footing.IsAtLeft;
        return new Vector3(isAtLeft ? foot.X : -foot.X, Height - foot.Y, 0);
    }
}
