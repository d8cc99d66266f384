/*
 * Makes the wished-for pieces on the shop's shelves pulse after a pause. TryStartABTest clears the
 * earlier effect, loads the wish that the house stored and runs IEPlayHintEffect, which takes the
 * shelves from FindWanted, starts a pulse on each and listens for its product being selected. That
 * selection, or a cart icon of the same type raising OnSRemoveProductUI, leads to
 * RestartHintEffect, so that pause and choice begin anew. The running pulses are kept in
 * animSequences until StopHintEffect kills them.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>In the shop, those things beat that fulfil the player's last wish.</summary>
public sealed class HintEffectControllerABTest : Component
{
    public const string RoomType_KEY = WantedFurniture.RoomKey, FurnitureType_KEY = WantedFurniture.FurnitureKey;

    internal SupermarketLevel supermarketLevel = null!;
    internal RoomType roomType;
    internal FurnitureType furnitureType;
    internal float delayStartPlay = 2;
    internal float scaleSize = 1.1f;
    internal float durationPulsation = 0.2f;
    internal float durationDelay = 2;
    internal Sequence? animSequence;
    internal List<Sequence> animSequences = [];
    internal Routine? hintEffectRoutine;

    protected override void OnConfigure() => supermarketLevel ??= Owner.Get<SupermarketLevel>()!;

    protected override void OnEnabled() => GameRemoteConfig.OnChangeConfig += TryStartABTest;

    protected override void OnFirstFrame() => TryStartABTest();

    protected override void OnDisabled()
    {
        GameRemoteConfig.OnChangeConfig -= TryStartABTest;
        UIProductCartShelfHolder.OnSRemoveProductUI -= ProductUI_OnClick;
    }

    public void TryStartABTest()
    {
        UIProductCartShelfHolder.OnSRemoveProductUI -= ProductUI_OnClick;
        Stop(hintEffectRoutine);
        // Has to come before LoadTypes: it finds the shelves to release by the current
        // furnitureType. With a new type loaded first, the old shelves would keep their handlers
        // and their size.
        StopHintEffect();
        if (!FurnitureVariant.LeadsToFurniture)
            return;

        LoadTypes();
        hintEffectRoutine = Run(IEPlayHintEffect());
        UIProductCartShelfHolder.OnSRemoveProductUI += ProductUI_OnClick;
    }

    public void LoadTypes() => WantedFurniture.Load(ref roomType, ref furnitureType);

    public IEnumerator IEPlayHintEffect()
    {
        yield return Wait.Seconds(delayStartPlay);
        foreach (Shelf shelf in FindWanted())
        {
            PlayEffect(shelf.ProductGO!.Owner);
            shelf.ProductGOShop!.OnProductSelected += ProductGO_OnSelected;
        }
    }

    public void PlayEffect(SceneObject thing)
    {
        animSequence = WantedFurniture.Pulse(thing, scaleSize, durationPulsation, durationDelay);
        animSequences.Add(animSequence);
    }

    public void StopHintEffect()
    {
        // Goes through all shelves and not through FindWanted, which leaves out what has been
        // purchased since the pulses began; such a shelf still has the handler. Where none was
        // added, removing it does nothing.
        foreach (Shelf shelf in supermarketLevel.AllShelves)
        {
            if (!IsWanted(shelf))
                continue;

            shelf.ProductGOShop!.OnProductSelected -= ProductGO_OnSelected;

            // Stopped in the middle of a beat. What flies into the cart has a size of its own.
            if (animSequences.Count > 0 && !shelf.Purchased)
                shelf.ProductGO!.Owner.LocalScale = Vector3.One;
        }

        animSequences.ForEach(static pulse => pulse.Kill());
        animSequences.Clear();
    }

    /// <summary>
    /// Shelves are chosen again only after delayStartPlay, so what was purchased in the meantime no
    /// longer pulses.
    /// </summary>
    public void RestartHintEffect()
    {
        Stop(hintEffectRoutine);
        StopHintEffect();
        hintEffectRoutine = Run(IEPlayHintEffect());
    }

    public void ProductGO_OnSelected(ProductGOShop product, Shelf shelf)
    {
        if (IsWanted(shelf))
            RestartHintEffect();
    }

    public void ProductUI_OnClick(ProductUIGO icon)
    {
        // An icon without a ProductSO compares as null, which equals no type, and is passed over.
        if (icon.ProductSO?.FurnitureType == furnitureType)
            RestartHintEffect();
    }

    /// <summary>Best those for the very room.</summary>
    internal List<Shelf> FindWanted()
    {
        // With three unpurchased pieces of the type, one of them for the room, only that one is
        // returned; with none for the room, all three. A mirror is the exception: with none for
        // the room the list stays empty and nothing pulses.
        List<Shelf> wanted = supermarketLevel.AllShelves.FindAll(shelf => IsWanted(shelf) && !shelf.Purchased), own = wanted.FindAll(IsForRoom);
        return own.Count > 0 || furnitureType == FurnitureType.Mirror ? own : wanted;
    }

    private bool IsWanted(Shelf shelf) => shelf.ProductSO?.FurnitureType == furnitureType;

    /// <summary>
    /// Only the first entry of RoomTypes counts. Call it for shelves that have passed IsWanted,
    /// which rules out a missing ProductSO.
    /// </summary>
    internal bool IsForRoom(Shelf shelf) => shelf.ProductSO!.RoomTypes.FirstOrDefault() == roomType;
}
