/*
 * Finds the item nearest to the middle on each physics step, scales the items by distance and,
 * once scrolling is slow and nobody drags, draws the content towards the chosen one. The first
 * frame spaces the items and notes in _pansPos the content position that centres each. The steps
 * share selectedPanID and must keep their order: FindFocus sets it to the nearest, FollowJump may
 * replace it by the jump's target, and Snap moves towards what it then holds.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A row of which the item nearest to the middle comes to rest there, larger than the others.</summary>
public sealed class SnapScrolling : Component
{
    private const float SlowEnough = 400;
    private const float SmallestScale = 0.8f;
    private const int Nobody = -1;

    internal int panOffset;
    internal float snapSpeed;
    internal float scaleOffset;
    internal float scaleSpeed;
    internal Area _itemTemplate = null!;
    internal ScrollList _scrollRect = null!;
    internal SceneObject[] _allObjects = [];
    private Vector2[] _pansPos = [];
    private Vector2[] _pansScale = [];
    private Area contentRect = null!;
    private Vector2 contentVector;
    private int selectedPanID;
    private int jumpToTarget = Nobody;
    private bool isScrolling;

    public event Action<int>? OnFocus;
    public event Action<int>? OnJumpComplete;

    private static float Step => (float)Clock.PhysicsStep;

    public SceneObject[] GetAllObjects() => _allObjects;

    public void Scrolling(bool scroll)
    {
        isScrolling = scroll;
        if (scroll)
            _scrollRect.Glides = true;
    }

    /// <summary>
    /// The index must be one of _allObjects, as Snap looks its position up with it.
    /// </summary>
    public void JumpTo(int index) => selectedPanID = jumpToTarget = index;

    protected override void OnFirstFrame()
    {
        contentRect = Owner.Get<Area>()!;
        _pansPos = new Vector2[_allObjects.Length];
        _pansScale = new Vector2[_allObjects.Length];
        float width = _itemTemplate.Bounds.Width;
        for (int i = 0; i < _allObjects.Length; i++)
        {
            Vector2 place = _allObjects[i].LocalPlace;
            // Each item stands one width and panOffset after the one before, which has already
            // been moved; item 0 counts from its own place. With a width of 200, panOffset 20 and
            // item 0 at 0 they come to 220, 440 and 660, and the content positions to -220, -440
            // and -660.
            place.X = _allObjects[Math.Max(0, i - 1)].LocalPlace.X + width + panOffset;
            _allObjects[i].LocalPosition = new Vector3(place, 0);
            _pansPos[i] = -place;
            _pansScale[i] = new Vector2(_allObjects[i].LocalScale.X, _allObjects[i].LocalScale.Y);
        }

        OnFocus?.Invoke(selectedPanID);
    }

    protected override void OnPhysicsStep()
    {
        if (_pansPos.Length == 0)
            return;

        float x = contentRect.Spot.X;
        // Positions fall from the first item to the last, so this holds at or beyond either end.
        if ((x >= _pansPos[0].X || x <= _pansPos[^1].X) && !isScrolling)
            _scrollRect.Glides = false;
        FindFocus(x);
        FollowJump();
        Snap(x);
    }

    private void FindFocus(float x)
    {
        float nearest = float.MaxValue, pace = Smooth(scaleSpeed * Step);
        for (int i = 0; i < _pansPos.Length; i++)
        {
            float distance = Math.Abs(x - _pansPos[i].X);
            if (distance < nearest)
            {
                nearest = distance;
                if (i != selectedPanID)
                {
                    selectedPanID = i;
                    // Raised for a closer candidate as the loop meets it, so more than one can go
                    // out in a step; the nearest comes last.
                    OnFocus?.Invoke(i);
                }
            }

            // In the very middle the share has no end; its limit is 1.
            float goal = distance > 0 ? Math.Clamp(scaleOffset * panOffset / distance, SmallestScale, 1) : 1;
            _pansScale[i] = Vector2.Lerp(_pansScale[i], new Vector2(goal), pace);
            _allObjects[i].LocalScale = new Vector3(_pansScale[i], 0);
        }
    }

    private void FollowJump()
    {
        if (jumpToTarget == Nobody)
            return;

        if (jumpToTarget != selectedPanID)
        {
            // FindFocus has put the nearest item here, so the target is set again on each step
            // until it is itself the nearest; only then is the jump complete.
            selectedPanID = jumpToTarget;
            return;
        }

        jumpToTarget = Nobody;
        OnFocus?.Invoke(selectedPanID);
        OnJumpComplete?.Invoke(selectedPanID);
    }

    private void Snap(float x)
    {
        float speed = Math.Abs(_scrollRect.Velocity.X);
        if (speed > SlowEnough || isScrolling)
            return;

        if (speed < SlowEnough)
            _scrollRect.Glides = false;
        // Only X is ever set, so the content's Y is held at 0.
        contentVector.X = float.Lerp(x, _pansPos[selectedPanID].X, Smooth(snapSpeed * Step));
        contentRect.Spot = contentVector;
    }

    private static float Smooth(float share)
    {
        // The clamp keeps a high speed from carrying the value past its target. A share of 0.2
        // becomes 0.04 * 2.6 = 0.104.
        share = Math.Clamp(share, 0, 1);
        return share * share * (3 - 2 * share);
    }
}
