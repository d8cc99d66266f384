/*
 * Checks the drawings under content/art against pieces.json, which says how many cells each piece
 * covers, and against the plans that place pieces in scenes. One Faults overload reads an SVG
 * file, the other a placed piece. Both yield messages, which the first test gathers and prints
 * together, so a single run shows faults from many drawings. The second test compares two ground
 * pictures with HousePlan.LawnTile.
 */
using System.Globalization;
using System.Text.Json;
using System.Xml;
using System.Xml.Linq;
using Art;
using Leaflock.Content;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class ArtPiecesTests
{
    private static readonly string Drawings = Path.Combine(AppContext.BaseDirectory, "content", "art");

    [Fact]
    public void Every_drawing_is_sound_and_stands_on_its_cells()
    {
        using JsonDocument table = JsonDocument.Parse(File.ReadAllText(Path.Combine(Drawings, "pieces.json")));
        // Keyed by the piece's name, with "cells" read as wide, then deep. A name that occurs
        // twice makes ToDictionary throw.
        Dictionary<string, (double Wide, double Deep)> cells = table.RootElement.EnumerateObject().ToDictionary(
            piece => piece.Name, piece => (piece.Value.GetProperty("cells")[0].GetDouble(), piece.Value.GetProperty("cells")[1].GetDouble()));

        string[] files = Directory.GetFiles(Drawings, "*.svg", SearchOption.AllDirectories);
        List<string> faults = [.. files.SelectMany(file => Faults(file, cells).Select(fault => $"{Path.GetRelativePath(Drawings, file)}: {fault}"))];
        // Catalogue things are stood at 0, 0 because only art, mirroring and size are compared,
        // not the place. Distinct folds the same message from several plans into one.
        faults.AddRange(new[] { HousePlan.All, GardenPlan.All, ShopPlan.All, SquarePlan.All, FlatPlan.All, Catalogue.Rows.Select(static row => FurniturePlan.Stand(row.Thing, 0, 0)) }.SelectMany(plan => plan).SelectMany(piece => Faults(piece, cells)).Distinct());

        // An empty folder would yield no faults and pass without this.
        Assert.NotEmpty(files);
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Theory]
    [InlineData("lawn")]
    [InlineData("floor-plaza")]
    public void A_ground_repeats_where_its_pattern_does(string tile) => Assert.Equal(HousePlan.LawnTile, Pictures.Get(tile)!.Bounds.Size);

    private static IEnumerable<string> Faults(string file, Dictionary<string, (double Wide, double Deep)> cells)
    {
        XDocument drawing;
        // C# allows no yield in a try block that has a catch, so the message is carried out in
        // this variable and yielded below. The bare svg element only gives drawing a value.
        string? broken = null;
        try
        {
            drawing = XDocument.Load(file);
        }
        catch (XmlException error)
        {
            drawing = new XDocument(new XElement("svg"));
            broken = error.Message;
        }

        if (broken != null)
        {
            yield return broken;
            yield break;
        }

        foreach (IGrouping<string, XAttribute> twice in drawing.Descendants().Attributes("id").GroupBy(id => id.Value).Where(same => same.Count() > 1))
            yield return $"id {twice.Key} is used {twice.Count()} times";

        if (drawing.Descendants().Any(element => element.Name.LocalName == "text"))
            yield return "contains text";

        // The sheet of body parts is never drawn as a whole.
        bool isPicture = Path.GetFileName(file) != "person-parts.svg" && drawing.Root!.Attribute("data-seamless") == null;
        if (isPicture && Coverage.CutSides(File.ReadAllText(file)) is { Length: > 0 } sides)
            yield return $"is cut off: {sides}";

        // A floor's edge hangs down to the lawn on purpose.
        string name = Path.GetFileNameWithoutExtension(file);
        // The remaining check needs a size in cells, so drawings in subfolders and names that the
        // table doesn't know stop here too.
        if (Path.GetDirectoryName(file) != Drawings || name.StartsWith("floor-") || name == "lawn" || !cells.TryGetValue(name, out var size))
            yield break;

        // The viewBox holds left, top, width and height, so box[1] + box[3] is the lower edge.
        // Numbers must be parted by single spaces: a double one gives an empty string, which Parse
        // refuses.
        double[] box = [.. drawing.Root!.Attribute("viewBox")!.Value.Split(' ').Select(number => double.Parse(number, CultureInfo.InvariantCulture))];
        const double Margin = 4, QuarterCell = 12;
        // Counts from y = 0, with 12 pixels for each cell of width and depth. A piece of 2 x 1
        // cells reaches down to 36: a lower edge at 50 leaves 50 - 4 - 36 = 10 and passes, one at
        // 53 leaves 13 and is a fault.
        double below = box[1] + box[3] - Margin - (size.Wide + size.Deep) * 12;
        if (below > QuarterCell && !name.EndsWith("-open"))
            yield return $"hangs {below:0} pixels below its cells";
    }

    private static IEnumerable<string> Faults(PlanPiece piece, Dictionary<string, (double Wide, double Deep)> cells)
    {
        // Mirroring swaps the sides before they are compared: a drawing of 2 x 1 cells has to
        // stand mirrored on 1 x 2.
        if (!cells.TryGetValue(piece.Art, out var size))
            yield return $"{piece.Art} stands in a scene but isn't drawn";
        else if ((piece.Mirrored ? (size.Deep, size.Wide) : size) != (piece.Wide, piece.Deep))
            yield return $"{piece.Art} covers {size.Wide} x {size.Deep} cells, its scene gives it {piece.Wide} x {piece.Deep}: draw it anew with tools/art";
    }
}
