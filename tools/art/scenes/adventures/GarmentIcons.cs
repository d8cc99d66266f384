/*
 * Makes a flat picture of every skin whose name begins with one of the garment prefixes. All picks
 * the skins; Draw dresses a rig in one of them, asks Lay which parts carry that kind of garment
 * and where they lie, measures them through Corners and joins them into one UiPiece. Places are
 * matrices in the units of the picture, with y pointing down. All is lazy, so the drawing happens
 * while the caller enumerates.
 */
using System.Numerics;
using Leaflock.Host;
using Leaflock.Host.Window;
using SkiaSharp;

namespace Art;

/// <summary>
/// Every garment that can be chosen in a dressing room, lying flat. They are put together from the parts that people wear,
/// so a new one needs no picture of its own.
/// </summary>
public static class GarmentIcons
{
    private const float Rim = 3, Sleeve = 21;

    /// <summary>Beginnings of the skins' names.</summary>
    private static readonly string[] Kinds = ["hat-", "body-", "boots-", "gloves-", "pack-", "tie-", "weapon-"];

    public static IEnumerable<UiPiece> All(PeopleParts parts) =>
        parts.People.SkinNames.Where(skin => Kinds.Any(skin.StartsWith)).Select(skin => Draw(parts, skin));

    private static UiPiece Draw(PeopleParts people, string skin)
    {
        Rig rig = new(people.People, "Tavi");
        rig.Dress([skin]);
        // Everything up to and including the first hyphen is the kind, so "boots-x" gives
        // "boots-". The parts go into an array because they are walked once for measuring and
        // twice for drawing.
        RigColours colours = new(people.People.Colours(skin).ToDictionary(colour => colour.Key, colour => colour.Value));
        (string Symbol, Matrix3x2 Place)[] parts = [.. Lay(rig, skin[..(skin.IndexOf('-') + 1)])];

        (float left, float top, float right, float bottom) = (float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);
        foreach ((string symbol, Matrix3x2 place) in parts)
            foreach (Vector2 corner in Corners(people.Sheet, symbol, colours))
            {
                Vector2 at = Vector2.Transform(corner, place);
                (left, top, right, bottom) = (Math.Min(left, at.X), Math.Min(top, at.Y), Math.Max(right, at.X), Math.Max(bottom, at.Y));
            }

        // The outline pass runs over all parts before the fill pass starts, so no outline lies on
        // top of a neighbouring part's fill.
        string body = string.Concat(new[] { true, false }.SelectMany(outline => parts.Select(part => people.Part(colours, part.Symbol, part.Place, outline, name => IsWearer(part.Symbol, name)))));
        // Flooring moves the left edge by less than 1, and the added 1 makes up for it. From -10.4
        // to 10.4, the picture starts at -14 and is 28 wide, which still covers 13.4.
        return UiPiece.Of("wear-" + skin, MathF.Floor(left - Rim), MathF.Floor(top - Rim), MathF.Ceiling(right - left + 2 * Rim + 1), MathF.Ceiling(bottom - top + 2 * Rim + 1), body);
    }

    /// <summary>Nobody is in them; and the trousers that show above a boot belong to their wearer.</summary>
    private static bool IsWearer(string symbol, string name) => name.StartsWith("skin") || symbol.StartsWith("shin") && name.StartsWith("cloth");

    /// <summary>
    /// Later parts cover earlier ones: the torso comes last to hide the tops of the sleeves.
    /// </summary>
    private static IEnumerable<(string, Matrix3x2)> Lay(Rig rig, string kind) => kind switch
    {
        "hat-" => [(rig.Part("hat")!, Matrix3x2.Identity)],
        "body-" =>
        [
            .. Maybe(rig, "skirt", Matrix3x2.CreateTranslation(0, -15)), .. Arm(rig, 1), .. Arm(rig, -1), (rig.Part("torso")!, Matrix3x2.Identity),
        ],
        "boots-" => [.. Leg(rig, -18), .. Leg(rig, 18)],
        "gloves-" => [(rig.Part("handB")!, Turned(12, -15, 0)), (rig.Part("handF")!, Turned(-12, 15, 0, mirrored: true))],
        "pack-" => [(rig.Part("pack")!, Matrix3x2.Identity)],
        "tie-" => [(rig.Part("tie")!, Matrix3x2.Identity)],

        // In a hand they lean away from the face.
        _ => [(rig.Part("propF")!, Turned(68, 0, 0))],
    };

    private static IEnumerable<(string, Matrix3x2)> Maybe(Rig rig, string slot, Matrix3x2 place) => rig.Part(slot) is { Length: > 0 } symbol ? [(symbol, place)] : [];

    private static IEnumerable<(string, Matrix3x2)> Arm(Rig rig, int side)
    {
        // At side 1 the turn of -32 degrees swings the hanging sleeve outwards. The forearm's 20
        // is applied before the shoulder, so it follows the slant of the arm.
        Matrix3x2 shoulder = Turned(-side * 32, side * Sleeve, -44);
        if (rig.Part("foreF") is "forearm-long")
            yield return ("forearm-long", Matrix3x2.CreateTranslation(0, 20) * shoulder);
        yield return (rig.Part("armF")!, shoulder);
    }

    private static IEnumerable<(string, Matrix3x2)> Leg(Rig rig, float x) => [(rig.Part("shinF")!, Turned(0, x, 0)), (rig.Part("footF")!, Turned(0, x, 22))];

    private static Matrix3x2 Turned(float degrees, float x, float y, bool mirrored = false) =>
        Matrix3x2.CreateScale(mirrored ? -1 : 1, 1) * Matrix3x2.CreateRotation(degrees * MathF.PI / 180) * Matrix3x2.CreateTranslation(x, y);

    /// <summary>
    /// Draws the part at 2 pixels per unit just to measure it. A pivot 30 pixels in puts the left
    /// edge at -15. All four corners are needed because a turned box can have any of them
    /// outermost.
    /// </summary>
    private static Vector2[] Corners(PartSheet sheet, string symbol, RigColours colours)
    {
        const float sharp = 2;
        using SKBitmap drawn = sheet.Draw(symbol, colours, sharp, outline: true, out SKPoint pivot) ?? throw new InvalidDataException($"The sheet lacks {symbol}.");
        float left = -pivot.X / sharp, top = -pivot.Y / sharp, right = left + drawn.Width / sharp, bottom = top + drawn.Height / sharp;
        return [new(left, top), new(right, top), new(right, bottom), new(left, bottom)];
    }
}
