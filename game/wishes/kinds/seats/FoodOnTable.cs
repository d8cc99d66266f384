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
    private int _savedLayerID;
    private string _savedLayerName = "";

    public TriangleZoneVisualiser TriangleZone => _triangleZoneVisualiser;
    public ITakeable iTakeable => this;
    public bool IsBusy => _isBusy;
    public FoodOnTableType FoodType => _foodType;
    public Vector2 StandEatWayPoint => _standEatPoint.Place;

    protected override void OnInitialized() =>
        (_savedPosition, _savedLayerID, _savedLayerName) = (_foodTransform.LocalPosition, _foodSprite.Order, _foodSprite.SortingLayer);

    public Vector2 GetPosition() => Owner.Place;

    /// <summary>Somebody is going to eat it.</summary>
    public void GetFood() => _isBusy = true;

    public void SetFoodFree() => _isBusy = false;

    public void OnTake(SceneObject parent, int sortingOrder, string sortingLayerName) => Put(parent, default, sortingOrder, sortingLayerName);

    public void UnTake() => Put(_saveParent, _savedPosition, _savedLayerID, _savedLayerName);

    private void Put(SceneObject parent, Vector3 position, int order, string layer)
    {
        _foodTransform.SetParent(parent);
        _foodTransform.LocalPosition = position;
        _foodTransform.LocalTurn = default;
        (_foodSprite.Order, _foodSprite.SortingLayer) = (order, layer);
    }
}
