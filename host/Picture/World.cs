/*
 * Holds the running visuals, cameras and masks of a stage and keeps the visuals flattened from
 * back to front. Changes only raise a flag; Measure then refreshes each visual's sort place and
 * bounds, and sorts if anything moved. Look does this for a frame, orders the cameras and reports
 * changed visibility, so it belongs before Draw, which paints from the lists as they stand.
 * Photograph measures on its own and can be called in between. Compare answers for two objects by
 * the same group rules, without the sorted list.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>The visuals and cameras of a stage, in drawing order.</summary>
public sealed class World
{
    private readonly List<Visual> _visuals = [];
    private readonly List<SortPlace> _top = [];
    private readonly List<Camera> _cameras = [];
    private readonly List<SpriteMask> _masks = [];
    /// <summary>
    /// Visuals to be asked again at the end of Look, including visible ones that were removed
    /// since.
    /// </summary>
    private readonly List<Visual> _changed = [];
    /// <summary>
    /// Runs parallel to the cameras: the same index means the same camera.
    /// </summary>
    private readonly List<Rect> _views = [];
    private readonly CameraPainter _painter;
    private DrawList? _photoList;
    private int _creations;
    private int _grouping;
    /// <summary>
    /// Number of the current sort, by which a group knows whether its members are already from this
    /// pass.
    /// </summary>
    private int _sorting;
    private bool _mustSort;

    /// <summary>
    /// The painter is handed the lists themselves, so they are refilled in place rather than
    /// replaced.
    /// </summary>
    public World() => _painter = new CameraPainter(_visuals, _masks);

    /// <summary>
    /// The lowest order wins, and among equals the one that stands first in the list. None when no
    /// living camera is left.
    /// </summary>
    public Camera? MainCamera
    {
        get
        {
            Camera? lowest = null;
            foreach (Camera camera in _cameras)
                if (!camera.IsDestroyed && (lowest is null || camera.Order < lowest.Order))
                    lowest = camera;
            return lowest;
        }
    }

    /// <summary>Back to front, as last sorted.</summary>
    internal IReadOnlyList<Visual> Visuals => _visuals;

    /// <summary>
    /// Compares what is drawn first: negative when <paramref name="a"/> lies behind <paramref name="b"/>. An object
    /// that can't be seen itself counts as what is seen below it, else as what it belongs to.
    /// </summary>
    public int Compare(SceneObject a, SceneObject b)
    {
        SortPlace? placeA = PlaceOf(a), placeB = PlaceOf(b);
        // Equal here means both are none: then the greater z lies behind. If just one has a place,
        // the other counts as behind it.
        if (placeA is null || placeB is null)
            return placeA == placeB ? b.Position.Z.CompareTo(a.Position.Z) : placeA is null ? -1 : 1;

        // Both rise to the level on which they meet: groups sort as one.
        int levelA = Level(placeA), levelB = Level(placeB), deeper = levelA - levelB;
        // With levels 3 and 1, the first place rises by two groups; only one of these two loops
        // ever runs.
        for (; levelA > levelB; levelA--)
            placeA = placeA.Group!;
        for (; levelB > levelA; levelB--)
            placeB = placeB.Group!;
        // Either one lies within the other's group, and the deeper one is in front, or both
        // objects share a place on the same level and z decides.
        if (placeA == placeB)
            return deeper != 0 ? deeper : b.Position.Z.CompareTo(a.Position.Z);

        // Both are equally deep, so they reach the top together at the latest, where both groups
        // are none.
        while (placeA.Group != placeB.Group)
            (placeA, placeB) = (placeA.Group!, placeB.Group!);
        return SortPlace.BackToFront(placeA, placeB);
    }

    /// <summary>Draws one camera's view into a picture of its own: photos, mirrors, painting games.</summary>
    public PixelPicture Photograph(Camera camera, int width, int height)
    {
        PixelPicture photo = new(width, height);
        if (camera.Owner.Stage?.Photographer is not { } photographer)
            return photo;

        // Objects may have moved since the last frame, and the photo needs their present bounds
        // and order.
        Measure();
        _photoList ??= new DrawList();
        _photoList.Atlas = photographer.Atlas;
        _photoList.Fill(camera, new Vector2(width, height));
        photographer.Photograph(_photoList, photo);
        return photo;
    }

    /// <summary>
    /// The pixels of a drawing, 100 for a unit, to be read or painted on; its pivot is the middle. Transparent without a
    /// window: only that can draw.
    /// </summary>
    public PixelPicture CopyOf(Picture picture)
    {
        Vector2 size = picture.Bounds.Size * 100;
        // At least one pixel each way: a width of 0.004 units rounds to 0 and becomes 1.
        PixelPicture copy = new(Math.Max(1, (int)MathF.Round(size.X)), Math.Max(1, (int)MathF.Round(size.Y)));
        if (picture is PixelPicture pixels)
        {
            pixels.Pixels.CopyTo(copy.Pixels, 0);
            copy.Apply();
        }
        else if (Stage.Current.Photographer is { } photographer && size is { X: > 0, Y: > 0 })
        {
            _photoList ??= new DrawList();
            _photoList.Atlas = photographer.Atlas;
            _photoList.Fill(picture);
            photographer.Photograph(_photoList, copy);
        }

        return copy;
    }

    internal void Add(Visual visual)
    {
        // Zero means not numbered yet. A visual that is switched off and on keeps its number, and
        // so its place among equals.
        if (visual.Sorting.Creation == 0)
            visual.Sorting.Creation = ++_creations;
        _visuals.Add(visual);
        Regroup();
    }

    internal void Remove(Visual visual)
    {
        // The others stay in order, so no sort is needed. A visible one is remembered, for Look no
        // longer finds it among the visuals but must still report that it vanished.
        _visuals.Remove(visual);
        if (visual.IsVisible)
            _changed.Add(visual);
    }

    internal void Add(Camera camera) => _cameras.Add(camera);

    internal void Remove(Camera camera) => _cameras.Remove(camera);

    internal void Add(SpriteMask mask) => _masks.Add(mask);

    internal void Remove(SpriteMask mask) => _masks.Remove(mask);

    internal void Resort() => _mustSort = true;

    /// <summary>Groups came, went or got other members.</summary>
    internal void Regroup()
    {
        _grouping++;
        _mustSort = true;
    }

    /// <summary>Sorts, and tells visuals whether a camera shows them. Once a frame, also without a window.</summary>
    internal void Look()
    {
        // Measuring comes first because the test for visibility reads bounds and depth; the
        // cameras are sorted before their views are listed, so that the indices match.
        Measure();
        SortCameras();
        _views.Clear();
        foreach (Camera camera in _cameras)
            _views.Add(camera.WholeView);

        // Only collected here: the calls that follow may add or remove visuals, which would break
        // this loop.
        foreach (Visual visual in _visuals)
            if (visual.IsVisible != IsSeen(visual))
                _changed.Add(visual);

        // The count is read anew each time, so visuals removed by these calls are still told in
        // this pass. One listed twice does no harm, as the second time finds nothing changed.
        for (int i = 0; i < _changed.Count; i++)
            TellVisible(_changed[i]);
        _changed.Clear();
    }

    internal void Draw(DrawList list, Vector2 screen)
    {
        foreach (Camera camera in _cameras)
            _painter.Paint(list, camera, camera.Part, screen, camera.Narrowest > 0);
    }

    /// <summary>One camera's picture alone.</summary>
    internal void Draw(DrawList list, Camera camera, Vector2 screen) => _painter.Paint(list, camera, new Rect(0, 0, 1, 1), screen);

    private bool IsSeen(Visual visual)
    {
        for (int i = 0; i < _cameras.Count; i++)
        {
            if ((_cameras[i].Layers & visual.Owner.LayerBit) == 0)
                continue;

            // With a lens the view depends on how deep the visual lies, so it is worked out for
            // each one; otherwise the view listed by Look serves.
            Rect view = _cameras[i].Lens > 0 ? _cameras[i].WholeViewAt(visual.Sorting.Depth) : _views[i];
            if (view.Height > 0 && view.Overlaps(visual.Seen))
                return true;
        }

        return false;
    }

    private void TellVisible(Visual visual)
    {
        // Asked again: it may have been switched off and on in between.
        bool visible = visual.IsRunning && IsSeen(visual);
        if (visible == visual.IsVisible)
            return;

        // Set before the calls, so that whoever is called already reads the new state.
        visual.IsVisible = visible;

        for (int i = 0; i < visual.Owner.Components.Count; i++)
        {
            Component component = visual.Owner.Components[i];
            if (component.IsRunning && !component.IsDestroyed)
                Life.Call(component, visible ? static c => c.OnVisible(true) : static c => c.OnVisible(false));
        }
    }

    /// <summary>
    /// Swaps neighbours only when strictly out of order, so cameras of equal order keep their
    /// sequence. Orders 0, 2, 1 take one swap.
    /// </summary>
    private void SortCameras()
    {
        for (int i = 1; i < _cameras.Count; i++)
            for (int at = i; at > 0 && _cameras[at].Order < _cameras[at - 1].Order; at--)
                (_cameras[at], _cameras[at - 1]) = (_cameras[at - 1], _cameras[at]);
    }

    private void Measure()
    {
        foreach (Visual visual in _visuals)
        {
            Refresh(visual.Sorting);
            visual.Seen = visual.Bounds;
        }

        if (_mustSort)
            Sort();
    }

    private void Refresh(SortPlace place)
    {
        // The operator evaluates its right side even when the flag is already set, so every group
        // up the chain is refreshed.
        for (SortPlace? at = place; at is not null; at = at.Group)
            _mustSort |= at.Refresh(_grouping);
    }

    private void Sort()
    {
        _mustSort = false;
        _sorting++;
        _top.Clear();

        // In the old order, which is nearly the new one.
        foreach (Visual visual in _visuals)
            Place(visual.Sorting);
        // Cleared only now, since the loop above walks the old order. Flattening fills it again.
        _visuals.Clear();
        Flatten(_top);
    }

    private void Place(SortPlace place)
    {
        if (place.Group is not { } group)
        {
            _top.Add(place);
            return;
        }

        // The first member of a group in this pass empties it and places it in its own parent, up
        // to the top; later members just join. So each group is entered once, however many members
        // it has.
        if (group.Sorting != _sorting)
        {
            group.Sorting = _sorting;
            group.Inside.Clear();
            // A group without a number takes that of the member that brought it in.
            if (group.Creation == 0)
                group.Creation = place.Creation;
            Place(group);
        }

        group.Inside.Add(place);
    }

    private void Flatten(List<SortPlace> places)
    {
        SortNearlySorted(places);
        foreach (SortPlace place in places)
        {
            // A group is replaced by its sorted members at its own position, so nothing from
            // outside can come between them.
            if (place.Component is Visual visual)
                _visuals.Add(visual);
            else
                Flatten(place.Inside);
        }
    }

    private static void SortNearlySorted(List<SortPlace> places)
    {
        // Insertion costs little while few places have moved. For 100 places it may shift 864
        // entries before the general sort takes over.
        int budget = 8 * places.Count + 64;
        for (int i = 1; i < places.Count; i++)
        {
            SortPlace moved = places[i];
            int at = i;
            for (; at > 0 && SortPlace.BackToFront(places[at - 1], moved) > 0; at--)
                places[at] = places[at - 1];
            // Put back before the budget is checked, so the list is whole when the general sort
            // starts.
            places[at] = moved;
            budget -= i - at;
            if (budget >= 0)
                continue;

            places.Sort(SortPlace.BackToFront);
            return;
        }
    }

    private SortPlace? PlaceOf(SceneObject x)
    {
        // The object's own place comes first, then one below it, then the nearest above.
        SortPlace? place = SortedOn(x) ?? x.GetBelow<Visual>()?.Sorting;
        for (SceneObject? at = x.Parent; place is null && at is not null; at = at.Parent)
            place = SortedOn(at);
        // A comparison may come between frames, so the place and its groups are brought up to date
        // first.
        if (place is not null)
            Refresh(place);
        return place;
    }

    /// <summary>
    /// A running visual goes before a running group on the same object; what is switched off
    /// doesn't count.
    /// </summary>
    private static SortPlace? SortedOn(SceneObject x) =>
        x.Get<Visual>() is { IsRunning: true } visual ? visual.Sorting
        : x.Get<SortingGroup>() is { IsRunning: true } group ? group.Sorting
        : null;

    /// <summary>
    /// Number of groups around a place, 0 at the top.
    /// </summary>
    private static int Level(SortPlace place)
    {
        int level = 0;
        for (SortPlace? at = place.Group; at is not null; at = at.Group)
            level++;
        return level;
    }
}
