/*
 * Changes the lists of worn and held things and has the look rebuilt after it. A new item usually
 * marks those of its kind as old, and RemoveReplaced takes them off once the new one has loaded;
 * some overloads take the old one off at once. PutOn is the common end of dressing: it creates the
 * handler, rebuilds, saves if asked and tells the listeners. Props go through Hold and are not
 * saved.
 */
namespace Leaflock.Game;

/// <summary>Putting on and taking off, and what is remembered of it.</summary>
public partial class CharacterSkinController
{
    public void Equip(RandomCharParam look)
    {
        if (_DebugLogEnabled)
            Log.Write($"<color=black>Equip=</color>{look.clothParams.Count}", this);
        foreach (ClothParams item in look.clothParams)
            Equip(item);
        // PutOn has rebuilt after each item already; this one also covers a look without items.
        RebuildAll();
    }

    public void Equip(ClothParams item)
    {
        // Must run before PutOn, or the new handler would be marked as old along with the others
        // of its kind.
        PrepareSameKind(item.itemType);
        PutOn(item, _autoSaveOnEquip);
    }

    public void Equip(ClothesParams item)
    {
        PrepareSameKind(item.ItemType);
        // Items of this load type don't wait for their successor: the old ones go now. FindAll
        // returns a list of its own, so TakeOff may change the worn one meanwhile.
        if (item.LoadType == LoadType.Resources)
            foreach (ClothParamsHandler old in _clothParamsHandlers.FindAll(handler => handler.ClothParams.itemType == item.ItemType))
                TakeOff(old);
        PutOn(item.GetParsedClothParams(), _autoSaveOnEquip);
    }

    /// <summary>An item that is nothing but its skin.</summary>
    public void Equip(string itemSkin, ItemType itemType, SuitCathegory suitCathegory)
    {
        if (_clothParamsHandlers.Find(handler => handler.ClothParams.itemType == itemType) is { } old)
            TakeOff(old);
        // A legacy item is shown without waiting for IsLoadingDone, which is why the old one was
        // taken off directly and not just marked.
        PutOn(new ClothParams(itemSkin, itemType, suitCathegory) { legacy = true }, _autoSaveOnEquip);
    }

    public void Equip(string itemSkin) => PutOn(new ClothParams(itemSkin, ItemType.NONE, SuitCathegory.Default), _autoSaveOnEquip);

    /// <summary>Puts on what was saved, as it was saved.</summary>
    public void Load(SuitCathegory suitCathegory)
    {
        // Not saved on the way: half a wardrobe would replace the whole one.
        foreach (ClothParams item in JsonData.Load<SavedClothesParams>(KeyOf(suitCathegory)).clothParams)
        {
            // Only kinds found in the save are replaced; whatever else is worn stays on.
            PrepareSameKind(item.itemType);
            PutOn(item, save: false);
        }
    }

    public bool IsHasSavedClothes(SuitCathegory suitCathegory) =>
        JsonData.Load<SavedClothesParams>(KeyOf(suitCathegory)).clothParams.Count > 0;

    /// <summary>Everything that is worn, whatever occasion it was made for.</summary>
    public void Save(SuitCathegory suitCathegory) =>
        JsonData.Save(KeyOf(suitCathegory), new SavedClothesParams { clothParams = ClothParams });

    public void ForceEquipDefault()
    {
        // An empty list is reported, and then the loop simply has nothing to put on.
        if (_defaultClothesParams.Count == 0)
            Log.Error("Сперва заполни массив _defaultClothesParams!", this);
        foreach (ClothesParams item in _defaultClothesParams)
            Equip(item);
    }

    /// <summary>Forgets what is worn; the look stays until the next change.</summary>
    public void ResetAllClothes() => _clothParamsHandlers.Clear();

    public void RemoveCloth(ClothParamsHandler handler)
    {
        TakeOff(handler);
        RebuildAll();
    }

    public CharacterSkinController RemoveAllClothes()
    {
        // Runs over a copy, since TakeOff removes from the list itself. Props are not added to the
        // look here; they stay in _currentProps until the next full rebuild.
        _clothParamsHandlers.ToList().ForEach(TakeOff);
        UpdateCharacterSkin();
        UpdateCombinedSkin();
        return this;
    }

    public void SetMeNaked()
    {
        _clothParamsHandlers.FindAll(static handler => handler.ClothParams.obligatoryType != ObligatoryType.Obligatory).ForEach(TakeOff);
        RebuildAll();
    }

    /// <summary>
    /// An entry of the same type in _propsSource takes precedence over the one passed in.
    /// </summary>
    public void EquipProps(PropsParams prop) => Hold(_propsSource.Find(own => own.PropsType == prop.PropsType) ?? prop);

    public void EquipProps(PropsType type)
    {
        PropsParams? prop = _propsSource.Find(own => own.PropsType == type);
        if (prop is null)
            Log.Error($"ПРОПС{type} не найден!", this);
        // An unknown type arrives here as null: nothing is added, but the look is still rebuilt.
        Hold(prop);
    }

    public void RemoveAllProps()
    {
        _currentProps.Clear();
        RebuildAll();
    }

    public void DebugForceEquipProps()
    {
        if (_debugProp is not null)
            EquipProps(_debugProp);
    }

    /// <summary>
    /// People of one character type share a save for each occasion. Both values enter as text, so a
    /// changed name no longer finds what was saved under the old one.
    /// </summary>
    private string KeyOf(SuitCathegory suitCathegory) => $"{_characterType}{suitCathegory}";

    private void Hold(PropsParams? prop)
    {
        // Holding the same prop twice adds it once; different props can be held together.
        if (prop is not null && !_currentProps.Contains(prop))
            _currentProps.Add(prop);
        RebuildAll();
    }

    private void PrepareSameKind(ItemType type)
    {
        foreach (ClothParamsHandler handler in _clothParamsHandlers)
            if (handler.ClothParams.itemType == type)
                handler.PrepareForRemove();
    }

    private void PutOn(ClothParams item, bool save)
    {
        ClothParamsHandler handler = Owner.Add(new ClothParamsHandler());
        handler.Init(item, this);
        _clothParamsHandlers.Add(handler);
        RebuildAll();
        // Comes after the handler is in the list, because Save writes the whole list. Listeners
        // are told last, when look and save are done.
        if (save)
            Save(item.suitCathegory);
        OnEquipSucess?.Invoke(item);
    }
}
