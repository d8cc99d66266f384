using Leaflock.Content;
using SkiaSharp;
using System.Numerics;

namespace Art;

/// <summary>A place as the child sees it, composed from the same plan that its scene is built from.</summary>
public static class PlanPicture
{
    /// <summary>The view is the camera's place and size, as in "1.2,-4.6,7".</summary>
    public static void Save(Piece[] pieces, IEnumerable<PlanPiece> plan, string path, string view)
    {
        float[] numbers = [.. view.Split(',').Select(number => float.Parse(number))];
        Vector2 camera = new(numbers[0], numbers[1]);
        float pixels = 400 / numbers[2];
        Dictionary<string, Piece> byName = pieces.ToDictionary(p => p.Name);

        Draw.Save(path, 1280, 800, SKColor.Parse("#cdbbe0"), canvas =>
        {
            Vector2 Screen(Vector2 at) => new(640 + (at.X - camera.X) * pixels, 400 - (at.Y - camera.Y) * pixels);

            bool outside = plan.Any(piece => piece.Layer == PlanLayer.Ground);
            for (int i = -2; i <= 2 && outside; i++)
                for (int j = -3; j <= 3; j++)
                {
                    Vector2 at = Screen(new Vector2(i, j) * HousePlan.LawnTile);
                    Draw.Put(canvas, byName["lawn"], at.X, at.Y, pixels / 100);
                }

            foreach (PlanPiece piece in Sorted([.. plan]))
            {
                Vector2 at = Screen(piece.Pivot);
                Draw.Put(canvas, byName[piece.Art], at.X, at.Y, pixels / 100, piece.Mirrored);
            }
        });
    }

    private static IEnumerable<PlanPiece> Sorted(PlanPiece[] all)
    {
        foreach (PlanPiece piece in all.Where(p => p.Layer != PlanLayer.Object).OrderBy(p => p.Layer))
            yield return piece;

        // Take again and again a piece that has nothing left behind it.
        List<PlanPiece> left = [.. all.Where(p => p.Layer == PlanLayer.Object).OrderBy(p => p.X + p.Y)];
        while (left.Count > 0)
        {
            PlanPiece next = left.FirstOrDefault(p => !left.Any(q => q != p && Behind(q, p))) ?? left[0];
            left.Remove(next);
            yield return next;
        }
    }

    private static bool Behind(PlanPiece a, PlanPiece b) =>
        (a.X + a.Wide <= b.X || a.Y + a.Deep <= b.Y) && !(b.X + b.Wide <= a.X || b.Y + b.Deep <= a.Y);
}
