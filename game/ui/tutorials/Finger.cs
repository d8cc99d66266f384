using System.Numerics;

namespace Leaflock.Game.Kelmo_Tutorials;

/// <summary>
/// The hand that shows a child what to do. Its object stands in the world or in an interface; the hand itself is drawn
/// over everything, always equally large.
/// </summary>
public sealed class Finger : Component
{
    internal FingerSkeleton skeleton = null!;
    internal Canvas _sortingGroup = null!;

    /// <summary>What is drawn, below a canvas of its own.</summary>
    internal SceneObject _hand = null!;

    private bool avaliable = true;
    private bool _mayTurn;
    private Func<Vector2>? _aim;

    public bool isAvaliable => avaliable;

    public void Ocupy() => avaliable = false;

    public void Release()
    {
        avaliable = true;
        if (this.IsAlive())
            Hide();
    }

    public void Show() => Owner.Active = true;

    public void Hide() => Owner.Active = false;

    public void Pause() => skeleton.TimeScale = 0;

    public void Resume() => skeleton.TimeScale = 1;

    public void SetAnimation(FingerAnimations anim, FingerAnimations anim2, bool loop) =>
        SetAnimation(anim.ToString(), anim2 == FingerAnimations.None ? "" : anim2.ToString(), loop);

    public void SetAnimation(string anim, string anim2, bool loop)
    {
        // Strokes and pointing say something by their direction.
        _mayTurn = anim.Contains("Tap");
        FingerUtils.SetSkeletonAnimation(skeleton, anim, anim2, loop: loop);
        Draw();
    }

    public void ChangeSortingGroup(int sortingOrder) => _sortingGroup.Order = sortingOrder;

    /// <summary>Over the picture there is only the order.</summary>
    public void ChangeSortingGroup(string sortingLayerName, int sortingOrder) => ChangeSortingGroup(sortingOrder);

    /// <summary>To a place of the world, wherever the hand's object hangs.</summary>
    internal void PutAt(Vector2 place)
    {
        _aim = null;
        Owner.Place = Owner.FromPicture(place);
        Draw();
    }

    /// <summary>To a place of the world that may change: people stroll, panels slide in, and the view turns.</summary>
    internal void Follow(Func<Vector2> aim)
    {
        _aim = aim;
        Draw();
    }

    /// <summary>To a place in the space of what it hangs on.</summary>
    internal void PutLocallyAt(Vector2 place)
    {
        _aim = null;
        Owner.LocalPlace = place;
        Draw();
    }

    /// <summary>Stays where it is seen.</summary>
    internal void ChangeParent(SceneObject? parent)
    {
        Vector2 place = Owner.PlaceInPicture();
        Owner.SetParent(parent, keepPlace: false);
        Owner.Place = Owner.FromPicture(place);
        Draw();
    }

    protected override void OnEnabled() => Draw();

    protected override void OnLateFrame() => Draw();

    protected override void OnDestroyed() => FingerManager.Forget(this);

    private void Draw()
    {
        if (_aim is not null)
            Owner.Place = Owner.FromPicture(_aim());

        SceneObject canvas = _sortingGroup.Owner;
        _hand.LocalPlace = canvas.ToLocal(canvas.FromPicture(Owner.PlaceInPicture()));
        _hand.LocalScale = Owner.LocalScale;
        _hand.Angle = _mayTurn ? HandTurn.At(_hand.LocalPlace, Screen(), Owner.LocalScale.X) : 0;
    }

    private Rect Screen() =>
        Rect.Between(_sortingGroup.FromScreen(Device.SafeArea.Min), _sortingGroup.FromScreen(Device.SafeArea.Max));
}
