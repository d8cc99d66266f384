using System.Numerics;

namespace Leaflock.Game;

/// <summary>Not yet put up, standing in a room, or taken away again.</summary>
public enum ProductParamState { NotCreated, Placed, NotPlaced }

/// <summary>One piece of furniture that the player owns. Its fields are saved in this order.</summary>
public class ProductParamSE
{
    public int index = -1;
    public int indexIdSO;
    public List<RoomGridType> roomGridTypes = [];
    public string pathSO = "";
    public string pathGO = "";
    public string pathGOShop = "";
    public string pathUIGO = "";
    public string pathUIGODecor = "";
    public string nameSO = "";

    /// <summary>Of the object that it last stood for.</summary>
    public string nameGO = "";

    /// <summary>It has stood in the scene from the start.</summary>
    public bool isStatic;

    /// <summary>Finds the record of what stood there from the start.</summary>
    public string staticNameGo = "";
    public ProductParamState productState;
    public Scenes sceneUsedIn;
    public List<Scenes> scenesUsedIn = [];
    public Vector2 position;

    /// <summary>The piece in which it was when it came.</summary>
    public int defParentIndex = -1;

    /// <summary>The piece that holds it now.</summary>
    public int currentParentIndex = -1;
    public string parentNameGO = "";
    public Vector2 localPosition;
    public RoomGridType roomGridType;
    public RoomType roomType;

    /// <summary>The surface whose cells it takes when the room opens.</summary>
    public string gridAreaName = "";
    public int placedCount;
    public int mouseDragStartedCount;
    public List<string> customParams = [];
    private const string Carried = "(carried)";
    private ProductSO? _productSO;

    /// <summary>It has been pulled out of the inventory and isn't put down yet.</summary>
    internal bool IsCarried => productState == ProductParamState.Placed && gridAreaName == Carried;

    public ProductSO? GetLoadProductSO() => _productSO ??= Resources.Asset<ProductSO>(pathSO);

    public void AddToCollection()
    {
        index = ProductCollection.GetLastIncrementedIndex();
        ProductCollection.AddNoIncrementIndex(this);
    }

    /// <summary>In a finger: until it is put down it belongs to no surface.</summary>
    internal void TakeOffSurface() => (roomGridType, roomType, gridAreaName) = (RoomGridType.None, RoomType.None, Carried);

    public void AddOrUpdateCustomParam<T>(T param) where T : class
    {
        customParams = JsonData.AddOrUpdateCustomParam(customParams, param);
        ProductCollection.SaveSoon();
    }

    public T TryGetCustomParam<T>() where T : class => JsonData.TryGetCustomParam<T>(customParams);
}
