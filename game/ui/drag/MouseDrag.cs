using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person or thing that follows the finger, and glides home or stays where it is let go.</summary>
public partial class MouseDrag : BlockerMonoBase
{
    private const float BackSeconds = 0.6f;
    private const float HomeReach = 0.01f;
    private const float LiftSpeed = 10;

    internal bool _debug;
    internal bool isDragEnabled = true;

    /// <summary>No press takes it: somebody else decides when a finger gets it.</summary>
    internal bool _isOnlyHandedOver;

    /// <summary>Only the topmost thing under the finger is taken.</summary>
    internal bool isCastOnlyUpperCollider;
    internal bool isStay;

    /// <summary>Carried to the edge of the picture, it doesn't take the picture along.</summary>
    internal bool _leavesViewAlone;

    /// <summary>Where it slides while it is carried, so that the finger doesn't hide it.</summary>
    internal Vector2 dragDelta = new(-1, 0);
    internal Camera? _mainCam;
    internal bool _abortIfOverUI;

    /// <summary>Masks of object layers that the finger reaches through.</summary>
    internal int[] layersToIgnore = [];

    private readonly List<Collider> _underneath = [];
    private bool isDrag;
    private bool isBack;
    private Vector2 _worldMousePos;
    private SceneObject? _defPosition;
    private float _backLerp;
    private Vector2 _updateDelta;
    private int _touchID = -1;
    private bool _pause;
    private Vector2 _clickCorrector;

    public delegate void Action(MouseDrag _mouseDrag);

    /// <summary>What lies under the thing where it was let go, topmost first.</summary>
    public delegate void Action2(MouseDrag _mouseDrag, Collider[] _hits);

    public delegate void DelEnableDisable(MouseDrag _mouseDrag, bool enable);

    public static event Action? OnSTouchDrag;
    public static event Action? OnSTouchDown;
    public static event Action2? OnSTouchUp;
    public static event Action? OnSStay;
    public static event Action? OnSReturnedBack;

    public event Action? OnTouchDragUpdate;
    public event Action? OnDragStart;
    public event Action2? OnDragEnd;
    public event Action? OnReturnedBack;
    public event DelEnableDisable? OnEnableDisableDrag;

    /// <summary>Of those held now the one that was pressed first.</summary>
    public static MouseDrag? curSelected { get; private set; }

    public bool IsDragEnabled => isDragEnabled;
    public bool IsDraggingNow => isDrag;
    public bool IsDragNow => isDrag;
    public int TouchId => _touchID;
    public bool IsStay => isStay;
    public bool IsBack => isBack;
    public bool AbortIfOverUI => _abortIfOverUI;

    /// <summary>Where the finger that carries it was last.</summary>
    internal Vector2 FingerPlace => _worldMousePos;

    /// <summary>The mark to which it glides home.</summary>
    public SceneObject? DefPosition => _defPosition;

    private Camera? Cam => _mainCam.Alive() ?? Camera.Main;

    public SceneObject? GetDefaultPosition() => _defPosition;

    public bool IsPointerOverUIObject() => Extensions.IsPointerOverUIObject();

    protected override void OnInitialized() => _mainCam ??= Camera.Main;

    protected override void OnEnabled() => isDrag = false;

    protected override void OnFirstFrame() => StoreAgainDefaultPosition();

    protected override void OnFrame()
    {
        if (Blocked)
            return;

        if (Stage.Current.Input.Touches.Count > 0)
            UpdateTouchInput();
        else
            UpdateEditorInput();
        GlideHome();
        if (isStay)
            OnSStay?.Invoke(this);
    }

    protected override void OnDisabled() => curSelected = null;

    protected override void OnDestroyed() => _defPosition.Alive()?.Destroy();

    /// <summary>From now on its home is where it stands.</summary>
    public MouseDrag StoreAgainDefaultPosition()
    {
        SceneObject mark = HomeMark();
        mark.SetParent(Owner.Parent);
        mark.LocalPosition = Owner.LocalPosition;
        return this;
    }

    public MouseDrag SetForceDefaultPosition(Vector3 position)
    {
        HomeMark().Position = position;
        return this;
    }

    /// <summary>Switching it off also lets go of it, so it glides home unless it may stay.</summary>
    public MouseDrag SetEnableDisableDrag(bool enabled, bool isUseMouseUpEvents = true)
    {
        isDragEnabled = enabled;
        if (!enabled)
            Release(isUseMouseUpEvents);
        OnEnableDisableDrag?.Invoke(this, enabled);
        return this;
    }

    public MouseDrag SetStay(bool stay)
    {
        isStay = stay;
        if (stay)
            isBack = false;
        return this;
    }

    public MouseDrag SetBack(bool isBack)
    {
        // A way home that has begun isn't begun anew, however often somebody asks.
        if (isBack && !this.isBack)
            _backLerp = 0;
        this.isBack = isBack;
        return this;
    }

    public void SetPause(bool on) => _pause = on;

    public void SetDragDelta(Vector2 delta) => dragDelta = delta;

    private SceneObject HomeMark()
    {
        if (!_defPosition.IsAlive())
        {
            _defPosition = new SceneObject($"_DefPos_[{Owner.Name}]");
            Stage.Current.Scene.Children.Add(_defPosition);
        }

        return _defPosition;
    }

    private void GlideHome()
    {
        if (!isBack || !_defPosition.IsAlive())
            return;

        _backLerp += Clock.Delta / BackSeconds;
        Vector2 home = _defPosition.Place;
        Owner.Position = new Vector3(Vector2.Lerp(Owner.Place, home, Math.Clamp(_backLerp, 0, 1)), 0);
        if (Vector2.Distance(Owner.Place, home) >= HomeReach)
            return;

        isBack = false;
        OnSReturnedBack?.Invoke(this);
        OnReturnedBack?.Invoke(this);
    }
}
