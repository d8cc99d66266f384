/*
 * Keeps a figure's clothes as slots in curSetup, looked up by cloth type, and hands their skin
 * names to the puppet. In the first frame Init fills the gaps from baseSetup, saved clothes may
 * then replace the array, and Dress puts it on. Later changes go through SetClothElement, which
 * refills a slot or adds one. Adding makes a new array, so a reference to curSetup kept from
 * before misses the new slot.
 */
using Leaflock.Game.DressingUp;

namespace Leaflock.Game;

/// <summary>What a figure of the adventures wears, place by place.</summary>
public sealed partial class AppereanceCharacter : Component
{
    internal FigurePuppet characterSkeleton = null!;
    internal DressingUp.Character characterKey;
    internal Tematics tematic;
    internal BaseSetupData? baseSetup;
    internal SetupSlot[] curSetup = [];

    /// <summary>Begins in what it wore the last time.</summary>
    internal bool loadOnStart;

    /// <summary>After each change of the whole look.</summary>
    public event Action? OnDress;

    /// <summary>
    /// Comes once, after the first Dress and so after the first OnDress.
    /// </summary>
    public event Action? OnInitComplete;

    public FigurePuppet GetCharacterSkeleton => characterSkeleton;

    public DressingUp.Character GetCharacterKey
    {
        get => characterKey;
        set => characterKey = value;
    }

    public BaseSetupData? BaseSetup
    {
        get => baseSetup;
        set => baseSetup = value;
    }

    protected override void OnConfigure() => characterSkeleton ??= Owner.GetBelow<FigurePuppet>(alsoInactive: true)!;

    protected override void OnFirstFrame()
    {
        Init();
        // Only after Init: loading takes locked slots from curSetup, and falls back to the whole
        // of it when no unlocked place has saved skins.
        if (loadOnStart)
            curSetup = LoadSetupFromPrefs();
        Dress();
        OnInitComplete?.Invoke();
    }

    /// <summary>Adds what is still missing of the usual clothes, and ties all to the figure's own rig.</summary>
    public void Init()
    {
        foreach (ClothElement element in baseSetup?.GetSetup ?? [])
            if (!IsGotClothType(element.GetClothType))
                AddToCurSetup(element);
        // Writes into the element instead of assigning the slot's ClothElement, which would empty
        // Saved.
        foreach (SetupSlot slot in curSetup)
            slot.ClothElement.GetSkins = [.. slot.ClothElement.GetSkins.Select(skin => new ClothSkin(skin.skinName, characterSkeleton.Rig.Data))];
    }

    public void Dress()
    {
        Dress(curSetup);
        OnDress?.Invoke();
    }

    /// <summary>
    /// Puts on the given slots without touching curSetup or raising OnDress. A skin name that
    /// occurs in two slots is passed once.
    /// </summary>
    public void Dress(SetupSlot[] slots) =>
        characterSkeleton.SetSkin(slots.SelectMany(static slot => slot.ClothElement.GetSkins).Select(static skin => skin.skinName).Distinct());

    /// <summary>In place of what is worn there.</summary>
    public void SetClothElement(ClothElement element, bool dress)
    {
        if (TryGetSlot(element.GetClothType, out SetupSlot? slot))
        {
            // A new element, so that Init, which replaces the skins of a slot's element, doesn't
            // reach the caller's. The assignment also empties Saved, so Remember has to come after
            // it.
            slot.ClothElement = new ClothElement(element.GetSkins, element.GetClothType);
            ScoutDressing.TellEquip(characterKey, element.GetClothType);
        }
        else
        {
            AddToCurSetup(element);
        }

        if (dress)
            Dress();
    }

    public void SetSetup(ClothElement[] elements, bool dress)
    {
        // With dress set, each element redraws the figure and raises OnDress: three elements,
        // three times.
        foreach (ClothElement element in elements)
            SetClothElement(element, dress);
    }

    public void AddToCurSetup(ClothElement element) => curSetup = [.. curSetup, new SetupSlot(element, false)];

    public ClothElement? GetClothElement(ClothTypes type) => TryGetSlot(type, out SetupSlot? slot) ? slot.ClothElement : null;

    /// <summary>
    /// Null when the place has no slot, and also when its element has no skins.
    /// </summary>
    public string? GetSkinName(ClothTypes type) => GetClothElement(type)?.GetSkins.FirstOrDefault()?.skinName;

    public bool IsGotClothType(ClothTypes type) => TryGetSlot(type, out _);

    public bool IsLocked(ClothTypes type) => TryGetSlot(type, out SetupSlot? slot) && slot.IsLocked;

    public bool TryGetSlot(ClothTypes type, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out SetupSlot? slot)
    {
        slot = Array.Find(curSetup, slot => slot.ClothElement?.GetClothType == type);
        return slot is not null;
    }

    /// <summary>One worn place. What is locked there stays whatever was saved.</summary>
    public sealed class SetupSlot(ClothElement element, bool isLocked)
    {
        private ClothElement _worn = element;

        public ClothElement ClothElement
        {
            get => _worn;
            // New clothes end what was remembered for this place; SaveAppereance then writes what
            // is worn, as Saved no longer takes precedence.
            set => (_worn, Saved) = (value, null);
        }

        /// <summary>Saved in place of what is worn only for a moment.</summary>
        public ClothElement? Saved { get; set; }

        public bool IsLocked { get; } = isLocked;
    }
}
