/*
 * Steers the raft between lanes by swipe or button. Both lead to TryToMove, which asks
 * CheckNearestObstacles and then either starts MoveToNextPos or has Refuse lean the raft and
 * remember the wish; OnFrame tries that wish again until it expires. While the raft is under way
 * _allowedVerticalMovement is false, and Arrive opens it again at the end of the tween. Lanes are
 * counted from 0 at the top. Clearing Active shuts out swipes and buttons alike.
 */
using System.Numerics;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>A swipe or a button takes the raft to the next lane, when nothing lies there.</summary>
public sealed class PlayerMovement : Component, ITraveller
{
    /// <summary>How much room to both sides of the raft has to be free, and how far away the next lane is.</summary>
    private static readonly Vector2 _room = new(11, 0.1f);
    private const float Reach = 5, SameHeight = 0.01f;

    /// <summary>Seconds for which the raft remembers where it was to go while something is in the way.</summary>
    private const float Patience = 1;

    internal SceneObject[] positionTransforms = [];
    /// <summary>
    /// Parallel to positionTransforms: one index gives the height from there, and the scale and
    /// sorting order from here.
    /// </summary>
    internal MoveLine[] _moveLines = [];
    internal SceneObject playerTransform = null!;
    internal SortingGroup sorter = null!;
    internal Button upButton = null!, downButton = null!;
    internal int raycastLayerMask = Layers.All;
    internal SoundClip? _chageLineSound;
    internal float _movingDuration = 0.5f;

    /// <summary>Pixels of the window.</summary>
    internal float _minSwipeLength = 5;
    internal int _currentPosIndex;
    private readonly List<Collider> _near = [];
    private Vector2 _firstClickPos, _secondClickPos, _currentSwipe;
    private Tween? _movingTween, _leaning;
    private bool _allowedVerticalMovement = true, _isSwiping;
    private SwipeType _wanted;
    private double _wantedUntil;

    /// <summary>The raft is off to another lane.</summary>
    public event Action? OnLineChanged;

    public enum SwipeType { None = 0, Up = 1, Down = 2, Left = 3, Right = 4 }

    public static PlayerMovement? instance { get; private set; }

    public bool Active { get; set; }
    public SceneObject[] Positions => positionTransforms;
    public int GetCurLineIndex => _currentPosIndex;

    protected override void OnInitialized() => instance = this;

    protected override void OnEnabled()
    {
        upButton.OnClick += MoveUp;
        downButton.OnClick += MoveDown;
    }

    protected override void OnFirstFrame()
    {
        Active = true;
        // The raft begins in the lowest lane, since Down adds 1 to the index.
        _currentPosIndex = positionTransforms.Length - 1;
        playerTransform.Place = playerTransform.Place with { Y = positionTransforms[_currentPosIndex].Place.Y };
    }

    protected override void OnFrame()
    {
        if (!Active)
        {
            // A swipe begun before the stop is forgotten, so letting go later moves nothing.
            _isSwiping = false;
            return;
        }

        Swipe();
        if (_wanted != SwipeType.None && _allowedVerticalMovement)
            TryAgain();
    }

    protected override void OnDisabled()
    {
        upButton.OnClick -= MoveUp;
        downButton.OnClick -= MoveDown;
    }

    protected override void OnDestroyed()
    {
        // A newer raft may have taken the place already and must keep it.
        if (instance == this)
            instance = null;
    }

    public void Swipe()
    {
        Input input = Owner.Stage!.Input;

        // A finger that slips on a button means the button.
        if (input.MouseDown)
            (_firstClickPos, _isSwiping) = (input.MousePlace, !input.IsOverInterface(input.MousePlace));
        if (!input.MouseUp || !_isSwiping)
            return;

        _isSwiping = false;
        _secondClickPos = input.MousePlace;
        _currentSwipe = _secondClickPos - _firstClickPos;
        if (_currentSwipe.Length() < _minSwipeLength)
            return;

        SwipeType type = Classify(_currentSwipe);
        Log.Write(type.ToString());
        TryToMove(type);
    }

    /// <summary>Whether something in the next lane is in the way.</summary>
    public bool CheckNearestObstacles(SwipeType type)
    {
        Vector2 place = playerTransform.Place;
        // Sweeps a box as far as Reach towards the next lane, upwards for Up and downwards for
        // anything else, and collects in _near what it meets.
        Owner.Stage!.Physics.Box(place, _room, 0, new Vector2(0, type == SwipeType.Up ? 1 : -1), Reach, _near, raycastLayerMask);
        foreach (Collider other in _near)
            if (!other.Owner.IsBelow(playerTransform) && Math.Abs(other.Owner.Place.Y - place.Y) > SameHeight)
                return true;
        return false;
    }

