/*
 * Turns each frame's touches, mouse hover and wheel steps into calls on the components of the
 * objects they hit. HandOut is the way in: it first ends presses if the foreground changed, then
 * follows every finger, then hovers, then turns the wheel. At finds the topmost object, Nearest
 * climbs from there to one that wants a certain call, and Tell makes the call. A Press remembers
 * between frames whom a finger has to tell, and _hover does the same for a mouse that isn't
 * pressed.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// Tells objects of presses. What lies topmost under the pointer counts alone: first the interface, below it colliders.
/// </summary>
internal sealed class PointerDispatcher
{
    /// <summary>Window pixels on an ordinary screen; a child's finger is never quite still.</summary>
    private const float DragStart = 10;

    /// <summary>
    /// One for each finger that is down and was followed from its beginning.
    /// </summary>
    private readonly List<Press> _presses = [];
    /// <summary>
    /// Never in _presses. It and the press of finger 0 hand the entered object to each other, so
    /// pressing the mouse causes no extra leave and enter.
    /// </summary>
    private readonly Press _hover = new(0);
    /// <summary>
    /// The foreground of the last call, kept to notice a change.
    /// </summary>
    private Canvas? _foreground;

    public void HandOut(Stage stage)
    {
        if (stage.Foreground != _foreground)
            ChangeForeground(stage.Foreground);

        IReadOnlyList<Touch> touches = stage.Input.AllTouches;
        for (int i = 0; i < touches.Count; i++)
            if (!WheelPinch.Has(touches[i].Finger))
                Follow(stage, touches[i]);

        // Asked after the touches, so a mouse released in this frame already hovers again.
        if (stage.Input.HasMouse && Find(0) is null)
            Hover(stage);
        // Taking the steps also empties them, so they must be fetched each frame even if nobody
        // wants them.
        if (stage.Input.TakeWheel(out Vector2 place, out float steps))
            TurnWheel(stage, place, steps);
    }

    private static SceneObject? At(Stage stage, Vector2 screen)
    {
        // An element outside the foreground and the overlay still covers what lies behind it: the
        // answer is nothing, not the next object below.
        if (stage.Interfaces.At(screen) is { } element)
            return stage.Foreground is not { } front || element.Owner.IsBelow(front.Owner) || stage.Overlay.Has(element.Owner) ? element.Owner : null;
        if (stage.Foreground is not null)
            return null;
        return stage.World.MainCamera is { } camera ? stage.Physics.At(camera.ToWorld(screen))?.Owner : null;
    }

    /// <summary>Nothing that was pressed before is clicked now, on neither side.</summary>
    private void ChangeForeground(Canvas? foreground)
    {
        _foreground = foreground;
        // Backwards, because End removes the press from the list. A finger that stays down is then
        // ignored until it begins anew, as Follow opens a press only for a beginning.
        for (int i = _presses.Count - 1; i >= 0; i--)
            End(_presses[i], canceled: true);
    }

    private Press? Find(int finger)
    {
        foreach (Press press in _presses)
            if (press.Pointer.Finger == finger)
                return press;
        return null;
    }

    private void Follow(Stage stage, Touch touch)
    {
        Press? press = Find(touch.Finger);
        if (press is null)
        {
            if (touch.Phase != TouchPhase.Began)
                return;
            press = new Press(touch.Finger);
            _presses.Add(press);
        }

        Pointer pointer = press.Pointer;
        pointer.Place = touch.Place;
        pointer.Moved = touch.Moved;
        // Before Begin, which takes the pressed object from Over; so "enter" also comes before
        // "down".
        MoveOver(press, At(stage, touch.Place));

        if (touch.Phase == TouchPhase.Began)
            Begin(press);
        else if (touch.Moved != default)
            Drag(press, stage.Device.PixelScale);
        // After Drag, so that the last movement is still told before the press ends.
        if (touch.IsOver)
            End(press, touch.Phase == TouchPhase.Canceled);
    }

    private void Begin(Press press)
    {
        Pointer pointer = press.Pointer;
        pointer.PressPlace = pointer.Place;
        pointer.Pressed = pointer.Over;
        press.Up = Nearest<IPointerUp>(pointer.Over);
        press.Click = Nearest<IPointerClick>(pointer.Over);
        // One object gets all the calls of a drag. If a child wants only "begin drag" and its
        // parent wants "drag", the parent is chosen and the child hears nothing.
        press.Drag = Nearest<IPointerDrag>(pointer.Over) ?? Nearest<IPointerBeginDrag>(pointer.Over) ?? Nearest<IPointerEndDrag>(pointer.Over);
        Tell<IPointerDown>(Nearest<IPointerDown>(pointer.Over), pointer, static (x, p) => x.OnPointerDown(p));
    }

    private static void Drag(Press press, float pixelScale)
    {
        Pointer pointer = press.Pointer;
        if (!pointer.IsDragging)
        {
            // Measured from where the press began, not from the last frame, so slow movements add
            // up. At a pixel scale of 2 it takes 20 pixels; once begun, a drag goes on even if the
            // finger returns.
            if (Vector2.Distance(pointer.Place, pointer.PressPlace) < DragStart * pixelScale)
                return;

            pointer.IsDragging = true;

            // Who pushes a list by one of its buttons doesn't mean the button.
            if (press.Drag is not null && press.Drag != press.Click)
                press.Click = null;
            Tell<IPointerBeginDrag>(press.Drag, pointer, static (x, p) => x.OnPointerBeginDrag(p));
        }

        Tell<IPointerDrag>(press.Drag, pointer, static (x, p) => x.OnPointerDrag(p));
    }

    private void End(Press press, bool canceled)
    {
        Pointer pointer = press.Pointer;
        // Must come before ForgetOthers, which would otherwise clear this press's own click too.
        _presses.Remove(press);
        Tell<IPointerUp>(press.Up, pointer, static (x, p) => x.OnPointerUp(p));
        // Compares the objects that want the click, not those that were hit: pressing a button's
        // label and releasing on its picture still clicks the button.
        if (!canceled && press.Click is not null && press.Click == Nearest<IPointerClick>(pointer.Over))
        {
            ForgetOthers(press.Click);
            Tell<IPointerClick>(press.Click, pointer, static (x, p) => x.OnPointerClick(p));
        }

        if (pointer.IsDragging)
            Tell<IPointerEndDrag>(press.Drag, pointer, static (x, p) => x.OnPointerEndDrag(p));

        pointer.IsDragging = false;
        // The mouse is still there after its release, so what it entered passes to the hover
        // without a "leave". A lifted finger is gone, and its object is told so.
        if (pointer.Finger == 0 && Stage.Current.Input.HasMouse)
            _hover.Entered = press.Entered;
        else
            MoveOver(press, null);
    }

    /// <summary>A small hand often presses with two fingers and means it once.</summary>
    private void ForgetOthers(SceneObject clicked)
    {
        foreach (Press other in _presses)
            if (other.Click == clicked)
                other.Click = null;
    }

    private void Hover(Stage stage)
    {
        // Has to be calculated before Place is overwritten in the next line.
        _hover.Pointer.Moved = stage.Input.MousePlace - _hover.Pointer.Place;
        _hover.Pointer.Place = stage.Input.MousePlace;
        MoveOver(_hover, At(stage, stage.Input.MousePlace));
    }

    private void TurnWheel(Stage stage, Vector2 place, float steps)
    {
        SceneObject? target = Nearest<IPointerWheel>(At(stage, place));
        if (target is null)
        {
            // With a foreground open, or over an interface outside the world, the steps are
            // dropped.
            if (stage.Foreground is null && IsOverWorld(stage, place))
                stage.Input.Pinch(place, steps);
            return;
        }

        // A pointer of its own, so the wheel disturbs neither a press nor the hover. Over is the
        // object that is told, not the child that was hit.
        Pointer pointer = new() { Place = place, PressPlace = place, Over = target, Wheel = steps };
        Tell<IPointerWheel>(target, pointer, static (x, p) => x.OnPointerWheel(p));
    }

    /// <summary>What hangs in the world itself, as a ring over somebody's head, is zoomed with it.</summary>
    private static bool IsOverWorld(Stage stage, Vector2 place) => stage.Interfaces.At(place)?.Owner.GetAbove<Canvas>() is null or { Root.InWorld: true };

    private void MoveOver(Press press, SceneObject? over)
    {
        press.Pointer.Over = over;

        // The mouse may have hovered before it was pressed: nothing is entered twice.
        if (press.Pointer.Finger == 0 && press != _hover && _hover.Entered is not null)
            (press.Entered, _hover.Entered) = (_hover.Entered, null);

        SceneObject? entered = Nearest<IPointerEnter>(over) ?? Nearest<IPointerLeave>(over);
        // Moving between children of the same listener changes nothing and tells nobody.
        if (entered == press.Entered)
            return;

        SceneObject? left = press.Entered;
        // Stored before anyone is told, so the press is already up to date while listeners run.
        press.Entered = entered;
        Tell<IPointerLeave>(left, press.Pointer, static (x, p) => x.OnPointerLeave(p));
        Tell<IPointerEnter>(entered, press.Pointer, static (x, p) => x.OnPointerEnter(p));
    }

    private static SceneObject? Nearest<T>(SceneObject? from) where T : class
    {
        // Begins with the object itself. Components that aren't running are passed over, so the
        // search goes on to the parent.
        for (SceneObject? at = from; at is not null; at = at.Parent)
            foreach (Component component in at.Components)
                if (component is T && component is { IsRunning: true, IsDestroyed: false })
                    return at;
        return null;
    }

    private static void Tell<T>(SceneObject? target, Pointer pointer, Action<T, Pointer> call) where T : class
    {
        // By index and asked each time: a listener may end its object or add components.
        for (int i = 0; target is not null && i < target.Components.Count; i++)
        {
            Component component = target.Components[i];
            // Every fitting component of the object is told, not just the one Nearest found.
            // Targets may have been chosen frames ago, so one switched off since then is left out.
            if (component is T && component is { IsRunning: true, IsDestroyed: false })
                Life.Call(component, (call, pointer), static (c, told) => told.call((T)(object)c, told.pointer));
        }
    }

    /// <summary>Who is told of the rest of a press was settled when it began.</summary>
    private sealed class Press(int finger)
    {
        public Pointer Pointer { get; } = new() { Finger = finger };
        /// <summary>
        /// The object that is owed a "leave"; null when there is none.
        /// </summary>
        public SceneObject? Entered { get; set; }
        public SceneObject? Up { get; set; }
        /// <summary>
        /// Becomes null once a drag takes over the press or another finger has clicked the same
        /// object.
        /// </summary>
        public SceneObject? Click { get; set; }
        public SceneObject? Drag { get; set; }
    }
}
