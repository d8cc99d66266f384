using System.Numerics;

namespace Leaflock.Game;

/// <summary>Waits in the corner as long as furniture is carried, and takes it back into the inventory.</summary>
public sealed partial class Trash : Component
{
    private const float Reach = 3;
    private const float Hurry = 3;
    private const float Rest = 0.9f;

    internal UIProductCollectionPanel? _uIProductCollectionPanel;

    /// <summary>From the lower left corner of the picture.</summary>
    internal Vector3 _shown;
    internal Vector3 _hidden;

    /// <summary>In a wide window it stays this far from the middle, or it would reach into a room.</summary>
    internal float _farthest = float.MaxValue;

    /// <summary>The height of half the picture for which all this is meant. Nearer or farther it looks the same.</summary>
    internal float _viewSize = 7;
    private Vector3 _targetPos;
    private Vector3 _curPos;
    private Camera? _cam;

    public static Trash? Instance { get; private set; }

    private float Scale => (_cam?.Size ?? _viewSize) / _viewSize;

    protected override void OnInitialized()
    {
        Instance = this;
        _targetPos = _curPos = _hidden;
    }

    protected override void OnEnabled()
    {
        MouseDrag.OnSTouchDown += HandleDown;
        MouseDrag.OnSTouchUp += HandleUp;
    }

    /// <summary>After the camera has moved.</summary>
    protected override void OnLateFrame()
    {
        _cam = _cam.Alive() ?? Camera.Main;
        if (_cam is not { } camera)
            return;

        _curPos = Vector3.Lerp(_curPos, _targetPos, Math.Clamp(Hurry * Clock.Delta, 0, 1));
        Rect view = camera.View;
        float aside = Math.Max(0, view.Width / 2 / Scale - _farthest - _shown.X);
        Owner.LocalScale = new Vector3(Scale);
        Owner.Place = view.Min + new Vector2(_curPos.X + aside, _curPos.Y) * Scale;
    }

    protected override void OnDisabled()
    {
        MouseDrag.OnSTouchDown -= HandleDown;
        MouseDrag.OnSTouchUp -= HandleUp;
    }

    /// <summary>What is carried now isn't for it.</summary>
    internal void GoAside() => _targetPos = _hidden;

    /// <summary>What has to stay in the house, or is being waited for, can't be put away.</summary>
    internal static bool Takes(ProductGO? product) => product is { MakeWay: null, ProductGridPlacerMouseDrag: not { IsAwaited: true } };

    /// <summary>Let go here it is put away.</summary>
    internal bool IsNear(MouseDrag drag) =>
        Takes(drag.Owner.Get<ProductGO>()) && Vector2.Distance(Owner.Place, drag.Owner.Place) < Reach * Scale;

    private void HandleDown(MouseDrag drag)
    {
        if (drag.Owner.Get<ProductGO>() is { MakeWay: null })
            _targetPos = _shown;
    }

    private void HandleUp(MouseDrag drag, Collider[] hits)
    {
        if (!drag.IsDraggingNow || !IsNear(drag))
        {
            _targetPos = _hidden;
            return;
        }

        Swallow(drag.Owner.Get<ProductGO>()!);

        // Not before it has shut its lid, unless the next piece is already on its way.
        Owner.After(Rest, () => _targetPos = MouseDrag.curSelected.IsAlive() ? _targetPos : _hidden);
    }
}
