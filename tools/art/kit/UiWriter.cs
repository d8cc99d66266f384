using System.Text.Json;

namespace Art;

/// <summary>Writes all interface pictures and particles, and the list of borders that aren't stretched.</summary>
public static class UiWriter
{
    private static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    public static void Write(string artFolder)
    {
        UiPiece[] pieces =
        [
            .. LivingUi.All(), .. UiButtons.All(), .. UiPanels.All(), .. UiThings.All(), .. UiPointers.All(), .. UiTitle.All(),
            .. UiMenu.All(), .. UiPictures.All(), .. UiDoorstep.All(),
        ];
        Save(Path.Combine(artFolder, "ui"), pieces);
        Save(Path.Combine(artFolder, "fx"), UiEffects.All());
        Save(Path.Combine(artFolder, "water"), WaterToys.All());

        IOrderedEnumerable<UiPiece> sliced = pieces.Where(piece => piece.Slice is not null)
            .OrderBy(piece => piece.Name, StringComparer.Ordinal);
        Dictionary<string, int[]> borders = sliced.ToDictionary(piece => piece.Name, piece => piece.Slice!);
        File.WriteAllText(Path.Combine(artFolder, "ui", "slices.json"), JsonSerializer.Serialize(borders, Indented) + "\n");
    }

    private static void Save(string folder, IEnumerable<UiPiece> pieces)
    {
        Directory.CreateDirectory(folder);
        foreach (UiPiece piece in pieces)
        {
            File.WriteAllText(Path.Combine(folder, piece.Name + ".svg"), piece.Svg);
        }
    }
}
