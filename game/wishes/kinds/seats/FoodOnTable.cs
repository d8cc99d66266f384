using System.Numerics;

namespace Leaflock.Game;

public enum FoodOnTableType { none, fruict, drink, popCorn }

/// <summary>A table with food on it.</summary>
public interface IFoodOnTableHolder
{
    FoodOnTable[] GetFoods();
}

/// <summary>Something to eat that stands on a table until a hand takes it.</summary>
public sealed class FoodOnTable : Component, ITakeable
{
    internal SceneObject _saveParent = null!;
    internal SceneObject _foodTransform = null!;
    internal SceneObject _standEatPoint = null!;
    internal Sprite _foodSprite = null!;
    internal FoodOnTableType _foodType;
    internal TriangleZoneVisualiser _triangleZoneVisualiser = null!;
    private bool _isBusy;
    private Vector3 _savedPosition;
    private Vector3 _savedScale;
    private int _savedLayerID;
    private string _savedLayerName = "";

    public TriangleZoneVisualiser TriangleZone => _triangleZoneVisualiser;
    public ITakeable iTakeable => this;
    public bool IsBusy => _isBusy;
    public FoodOnTableType FoodType => _foodType;
    public Vector2 StandEatWayPoint => _standEatPoint.Place;

    protected override void OnInitialized()
    {
        (_savedPosition, _savedScale) = (_foodTransform.LocalPosition, _foodTransform.LocalScale);
        (_savedLayerID, _savedLayerName) = (_foodSprite.Order, _foodSprite.SortingLayer);
    }

    /// <summary>Without its table it doesn't stay in anybody's hand.</summary>
    protected override void OnLeaving(SceneObject leaving) => UnTake();

    public Vector2 GetPosition() => Owner.Place;

    /// <summary>Somebody is going to eat it.</summary>
    public void GetFood() => _isBusy = true;

    public void SetFoodFree() => _isBusy = false;

    /// <summary>Before the chest of whoever holds it.</summary>
    public void OnTake(SceneObject parent, int sortingOrder, string sortingLayerName) => Put(parent, default, sortingOrder + 1, sortingLayerName);

    public void UnTake()
    {
        Put(_saveParent, _savedPosition, _savedLayerID, _savedLayerName);

        // A thousand bites would else leave it a little larger.
        _foodTransform.LocalScale = _savedScale;
    }

    private void Put(SceneObject parent, Vector3 position, int order, string layer)
    {
        _foodTransform.SetParent(parent);
        _foodTransform.LocalPosition = position;
        _foodTransform.LocalTurn = default;
        (_foodSprite.Order, _foodSprite.SortingLayer) = (order, layer);
    }
}
