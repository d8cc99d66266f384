/*
 * Takes one piece of money from the lawn to its end: collected, torn or hidden. Each end blocks
 * the piece while its animation runs and leads to PutAway, which unblocks and deactivates it, so
 * that Init can lay the same piece out again. Banknotes also list the handles that pull them, and
 * OnFollowerUpdate compares the distances of those handles to decide whether the note tears.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.MoneyGrabber;

/// <summary>A coin or a banknote on the lawn. While it is collected, torn or put away it is busy, and nobody can have it.</summary>
public sealed class Money : BlockerMonoBase
{
    /// <summary>
    /// CollectTime outlasts FlightTime, and HiddenAfter outlasts HideTime, by 0.05 seconds, so a
    /// piece is put away only after its tween has run out.
    /// </summary>
    private const float PauseBeforeFlight = 0.1f, FlightTime = 0.3f, CollectTime = 0.35f;
    private const float TearTime = 0.5f, TearWidth = 1;
    private const float HideTime = 0.2f, HiddenAfter = 0.25f;
    private const float RollTime = 0.45f;

    internal Body _rigidbody = null!;
    internal int _price = 1;
    internal Particles _pfxOnCollect = null!;
    internal Particles? _pfxOnTear;
    internal CircleCollider? _colliderCircle;
    internal BoxCollider? _colliderBox;
    internal bool _isCircle = true;
    internal float _circleRadius = 0.9f;
    internal Vector2 _boxSize = Vector2.One;
    internal float _distanseToDestroy = 10;
    internal Sprite _spriteRendererMain = null!;
    internal Sprite? _moneyPiece_r;
    internal Sprite? _moneyPiece_l;
    internal SoundData? _tearSound;
    private List<MoneyDragFollower> _moneyDragFollowers = [];

    /// <summary>Somebody has it in the basket.</summary>
    public event Action<Money>? OnCollected;

    public Body moneyRB => _rigidbody;

    public int price => _price;

    public bool IsCircle => _isCircle;

    /// <summary>
    /// Makes a used piece like new: collecting and hiding leave it at size 0, and tearing leaves
    /// the main sprite off and the halves apart.
    /// </summary>
    public void Init(Vector2 position)
    {
        _pfxOnCollect.Stop();
        Owner.Place = position;
        Owner.Angle = 0;
        Owner.LocalScale = Vector3.One;
        (_rigidbody.Velocity, _rigidbody.Spin) = (default, 0);
        Owner.Active = true;
        RemoveBlocker(Owner);
        _moneyDragFollowers = [];
        ResetAnimation();
    }

    /// <summary>It is at its place at once, and only looks as if it had yet to get there.</summary>
    public void RollFrom(Vector2 place)
    {
        // Only the picture travels. PointOnMe measures from the piece itself, so it can be grabbed
        // at its final place while it still seems to roll.
        SceneObject picture = _spriteRendererMain.Owner;
        picture.KillTweens();
        picture.LocalPlace = Owner.ToLocal(place);
        picture.LocalScale = Vector3.Zero;
        // A start on the left turns from 360 down to 0, any other from -360 up to 0: one full turn
        // either way.
        picture.Angle = picture.LocalPlace.X < 0 ? 360 : -360;
        picture.MoveLocalTo(default, RollTime);
        picture.ScaleTo(1, RollTime);
        picture.TurnTo(0, RollTime, beyondFullTurn: true);
    }

    public bool IsBusy() => Blocked;

    /// <summary>
    /// The edge counts as a hit: with a box of 1 by 1, a point 0.5 beside the centre is still on
    /// the note.
    /// </summary>
    public bool PointOnMe(Vector2 point)
    {
        Vector2 way = point - Owner.Place;
        return _isCircle ? way.Length() <= _circleRadius : Math.Abs(way.X) <= _boxSize.X / 2 && Math.Abs(way.Y) <= _boxSize.Y / 2;
    }

    public void Hide()
    {
        _pfxOnCollect.Stop();
        // An inactive piece has nothing to animate, so it is put away at once; Init gives it its
        // size back.
        if (!Owner.Active)
        {
            Owner.LocalScale = Vector3.Zero;
            PutAway();
            return;
        }

        AddBlocker(Owner, "HideAnimation");
        Owner.ScaleTo(0, HideTime);
        this.Wait(HiddenAfter, PutAway);
    }

    /// <summary>
    /// The event must come first: the handles let go in answer to it, or their springs would pull
    /// against the flight to the basket.
    /// </summary>
    public void CollectMoney(MoneyGrabberPlayer player)
    {
        OnCollected?.Invoke(this);
        AddBlocker(Owner, "CollectAnimation");
        Run(IE_CollectedAnimation(player));
    }

    /// <summary>Coins don't count who pulls them: they never tear.</summary>
    public void AddFollower(MoneyDragFollower handle)
    {
        if (!_isCircle)
            _moneyDragFollowers.Add(handle);
    }

    /// <summary>
    /// A coin's handle was not added, and removing it then does nothing.
    /// </summary>
    public void RemoveFollower(MoneyDragFollower handle) => _moneyDragFollowers.Remove(handle);

    /// <summary>Tears a banknote that is pulled too far apart.</summary>
    public void OnFollowerUpdate()
    {
        if (_isCircle || !Owner.Active || Blocked || _moneyDragFollowers.Count == 0)
            return;

        // Both start at 0, so one handle alone can tear a note. With the default limit of 10,
        // handles at -4 and 7 are 11 apart and tear it, and so does a single one at 11.
        float low = 0, high = 0;
        foreach (MoneyDragFollower handle in _moneyDragFollowers)
            (low, high) = (Math.Min(low, handle.LastDistanse), Math.Max(high, handle.LastDistanse));
        if (high - low > _distanseToDestroy)
            StartDestroyAnimation();
    }

    /// <summary>
    /// OnCollected isn't raised and no score changes: a torn note counts for nobody.
    /// </summary>
    public void StartDestroyAnimation()
    {
        if (!Owner.Active)
            return;

        AddBlocker(Owner, "IE_DestroyAnimation");
        // StopFollow takes the handle out of this very list, so the loop needs a copy; changing
        // the list under foreach would throw.
        foreach (MoneyDragFollower handle in _moneyDragFollowers.ToArray())
            handle.StopFollow(this);
        _moneyDragFollowers.Clear();
        Run(IE_DestroyAnimation());
    }

    public void ResetAnimation()
    {
        // A collecting or tearing run stopped here no longer reaches PutAway, so the caller has to
        // settle the blocker and the active state, as Init does.
        StopAll();
        foreach (Sprite? half in (ReadOnlySpan<Sprite?>)[_moneyPiece_l, _moneyPiece_r])
        {
            if (half is null)
                continue;

            half.Owner.KillTweens();
            half.Owner.LocalPlace = default;
            half.Enabled = false;
        }

        _spriteRendererMain.Enabled = true;
    }

    /// <summary>
    /// References already set are kept, but the shape follows the colliders: a circle collider
    /// makes it a coin, none makes it a note.
    /// </summary>
    protected override void OnConfigure()
    {
        _rigidbody ??= Owner.Get<Body>()!;
        _colliderCircle ??= Owner.Get<CircleCollider>();
        _colliderBox ??= Owner.Get<BoxCollider>();
        _isCircle = _colliderCircle is not null;
        _circleRadius = _colliderCircle?.Radius ?? _circleRadius;
        _boxSize = _colliderBox?.Size ?? _boxSize;
    }

    private IEnumerator IE_CollectedAnimation(MoneyGrabberPlayer player)
    {
        _pfxOnCollect.Play();
        yield return Wait.Seconds(PauseBeforeFlight);
        _rigidbody.Velocity = default;
        Owner.MoveTo(player.Owner.Place, FlightTime);
        Owner.ScaleTo(0, FlightTime);
        yield return Wait.Seconds(CollectTime);
        _pfxOnCollect.Stop();
        PutAway();
    }

    private IEnumerator IE_DestroyAnimation()
    {
        _rigidbody.Velocity = default;
        _spriteRendererMain.Enabled = false;
        _pfxOnTear?.Play();
        AudioLauncher.PlaySound(_tearSound);
        Part(_moneyPiece_l, -TearWidth);
        Part(_moneyPiece_r, TearWidth);
        yield return Wait.Seconds(TearTime);
        PutAway();
    }

    private static void Part(Sprite? half, float to)
    {
        if (half is null)
            return;

        half.Enabled = true;
        half.Owner.MoveLocalTo(new Vector2(to, 0), TearTime);
    }

    /// <summary>
    /// Inactive and unblocked is what the spawner looks for when it reuses a piece.
    /// </summary>
    private void PutAway()
    {
        RemoveBlocker(Owner);
        Owner.Active = false;
    }
}
