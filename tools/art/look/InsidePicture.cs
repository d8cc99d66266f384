using SkiaSharp;

namespace Art;

/// <summary>People in and on furniture, between its back and its front part: shows whether both fit a body.</summary>
public static class InsidePicture
{
    private const int Tile = 330, Columns = 5, Margin = 95;

    // Piece, person, motion, and where the hips lie in cells from the middle of the footprint: along the wall, into the room, up.
    private static readonly (string Piece, string Who, string Motion, double X, double Y, double Z)[] _all =
    [
        ("sofa-lagoon", "Mama", "sit-sofa", .75, .7, 1.13),
        ("sofa-lagoon", "Tavi", "sit-sofa", -.75, .7, 1.13),
        ("armchair-coral", "Papa", "sit-armchair", 0, .7, 1.13),
        ("armchair-coral", "Welma", "sit-armchair", 0, .7, 1.13),
        ("chair-oak", "Tavi", "sit", 0, .1, 1.1),
        ("chair-oak", "Papa", "sit", 0, .1, 1.1),
        ("high-chair", "Brann", "sit-high", 0, .05, 1.5),
        ("high-chair", "Welma", "sit-high", 0, .05, 1.5),
        ("toilet", "Oskolan", "sit", 0, .15, 1.2),
        ("toilet", "Mama", "sit", 0, .15, 1.2),
        ("bath-white", "Oskolan", "bath", .2, 0, .75),
        ("bath-white", "Papa", "bath", .2, 0, .75),
        ("bed-moon", "Tavi", "lie", 0, 0, 1.25),
        ("big-bed-sky", "Mama", "lie", .95, .5, 1.25),
        ("big-bed-sky", "Papa", "lie", -.85, .5, 1.25),
        ("little-bed", "Welma", "lie", 0, .15, 1.1),
        ("cot-mint", "Brann", "lie", 0, .1, 1.05),
        ("sofa-bed", "Oskolan", "lie", .2, .25, 1.2),
        ("pedal-car", "Oskolan", "sit", 0, -.2, .75),
        ("swing-sofa", "Mama", "sit-sofa", 0, 0, 1.2),
        ("slide", "Tavi", "sit", .3, 0, 1.5),
        ("room-slide", "Welma", "sit", .2, 0, 1.15),
        ("swing", "Tavi", "sit", 0, 0, 1.15),
        ("room-swing", "Welma", "sit", 0, 0, 1.15),
        ("trampoline", "Oskolan", "idle", 0, 0, 1.9),
        ("shower-cabin", "Mama", "shower", 0, 0, 1.4),
        ("shower-cabin", "Welma", "shower", 0, 0, 1.1),
        ("paddling-pool", "Welma", "pool", 0, 0, .6),
        ("big-pool", "Papa", "swim", 0, 0, -.1),
        ("big-bear", "Welma", "sit", .1, .1, .9),
        ("toy-box", "Oskolan", "sit", 0, 0, .6),
        ("pouf-berry", "Mama", "sit-high", 0, 0, 1.05),
        ("sunbed", "Mama", "sunbathe", 0, -.2, .95),
        ("garden-bench", "Papa", "sit", 0, .1, 1.1),
        ("spring-plane", "Tavi", "sit", 0, 0, 1.3),
        ("cot-lilac", "Brann", "sit", 0, .1, 1.2),
        ("shoe-bench", "Mama", "sit", 0, .1, 1.2),
        ("tube-slide", "Tavi", "sit", 1.2, 0, .6),
        ("cocktail-bed", "Papa", "sunbathe", 0, -.2, .95),
        ("desk-chair", "Tavi", "sit", 0, .1, 1.1),
    ];

    public static void Save(IEnumerable<Piece> pieces, PeopleStrip people, string path)
    {
        Dictionary<string, Piece> byName = pieces.ToDictionary(piece => piece.Name);
        int rows = (_all.Length + Columns - 1) / Columns;
        Draw.Save(path, Tile * Columns, Tile * rows, SKColor.Parse("#f3dfc0"), canvas =>
        {
            for (int i = 0; i < _all.Length; i++)
            {
                var (name, who, motion, x, y, z) = _all[i];
                double left = (i % Columns + .5) * Tile, floor = (i / Columns + 1) * Tile - Margin;
                void Part(string end)
                {
                    if (byName.TryGetValue(name + end, out Piece? part))
                        Draw.Put(canvas, part, left, floor);
                }

                Part("");
                Part("-open");
                canvas.SaveLayer();
                float hipsX = (float)(left + (x - y) * Piece.HX), hipsY = (float)(floor + (x + y) * Piece.HY - z * Piece.HZ);
                people.Put(canvas, who, motion, hipsX, hipsY, facesRight: name == "sofa-bed");
                Hide(canvas, () => Part("-mask"));
                canvas.Restore();
                Part("-front");
            }
        });
    }

    /// <summary>What lies under water is cut out of the person.</summary>
    private static void Hide(SKCanvas canvas, Action draw)
    {
        using SKPaint hidden = new() { BlendMode = SKBlendMode.DstOut };
        canvas.SaveLayer(hidden);
        draw();
        canvas.Restore();
    }
}
