/*
 * Keeps the worn items and held props of a person and turns them into a list of skin names for the
 * rig. A full rebuild drops replaced items, collects the skins of clothes that are ready, appends
 * the props and then dresses the rig, in this order. The first frame picks the starting clothes,
 * and each later change goes through the same steps. Without a rig the lists are still kept, but
 * nothing is drawn from them. Parts that differ between left and right are set in every frame.
 */
namespace Leaflock.Game;

/// <summary>What a person wears and holds. One item of each kind is worn; the look is put together anew with every change.</summary>
public partial class CharacterSkinController : Component
{
    internal static bool _DebugLogEnabled;

    internal CharacterType _characterType;
    internal string baseSkin = "default";
    internal List<PropsParams> _propsSource = [];
    internal PropsParams? _debugProp;
    internal SuitCathegory _suitCathegory;
    internal StartupEquipType _StartupEquipType;
    internal bool _autoSaveOnEquip;
    internal List<ClothesParams> _defaultClothesParams = [];
    private readonly List<ClothParamsHandler> _clothParamsHandlers = [];
    private readonly List<PropsParams> _currentProps = [];
    /// <summary>
    /// Names for the next Dress: base skin, clothes in the order they were put on, then props.
    /// UpdateCharacterSkin begins it anew.
    /// </summary>
    private List<string> characterSkin = [];
    private ICustomOverrideMaterial? _customOverride;
    private Figure? _figure;
    private FigureElement? _element;

    public event Action<ClothParams>? OnEquipSucess;

    public StartupEquipType StartEquipType => _StartupEquipType;

    /// <summary>The worn records, in the order in which they were put on.</summary>
    public List<ClothParams> ClothParams => [.. _clothParamsHandlers.Select(static handler => handler.ClothParams)];

    /// <summary>
    /// The live list, not a copy as in ClothParams: changing it changes what is worn, without a
    /// rebuild.
    /// </summary>
    public List<ClothParamsHandler> ClothParamsHandler => _clothParamsHandlers;

    /// <summary>
    /// The Figure wins if there are both; with neither this is null and the rig steps are skipped.
    /// </summary>
    public Rig? SkeletonComponent => _figure is not null ? _figure.Rig : _element?.Rig;

    /// <summary>All people share one rig; its items are kept under this name.</summary>
    internal string SkeletonDataName => "person";

    protected override void OnInitialized()
    {
        _figure = Owner.GetBelow<Figure>(alsoInactive: true);
        _element = Owner.GetBelow<FigureElement>(alsoInactive: true);
        _customOverride = Owner.Get<ICustomOverrideMaterial>();
    }

    protected override void OnFirstFrame()
    {
        switch (_StartupEquipType)
        {
            // The guarded case has to stand before the plain one. With a save, TryLoadOrDefault
            // loads it; without one, it goes on to the defaults below. Values not listed here put
            // nothing on.
            case StartupEquipType.TryLoadOrDefault when IsHasSavedClothes(_suitCathegory):
            case StartupEquipType.LoadSaved:
                Load(_suitCathegory);
                break;
            case StartupEquipType.TryLoadOrDefault:
            case StartupEquipType.ForceEquipFromDefaultArray:
                ResetAllClothes();
                ForceEquipDefault();
                break;
        }

        // Runs even if the switch put nothing on, so that the base skin is still applied.
        UpdateCharacterSkin();
        UpdateCombinedSkin();
    }

    protected override void OnFrame() => UpdateFlipAttachments();

    public virtual void UpdateCharacterSkin()
    {
        // Comes first, so that the skins of items taken off here are not collected below.
        RemoveReplaced();
        characterSkin = [];
        if (SkeletonComponent is not { } rig)
            return;

        // What a person is born with is always on; a base skin of its own is rare.
        if (rig.Data.SkinNames.Contains(baseSkin))
            characterSkin.Add(baseSkin);
        foreach (ClothParamsHandler handler in _clothParamsHandlers)
        {
            // An item that is still loading is left out, while the old one of its kind stays in
            // the list and is still collected. Legacy items don't wait.
            if (!handler.IsLoadingDone && !handler.ClothParams.legacy)
                continue;

            if (rig.Data.SkinNames.Contains(handler.ClothParams.itemSkin))
                characterSkin.Add(handler.ClothParams.itemSkin);
            else
                Log.Write($"Скин {handler.ClothParams.itemSkin} не найден!", this);
        }
    }

