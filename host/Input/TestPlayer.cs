using System.Numerics;
using System.Text.RegularExpressions;

namespace Leaflock.Host;

/// <summary>
/// Plays like somebody at the screen: turns the clock, taps and drags by place or by name, and reads what can be seen.
/// For tests and tools.
/// </summary>
public sealed partial class TestPlayer(Stage stage)
{
    private const double FrameTime = 1 / 60.0;
    private const int DragFrames = 20;
    private const float Rest = 0.3f;

    public Stage Stage { get; } = stage;

    /// <summary>Called after each frame, to take pictures or to check something all the time.</summary>
    public Action? AfterFrame { get; set; }

    /// <summary>Every text on the screen as it is read, without its marks, in the order of the objects.</summary>
    public IEnumerable<string> Texts =>
        Stage.FindAll<Label>().Where(static label => label.IsRunning && label.Text.Length > 0).Select(static label => Marks().Replace(label.Text, ""));

    /// <summary>Opens a scene and waits until it is there.</summary>
    public void Open(string scene) => Await(Stage.Load(scene) ?? throw new ArgumentException($"There is no scene {scene}", nameof(scene)));

    /// <summary>The same for a scene that no registry knows.</summary>
    public void Open(ITemplate<SceneObject> scene) => Await(Stage.Load(scene));

    public void Frames(int count)
    {
        for (int i = 0; i < count; i++)
        {
            Stage.Frame(FrameTime);
            AfterFrame?.Invoke();
        }
    }

    public void Wait(double seconds) => Frames((int)Math.Round(seconds / FrameTime));

    /// <summary>Waits until something is so, and tells whether it came about in time.</summary>
    public bool WaitUntil(Func<bool> isSo, double longest = 30)
    {
        for (double waited = 0; !isSo(); waited += FrameTime)
        {
            if (waited > longest)
                return false;
            Frames(1);
        }

        return true;
    }

    public void Tap(Vector2 place, int finger = 0)
    {
        Touch(finger, TouchPhase.Began, place);
        Touch(finger, TouchPhase.Ended, place);
        Frames(1);
    }

    public void Tap(string name) => Tap(PlaceOf(name));

    public void Drag(string name, string to) => Drag(PlaceOf(name), PlaceOf(to));

    public void Drag(Vector2 from, Vector2 to)
    {
        Hold(from, to);
        Touch(0, TouchPhase.Ended, to);
        Frames(1);
    }

    /// <summary>Drags without letting go.</summary>
    public void Hold(Vector2 from, Vector2 to)
    {
        Touch(0, TouchPhase.Began, from);
        for (int i = 1; i <= DragFrames; i++)
            Touch(0, TouchPhase.Moved, Vector2.Lerp(from, to, i / (float)DragFrames));
    }

    /// <summary>The same with a finger that first rests a moment, as furniture wants it.</summary>
    public void Carry(Vector2 from, Vector2 to)
    {
        Touch(0, TouchPhase.Began, from);
        Wait(Rest);
        Hold(from, to);
    }

    public void LetGo(Vector2 place)
    {
        Touch(0, TouchPhase.Ended, place);
        Frames(1);
    }

    /// <summary>Two fingers around a place; their distance in pixels goes from one value to the other.</summary>
    public void Pinch(Vector2 middle, float from, float to)
    {
        for (int i = 0; i <= DragFrames + 1; i++)
        {
            TouchPhase phase = i == 0 ? TouchPhase.Began : i > DragFrames ? TouchPhase.Ended : TouchPhase.Moved;
            Vector2 half = new(float.Lerp(from, to, Math.Min(1, i / (float)DragFrames)) / 2, 0);
            Stage.Input.PutFinger(0, phase, middle - half);
            Stage.Input.PutFinger(1, phase, middle + half);
            Frames(1);
        }
    }

    public void Press(Key key)
    {
        Stage.Input.PutKey(key, down: true);
        Frames(1);
        Stage.Input.PutKey(key, down: false);
        Frames(1);
    }

    /// <summary>An object by its name, or by some names on the way to it: "Kitchen/Fridge/Zone". Those that can be seen go first.</summary>
    public SceneObject Find(string name)
    {
        string[] way = name.Split('/');
        SceneObject? found = null;
        foreach (SceneObject top in Stage.Scenes.Append(Stage.Kept))
            Search(top, way, 0, ref found);
        return found ?? throw new ArgumentException($"There is no object {name}", nameof(name));
    }

    public T Find<T>(string name) where T : class =>
        Find(name).GetBelow<T>(alsoInactive: true) ?? throw new ArgumentException($"{name} has no {typeof(T).Name}", nameof(name));

    /// <summary>Where somebody would put the finger to touch an object, in pixels of the window.</summary>
    public Vector2 PlaceOf(SceneObject thing)
    {
        if (thing.GetBelow<Area>() is { } area && thing.GetAbove<Canvas>() is not null)
            return area.ScreenBounds.Center;

        Vector2 world = thing.GetBelow<Collider>() is { } collider ? collider.Center
            : thing.GetBelow<Visual>() is { } visual ? visual.Bounds.Center
            : thing.Place;
        return Camera.Main?.ToScreen(world) ?? world;
    }

    public Vector2 PlaceOf(string name) => PlaceOf(Find(name));

    private static void Search(SceneObject at, string[] way, int step, ref SceneObject? found)
    {
        if (at.IsDestroyed || found is { IsActive: true })
            return;
        if (at.Name == way[step])
        {
            if (step == way.Length - 1)
            {
                if (found is null || at.IsActive)
                    found = at;
            }
            else
            {
                step++;
            }
        }

        foreach (SceneObject child in at.Children)
            Search(child, way, step, ref found);
    }

    private void Await(SceneLoading loading)
    {
        // Its pictures are drawn on other threads, in real time.
        while (loading.IsGoing)
        {
            Frames(1);
            if (loading.IsGoing)
                Thread.Yield();
        }
    }

    private void Touch(int finger, TouchPhase phase, Vector2 place)
    {
        Stage.Input.PutFinger(finger, phase, place);
        Frames(1);
    }

    [GeneratedRegex("</?(b|color|size)(=[^>]*)?>")]
    private static partial Regex Marks();
}
