namespace Leaflock.Game;

/// <summary>One item on a person, with the colours that it brings along.</summary>
public sealed class ClothParamsHandler : Component
{
    internal List<SkinMaterial?>? defaultMaterials;
    internal List<SkinMaterial?> newMaterials = [];
    private ClothParams _clothParams = new();
    private ClothesParams? _clothesParams;
    private string _skeletonDataAssetname = "";
    private CharacterSkinController _characterSkinController = null!;

    /// <summary>Once for each colour.</summary>
    public event Action? OnLoaded;

    public ClothParams ClothParams => _clothParams;
    public bool IsLoadingLauched { get; private set; }

    /// <summary>It may be shown.</summary>
    public bool IsLoadingDone { get; private set; }

    /// <summary>A newer item of its kind takes its place as soon as that one can be shown.</summary>
    public bool IsOldAndWaitForRemove { get; private set; }

    public bool HasDefMaterials => defaultMaterials is { Count: > 0 };

    public void Init(ClothParams clothParams, CharacterSkinController controller)
    {
        _characterSkinController = controller;
        _skeletonDataAssetname = controller.SkeletonDataName;
        _clothParams = clothParams;
        IsLoadingDone |= clothParams.legacy;
        TryLoadAsResources();
    }

    public void PrepareForRemove() => IsOldAndWaitForRemove = true;

    public string GetName() => newMaterials.Count == 0 ? "NoName!" : "";

    public void Unload() { }

    public void TryLoadAndSet() { }

    /// <summary>Finds the garment's own colours among those of the person.</summary>
    internal void LoadDefaultMaterials(RigData data)
    {
        if (HasDefMaterials)
            return;

        defaultMaterials = [.. _clothParams.defaultMaterialName.Select(name => SkinMaterial.Find(data, name))];
        if (defaultMaterials is [null, ..])
            Log.Error($"Внимание! По ходу в этого перса попала шмотка с другого персонажа! Нужно проверить. {_clothParams.defaultMaterialName[0]}", this);
    }

    internal void SetLoadedImmediate(ICustomOverrideMaterial? custom)
    {
        for (int i = 0; i < newMaterials.Count; i++)
        {
            if (newMaterials[i] is null)
                Repair();

            // What is left without a partner keeps its own colour.
            if (i < newMaterials.Count && newMaterials[i] is { } brought && defaultMaterials?.ElementAtOrDefault(i) is { } own)
                custom?.Override(own, brought, $"{own.Name} new: {brought.Name}");
        }
    }

    private void TryLoadAsResources()
    {
        if (IsLoadingLauched)
            return;

        IsLoadingLauched = true;
        Load(_clothParams.assetNewMaterialAdresses);
    }

    private void Load(List<string> addresses)
    {
        newMaterials = [.. new SkinMaterial?[addresses.Count]];
        for (int i = 0; i < addresses.Count; i++)
        {
            if (addresses[i].Length == 0)
                continue;

            IsLoadingDone = true;
            newMaterials[i] = Resources.Asset<SkinMaterial>(addresses[i]);
            OnLoaded?.Invoke();
        }
    }

    /// <summary>A saved item may name colours that the game no longer has: its own asset knows the present ones.</summary>
    private void Repair()
    {
        Log.Warn("<color=orange>Warning! Старый перс. Материал изменился, нужна догрузка из общей коллекции newMaterials[i]==null</color>", this);
        TryLoadFromGlobalCollection();
        defaultMaterials = null;
        _characterSkinController.TryReloadDefaultMaterials();
    }

    private void TryLoadFromGlobalCollection()
    {
        _clothesParams = Resources.Asset<ClothesSOValidator>("ClothesSOValidator_" + _skeletonDataAssetname)?.ClothesParams
            .FirstOrDefault(item => item.ItemSkin == _clothParams.itemSkin);
        if (_clothesParams is null)
            return;

        _clothParams = _clothesParams.GetParsedClothParams();
        Load(_clothesParams.AssetNewMaterialAdress);
    }
}