    /// <summary>
    /// Appends to the list that UpdateCharacterSkin has just begun; called again without it, the
    /// names would be in there twice. A prop whose skin the rig lacks is passed over silently.
    /// </summary>
    public virtual void UpdateCharacterProps()
    {
        foreach (PropsParams prop in _currentProps)
            if (SkeletonComponent?.Data.SkinNames.Contains(prop.ItemSkin) == true)
                characterSkin.Add(prop.ItemSkin);
    }

    public virtual void UpdateCombinedSkin()
    {
        // Default materials go first, so that the custom override handed to the ready items is
        // applied after them.
        TryReloadDefaultMaterials();
        for (int i = 0; i < _clothParamsHandlers.Count; i++)
            if (_clothParamsHandlers[i] is { } handler && (handler.IsLoadingDone || handler.ClothParams.legacy))
                handler.SetLoadedImmediate(_customOverride);

        // Parts chosen for the facing side need no care here, since OnFrame sets them again.
        SkeletonComponent?.ResetParts();
        SkeletonComponent?.Dress(characterSkin);
    }

    public void TryReloadDefaultMaterials()
    {
        if (SkeletonComponent is not { } rig)
            return;

        foreach (ClothParamsHandler handler in _clothParamsHandlers)
            handler.LoadDefaultMaterials(rig.Data);
    }

    /// <summary>How many items of that occasion are worn.</summary>
    public int GetClothesCountOnCharacter(SuitCathegory suitCathegory) =>
        _clothParamsHandlers.Count(handler => handler.ClothParams.suitCathegory == suitCathegory);

    /// <summary>Nothing is left to do: the pieces of all looks already share their pages.</summary>
    public void OptimizeSkin() { }

    public void SetAttachment() { }

    public void AddEquipmentSkinsTo(List<string> skin) { }

    private void RebuildAll()
    {
        // The order matters: this call starts a new list of names, the next one extends it, and
        // the last one dresses the rig with it.
        UpdateCharacterSkin();
        UpdateCharacterProps();
        UpdateCombinedSkin();
    }

    /// <summary>An old item stays on show until the one in its place can be shown.</summary>
    private void RemoveReplaced()
    {
        // Collected first and taken off afterwards, because removing during the loop would break
        // it. While a new item loads, nothing is collected; once it is done, the marked one goes.
        // Two loaded items of a kind, both unmarked, would take each other off, so the old one
        // must be marked beforehand.
        List<ClothParamsHandler> replaced = [];
        foreach (ClothParamsHandler handler in _clothParamsHandlers)
            if (handler is { IsLoadingDone: true, IsOldAndWaitForRemove: false })
                replaced.AddRange(_clothParamsHandlers.Where(other => other != handler && other.ClothParams.itemType == handler.ClothParams.itemType));
        replaced.ForEach(TakeOff);
    }

    private void TakeOff(ClothParamsHandler handler)
    {
        // A handler may be collected twice; Remove then fails the second time, and Destroy runs
        // just once.
        if (_clothParamsHandlers.Remove(handler))
            handler.Destroy();
    }

    private void UpdateFlipAttachments()
    {
        if (SkeletonComponent is not { } rig)
            return;

        // Any turn but a full one counts: 180 and -180 are mirrored, 0 and 360 are not. A turned
        // owner with a mirrored rig still counts as mirrored; the two don't cancel out.
        bool isMirrored = Owner.LocalTurn.Y % 360 != 0 || rig.Mirrored;
        foreach (ClothParamsHandler handler in _clothParamsHandlers)
            if (handler.ClothParams is { UseFlip: true } item)
                rig.SetPart(item.flipSlot, isMirrored ? item.rightFlipAttachment : item.leftFlipAttachment);
    }
}
