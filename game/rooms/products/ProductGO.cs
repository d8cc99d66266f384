/*
 * Joins an object in the room with its saved record and its kind, and gathers the components that
 * place, drag and shade it. OnConfigure looks for parts that aren't assigned yet, and OnFirstFrame
 * passes the piece and its drag on to inner pieces and wish zones. Between OnEnabled and
 * OnDisabled it counts placings and drags into the record. Its kind comes through SetSO and its
 * record through Init or SetSE.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A piece of furniture that stands in a room.</summary>
public partial class ProductGO : BlockerMonoBase, IHoldSelectable
{
    internal SortingGroup? _sortingGroup;
    internal MouseDrag? _mouseDrag;
    /// <summary>
    /// A blank record with index -1 until SetSE puts another in, so it can be read without a null
    /// check. What is counted before then stays in the blank one and doesn't move over.
    /// </summary>
    internal ProductParamSE _productParamSE = new();
    internal ProductSO? _productSO;
    internal ProductGridPlacer? _productGridPlacer;
    internal ProductGridPlacerMouseDrag? _productGridPlacerMouseDrag;
    internal Sprite? _mainSprite;
    internal List<Sprite> _mainSprites = [];
    internal SceneObject? _skeletonPart;
    internal CharacterPointer? _characterPointer;
    internal ProductEditor? _productEditor;
    internal List<ProductHolder> _productHolders = [];
    internal List<ProductGOInner> _innerGOs = [];
    internal ProductGOInnerPlaceParentHolder? _productGOInnerPlaceParentHolder;
    internal List<WishDragZone> _wishDragZones = [];
    internal ProductShadowsHolder? _productShadowsHolder;
    internal ProductMissionsHolder? _productMissionsHolder;

    public ProductParamSE ProductParamSE => _productParamSE;
    public ProductSO? ProductSO => _productSO;
    public MouseDrag? MouseDrag => _mouseDrag;
    public ProductGridPlacer? ProductGridPlacer => _productGridPlacer;
    public ProductGridPlacerMouseDrag? ProductGridPlacerMouseDrag => _productGridPlacerMouseDrag;
    public Sprite? MainSprite => _mainSprite;
    public IReadOnlyList<Sprite> MainSprites => _mainSprites;
    public SceneObject? SkeletonPart => _skeletonPart;
    public CharacterPointer? CharacterPointer => _characterPointer;
    public ProductEditor? ProductEditor => _productEditor;
    public SortingGroup? SortingGroup => _sortingGroup;
    public ProductShadowsHolder? ShadowsHolder => _productShadowsHolder;
    public IReadOnlyList<ProductGOInner> InnerGOs => _innerGOs;
    public ProductGOInnerPlaceParentHolder? InnerHolder => _productGOInnerPlaceParentHolder;
    public IReadOnlyList<WishDragZone> WishDragZones => _wishDragZones;
    public ProductMissionsHolder? ProductMissionsHolder => _productMissionsHolder;
    public SceneObject transform => Owner;

    /// <summary>On its way back into the inventory: nobody else takes care of it any more.</summary>
    public bool IsBeingDeleted { get; internal set; }

    /// <summary>Of a piece that is never put away: it goes to another place instead.</summary>
    internal Action? MakeWay { get; set; }

    /// <summary>
    /// Each search runs only for a field that is still empty, so parts assigned beforehand win.
    /// Inactive objects are searched too, or a part that is hidden at this moment would be missed.
    /// </summary>
    protected override void OnConfigure()
    {
        _sortingGroup ??= Owner.Get<SortingGroup>();
        _mouseDrag ??= Owner.Get<MouseDrag>();
        _productEditor ??= Owner.Get<ProductEditor>();
        _characterPointer ??= Owner.GetBelow<CharacterPointer>(alsoInactive: true);
        _productGridPlacer ??= Owner.GetBelow<ProductGridPlacer>(alsoInactive: true);
        _productGridPlacerMouseDrag ??= Owner.GetBelow<ProductGridPlacerMouseDrag>(alsoInactive: true);
        _productShadowsHolder ??= Owner.GetBelow<ProductShadowsHolder>(alsoInactive: true);
        _productGOInnerPlaceParentHolder ??= Owner.Get<ProductGOInnerPlaceParentHolder>();
        CollectParts();
    }

    protected override void OnInitialized()
    {
        _productMissionsHolder = Owner.Add(new ProductMissionsHolder());
        // Sets all collected holders to this piece, even those that CollectParts left alone
        // because they already named a product.
        foreach (ProductHolder holder in _productHolders)
            holder.EditorValidateSetProduct(this);
    }

    /// <summary>
    /// Both parts are optional. OnDisabled undoes exactly this on the same two fields, so they
    /// mustn't be exchanged while the piece is enabled: the handler would stay on the old part.
    /// </summary>
    protected override void OnEnabled()
    {
        if (_productGridPlacer is not null)
            _productGridPlacer.OnFullyPlaced += CountPlaced;
        if (_mouseDrag is not null)
            _mouseDrag.OnDragStart += CountDrag;
    }

    protected override void OnFirstFrame()
    {
        // Uses the lists that CollectParts filled; a part added to the object later isn't reached
        // from here.
        foreach (ProductGOInner inner in _innerGOs)
            inner.TryInit(this);
        foreach (WishDragZone zone in _wishDragZones)
            zone.ProductMouseDrag = _mouseDrag;
    }

    protected override void OnDisabled()
    {
        if (_productGridPlacer is not null)
            _productGridPlacer.OnFullyPlaced -= CountPlaced;
        if (_mouseDrag is not null)
            _mouseDrag.OnDragStart -= CountDrag;
    }

    /// <summary>Stands where and as the record says.</summary>
    public ProductGO Init(ProductParamSE record)
    {
        // Records keep only two coordinates; depth starts at 0.
        Owner.Position = new Vector3(record.position, 0);
        // A half turn is added to the turn the object has, not set, so this expects a piece that
        // stands as its kind does. A second Init with a turned record would go from 180 to (180 +
        // 180) % 360 = 0 and turn it back.
        if (record.TryGetCustomParam<ProductTurnCustomParamSE>().isTurnedRound)
            TurnRound();
        return SetSE(record);
    }

    /// <summary>
    /// Keeps the record itself, not a copy: counts and turns noted on this piece reach the saved
    /// collection if the record belongs to it. The object's name is written into the record, so
    /// name the object first.
    /// </summary>
    public ProductGO SetSE(ProductParamSE record)
    {
        _productParamSE = record;
        record.nameGO = Owner.Name;
        return this;
    }

    public ProductGO SetSO(ProductSO? productSO)
    {
        _productSO = productSO;
        return this;
    }

    /// <summary>First of all, whenever it is taken out of the room or covered.</summary>
    public void LetPeopleGo() => Owner.LetPeopleGo();

    /// <summary>
    /// Adds only what the lists lack, so parts assigned beforehand keep their place at the front
    /// and running it again makes no duplicates.
    /// </summary>
    private void CollectParts()
    {
        // Only direct children with exactly this name are looked at, but all sprites below them
        // are taken.
        foreach (SceneObject picture in Owner.Children)
            if (picture.Name == "MainImg")
                AddMissing(_mainSprites, picture);
        // A sprite on the piece's own object goes before the pictures. The turning animation
        // depends on this choice: it leaves a piece alone whose main sprite sits on its own
        // object.
        _mainSprite ??= Owner.Get<Sprite>() ?? _mainSprites.FirstOrDefault();
        AddMissing(_productHolders, Owner);
        AddMissing(_wishDragZones, Owner);
        AddMissing(_innerGOs, Owner);
        // An inner part on this very object isn't something inside it, so only those on other
        // objects stay.
        _innerGOs.RemoveAll(inner => inner.Owner == Owner);
        // Fills in only holders that don't know their product yet.
        foreach (ProductHolder holder in _productHolders)
            if (holder.ProductGO is null)
                holder.EditorValidateSetProduct(this);
    }

    private static void AddMissing<T>(List<T> parts, SceneObject below) where T : Component
    {
        foreach (T part in below.GetAllBelow<T>(alsoInactive: true))
            if (!parts.Contains(part))
                parts.Add(part);
    }

    /// <summary>
    /// The record is changed in place, which the collection can't notice, so the save has to be
    /// asked for here.
    /// </summary>
    private void CountPlaced(ProductGridPlacer placer)
    {
        _productParamSE.placedCount++;
        ProductCollection.SaveSoon();
    }

    /// <summary>
    /// Asks for no save of its own; the count is written whenever the collection is saved next.
    /// </summary>
    private void CountDrag(MouseDrag drag) => _productParamSE.mouseDragStartedCount++;
}
