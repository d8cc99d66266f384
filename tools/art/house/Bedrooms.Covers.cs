using static Art.Pal;

namespace Art;

/// <summary>Dust sheets over furniture that nobody has used yet.</summary>
public static partial class Bedrooms
{
    /// <summary>How high the sheet ends, so that the feet of the furniture show.</summary>
    private const double Hem = .3;

    /// <summary>One sees the pillows under it.</summary>
    private static Piece Cover(string name, double w, double d, double h)
    {
        Col cloth = Cream.Mix(Stone, .22);
        var p = new Piece(name, w, d)
            .Shadow(0, 0, w, d)
            .Legs(Hem + .1, Bark, .2, .1)
            .Box(0, 0, Hem, w, d, h, cloth, .3, .24, 4);
        p.OnLeft(d, f => FallingSheet(f, w, h, 1, cloth));
        p.OnRight(w, f => FallingSheet(f, d, h, -1, cloth));
        int pillows = w > 3 ? 2 : 1;
        for (int i = 0; i < pillows; i++)
            p.Box(w * (i + .14) / pillows, d * .1, h - .12, w * (i + .86) / pillows, d * .34, h + .24, cloth, .3, .28, 4);
        return p.OnTop(h, f =>
        {
            f.Shape(w * .68, d * .72, Forms.Heart, Coral.Mix(Cream, .35), 1.5);
            f.Line(Forms.Cells($"M{w * .18} {d * .55}q24 16 60 6M{w * .26} {d * .82}q30-12 52 4"), Stone.Mix(Plum, .1), .035);
        });
    }

    /// <param name="side">-1 on the right face, whose lengths run to the left.</param>
    private static void FallingSheet(Face f, double length, double h, int side, Col cloth)
    {
        const double Corner = .25;
        int folds = (int)Math.Round((length - 2 * Corner) / .55);
        double wide = (length - 2 * Corner) / folds;
        string hem = Forms.Cells($"M{Corner * side} {Hem + .08}");
        for (int i = 0; i < folds; i++)
        {
            double middle = (Corner + (i + .5) * wide) * side, end = (Corner + (i + 1) * wide) * side;
            hem += Forms.Cells($"Q{middle} {Hem - .3} {end} {Hem + .02}");
        }

        f.Path(hem + Forms.Cells($"V{Hem + .08}Z"), cloth);
        for (int i = 0; i <= folds; i++)
            Fold(f, Corner + i * wide, h * (.62 + i * 3 % 4 * .07), side);
    }

    /// <summary>A narrow shade with a gleam beside it.</summary>
    private static void Fold(Face f, double u, double up, int side)
    {
        double U(double aside) => (u + aside) * side;

        string shade = Forms.Cells($"M{U(-.07)} {Hem}Q{U(0)} {up * .6} {U(.01)} {up}Q{U(.06)} {up * .6} {U(.07)} {Hem}Z");
        string gleam = Forms.Cells($"M{U(.1)} {Hem}Q{U(.09)} {up * .5} {U(.04)} {up * .9}Q{U(.17)} {up * .5} {U(.18)} {Hem}Z");
        f.Path(shade, Stone.Mix(Plum, .12), "opacity=\".45\"");
        f.Path(gleam, Milk, "opacity=\".7\"");
    }
}