    public void MoveToNextPos(SwipeType type)
    {
        // A move settles the wish, or TryAgain would take the raft one lane further on arrival.
        _wanted = SwipeType.None;
        int next = _currentPosIndex + (type switch { SwipeType.Down => 1, SwipeType.Up => -1, _ => 0 });
        if (next != _currentPosIndex && next >= 0 && next < positionTransforms.Length)
        {
            float scale = _moveLines[next].GetScale;

            // On its way down it would sink behind the wave of the lane below.
            if (type == SwipeType.Down)
                sorter.Order = _moveLines[next].GetSortingOrder;
            Owner.ScaleTo(new Vector3(scale, scale, Owner.LocalScale.Z), _movingDuration).Eased(Ease.Linear);
            // Raised before the index changes: a listener that reads GetCurLineIndex here still
            // gets the old lane.
            OnLineChanged?.Invoke();
        }
        else
        {
            // The bank is in the way, but the child is answered.
            Lean(type);
        }

        // From lane 0, Up gives -1 and is brought back to 0, so the tween below ends in the lane
        // where it began.
        _currentPosIndex = Math.Clamp(next, 0, positionTransforms.Length - 1);
        AudioController.PlayOnce(_chageLineSound);
        // Nothing but Arrive sets it to true again, so a tween killed without a successor would
        // leave the raft stuck in its lane.
        _allowedVerticalMovement = false;
        _movingTween?.Kill();
        _movingTween = playerTransform.MoveYTo(positionTransforms[_currentPosIndex].Place.Y, _movingDuration).Eased(Ease.Linear).OnComplete(Arrive);
    }

    private static SwipeType Classify(Vector2 swipe)
    {
        // A swipe of no length has no direction, and normalizing it would divide by zero.
        Vector2 way = swipe.Length() < 0.00001f ? default : Vector2.Normalize(swipe);
        // A swipe has to lie within 30 degrees of an axis: (10, 40) becomes about (0.24, 0.97) and
        // is Up, while (30, 40) becomes (0.6, 0.8) and is None.
        return way switch
        {
            { Y: > 0, X: > -0.5f and < 0.5f } => SwipeType.Up,
            { Y: < 0, X: > -0.5f and < 0.5f } => SwipeType.Down,
            { X: < 0, Y: > -0.5f and < 0.5f } => SwipeType.Left,
            { X: > 0, Y: > -0.5f and < 0.5f } => SwipeType.Right,
            _ => SwipeType.None,
        };
    }

    private void MoveUp()
    {
        if (Active)
            TryToMove(SwipeType.Up);
    }

    private void MoveDown()
    {
        if (Active)
            TryToMove(SwipeType.Down);
    }

    private void TryToMove(SwipeType type)
    {
        if (!_allowedVerticalMovement)
            return;

        if (CheckNearestObstacles(type))
            Refuse(type);
        else
            MoveToNextPos(type);
    }

    private void TryAgain()
    {
        // Refused at second 10, a wish holds until 11, and is carried out at 10.6 if the way is
        // free by then.
        if (Clock.Now > _wantedUntil)
            _wanted = SwipeType.None;
        else if (!CheckNearestObstacles(_wanted))
            MoveToNextPos(_wanted);
    }

    /// <summary>The raft leans there and back: heard, but there is no room yet.</summary>
    private void Refuse(SwipeType type)
    {
        // Swipes to the side are answered but not remembered, for they lead to no other lane.
        if (type is SwipeType.Up or SwipeType.Down)
            (_wanted, _wantedUntil) = (type, Clock.Now + Patience);
        Lean(type);
        if (_chageLineSound is not null)
            AudioController.PlaySound(_chageLineSound, StreamGroup.FX, 0.5f);
    }

    private void Lean(SwipeType type)
    {
        // The earlier turn is finished first, or the new one would start from a tilted raft and
        // leave it askew.
        _leaning?.Kill(complete: true);
        _leaning = playerTransform.PunchTurn(type == SwipeType.Up ? 4 : -4, 0.35f, swings: 4);
    }

    private void Arrive()
    {
        // On the way up the order changes here, once the raft has left the lower lane; on the way
        // down MoveToNextPos has already set it.
        sorter.Order = _moveLines[_currentPosIndex].GetSortingOrder;
        _allowedVerticalMovement = true;
    }
}
