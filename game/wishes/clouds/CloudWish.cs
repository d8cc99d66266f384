using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// The thought cloud: its picture alone says what somebody wants. Each person has one; so has a shelf in the shop, where
/// nobody thinks. While it is blocked it doesn't show.
/// </summary>
public sealed partial class CloudWish : BlockerMonoBase
{
    public static readonly int ShownHash = Animator.Hash("Shown");
    private const string ParentName = "_CLOUDS_";
    private static SceneObject? _parent;

    internal LocationPerson? locationPerson;
    internal Animator _animator = null!;
    internal CloudWishItem _cloudWishItem = null!;

    /// <summary>So that it neither turns nor shrinks with its person.</summary>
    internal bool _unparent;
    internal CloudWishTwoPointFocus? _cloudWishTwoPointFocus;
    internal CloudClickMoveCameraABTest? abTestCloudClick;
    internal Sprite cloudBaseSprite = null!;

    /// <summary>Answers "show", "tap" and "hide".</summary>
    internal SoundTable? _sounds;
    private readonly Wait _showTime = Wait.Seconds(0.15f);
    private SceneObject? _itemInCloud;
    private Routine? _delayedShow;
    private bool _isInView;

    /// <summary>True a moment after it was shown, false as soon as it is hidden.</summary>
    public event Action<bool>? OnShown;

    public event Action? OnCloudClicked;
    public event Action? OnShowCloud;

    public bool IsActive { get; private set; }

    public CloudWishItem WishItem => _cloudWishItem;
    public CloudWishTwoPointFocus? CloudWishTwoPointFocus => _cloudWishTwoPointFocus;
    public CloudClickMoveCameraABTest? ABTestCloudClick => abTestCloudClick;
    public LocationPerson? LocationPerson => locationPerson;

    private MissionPersonTimer? PersonTimer => locationPerson?.Character.MissionPerson;

    protected override void OnConfigure()
    {
        locationPerson ??= Owner.GetAbove<LocationPerson>();
        _animator ??= Owner.GetBelow<Animator>(alsoInactive: true)!;
        _cloudWishItem ??= Owner.GetBelow<CloudWishItem>(alsoInactive: true)!;
        _cloudWishTwoPointFocus ??= Owner.Get<CloudWishTwoPointFocus>();
        abTestCloudClick ??= Owner.Get<CloudClickMoveCameraABTest>();
    }

    protected override void OnInitialized()
    {
        if (!_unparent)
            return;

        if (!_parent.IsAlive())
        {
            _parent = new SceneObject(ParentName);
            Stage.Current.Scene.Children.Add(_parent);
        }

        Owner.SetParent(_parent);
    }

    protected override void OnEnabled()
    {
        _cloudWishItem.OnSelected += ClickOnCloud;
        RoomDecorController.OnDelete += HandleDeleted;
        if (locationPerson is null)
            return;

        locationPerson.OnWishStarted += HandleWishStarted;
        if (PersonTimer is { } timer)
            timer.OnCompleteTimer += HandleTimeIsUp;
    }

    protected override void OnDisabled()
    {
        _cloudWishItem.OnSelected -= ClickOnCloud;
        RoomDecorController.OnDelete -= HandleDeleted;
        if (locationPerson is null)
            return;

        locationPerson.OnWishStarted -= HandleWishStarted;
        if (PersonTimer is { } timer)
            timer.OnCompleteTimer -= HandleTimeIsUp;
    }

    /// <summary>The cloud keeps the picture and throws the last one away.</summary>
    public CloudWish SetItemInCloud(SceneObject item)
    {
        _itemInCloud.Alive()?.Destroy();
        _itemInCloud = item;
        item.Active = true;
        item.SetParent(_cloudWishItem.SpriteRenderer.Owner);
        item.LocalTurn = default;
        item.LocalScale = Vector3.One;
        item.LocalPosition = default;
        _cloudWishItem.SpriteRenderer.Enabled = false;
        return this;
    }

    public void ShowCloud()
    {
        if (Blocked)
            return;

        IsActive = true;
        _animator.Owner.LocalScale = Vector3.One;
        _animator.SetBool(ShownHash, true);
        Stop(_delayedShow);
        _delayedShow = Run(IeTellShown());
        OnShowCloud?.Invoke();
    }

    /// <summary>What it thinks of stays in it.</summary>
    public void HideCloud()
    {
        IsActive = _isInView = false;
        OnShown?.Invoke(false);
        Stop(_delayedShow);
        _delayedShow = null;
        _animator.SetBool(ShownHash, false);
    }

    /// <summary>Nobody fulfilled it.</summary>
    internal void Dissolve()
    {
        if (_isInView)
            Sound("hide");
        HideCloud();
    }

    public void SetPosition(float x, float y) => Owner.Position = new Vector3(x, y, 0);

    public void ClickOnCloud()
    {
        Sound("tap");
        OnCloudClicked?.Invoke();
    }

    private void Sound(string call) => RoomSounds.Instance.Play(_sounds?.Find(call));

    private IEnumerator IeTellShown()
    {
        yield return _showTime;

        // Only now: one that is gone again at once is neither seen nor heard.
        _isInView = true;
        Sound("show");
        OnShown?.Invoke(true);
    }
}
