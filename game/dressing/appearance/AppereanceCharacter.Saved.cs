using Leaflock.Game.DressingUp;

namespace Leaflock.Game;

/// <summary>What is remembered of a figure's clothes: for each hero, theme and place a list of skins.</summary>
public sealed partial class AppereanceCharacter
{
    private const char End = '|';

    public string GeneratePrefsKey(ClothTypes type) => $"{characterKey}{tematic}{type}";

    public void SaveAppereance()
    {
        foreach (SetupSlot slot in curSetup)
        {
            string worn = string.Concat((slot.Saved ?? slot.ClothElement).GetSkins.Select(static skin => skin.skinName + End));
            if (worn != "")
                Prefs.SetString(GeneratePrefsKey(slot.ClothElement.GetClothType), worn);
        }
    }

    /// <summary>This is saved in its place, until he puts on something else there.</summary>
    public void Remember(ClothElement element)
    {
        if (TryGetSlot(element.GetClothType, out SetupSlot? slot))
            slot.Saved = element;
    }

    /// <summary>Only what was saved, or all as it is when that is nothing.</summary>
    public SetupSlot[] LoadSetupFromPrefs()
    {
        if (tematic == Tematics.empty)
            return curSetup;

        List<SetupSlot> kept = [];
        for (ClothTypes type = 0; type < ClothTypes.LENGTH; type++)
            if (IsLocked(type) && TryGetSlot(type, out SetupSlot? own))
                kept.Add(own);
            else if (LoadClothElementFromPrefs(type) is { skins.Length: > 0 } saved)
                kept.Add(new SetupSlot(saved, false));

        return kept.TrueForAll(static slot => slot.IsLocked) ? curSetup : [.. kept];
    }

    public ClothElement LoadClothElementFromPrefs(ClothTypes type) =>
        new([.. Prefs.GetString(GeneratePrefsKey(type)).Split(End, StringSplitOptions.RemoveEmptyEntries)
            .Select(skin => new ClothSkin(skin, characterSkeleton.Rig.Data))], type);

    public SetupSlot[] LoadBaseSetup() => [.. (baseSetup?.GetSetup ?? []).Select(static element => new SetupSlot(element, false))];
}
