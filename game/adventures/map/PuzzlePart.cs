using System.Numerics;
using Leaflock.Game.ToolIC;

namespace Leaflock.Game.MapPuzzle;

/// <summary>A torn piece of the map. It flies in beside the map and waits there to be carried to its slot.</summary>
public sealed class PuzzlePart : Component
{
    private const float Beside = 5, UpsideDown = 180;

    internal int index;
    internal DragNDrop2D dragAndDrop = null!;
    private SceneObject _startPoint = null!;

    public event Action<PuzzlePart>? OnDragStart;

    /// <summary>The finger has let go, and the piece still lies where it did so.</summary>
    public event Action<PuzzlePart>? OnDragEnd;

    public SceneObject GetStartPoint => _startPoint;

    public int GetIndex => index;

    protected override void OnConfigure() => dragAndDrop ??= Owner.Get<DragNDrop2D>()!;

    protected override void OnInitialized() => dragAndDrop.Interactable = false;

    public void Show(SceneObject startPoint, float showTime)
    {
        _startPoint = dragAndDrop.DefaultPosition = startPoint;
        Vector2 at = startPoint.Place;
        Owner.Position = new Vector3(at.X + (at.X > 0 ? Beside : -Beside), at.Y, 0);
        Owner.Angle = UpsideDown;
        Owner.TurnTo(0, showTime);
        Owner.MoveTo(at, showTime).Eased(Ease.BounceOut).OnComplete(() => dragAndDrop.Interactable = true);
    }

    public void Initialize(SceneObject startPoint, float showTime) => Show(startPoint, showTime);

    public void ReturnToStartPoint() => Owner.Position = _startPoint.Position;

    public void CallDragStart() => OnDragStart?.Invoke(this);

    public void CallDragEnd() => OnDragEnd?.Invoke(this);
}
