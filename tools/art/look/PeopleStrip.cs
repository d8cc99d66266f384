using System.Numerics;
using Leaflock.Host;
using Leaflock.Host.Window;
using SkiaSharp;

namespace Art;

/// <summary>Pictures of people in motion, side by side, to judge silhouettes and timing.</summary>
public sealed class PeopleStrip
{
    private const float Size = .75f, Wide = 190 * Size, Tall = 250 * Size;

    private readonly RigData _rig;
    private readonly PartSheet _sheet;
    private readonly Dictionary<(string, RigColours, bool), (SKImage Image, SKPoint Pivot)> _drawn = [];

    public PeopleStrip(string art)
    {
        _rig = RigData.Parse(File.ReadAllText(Path.Combine(art, "people", "person.rig.json")));
        _sheet = new PartSheet(File.ReadAllText(Path.Combine(art, "people", "person-parts.svg")));
    }

    /// <param name="motions">Names separated by commas; "sit+sit-eat" lays one over another.</param>
    public void Save(string motions, string people, string path)
    {
        string[] who = people == "all" ? [.. _rig.People] : people.Split(',');
        var rows = (from motion in motions == "all" ? _rig.Animations : motions.Split(',')
                    from person in who
                    from view in Enum.GetValues<RigView>()
                    select (motion, person, view)).ToArray();

        Draw.Save(path, (int)(Wide * 8), (int)(Tall * rows.Length), SKColor.Parse("#f3dfc0"), canvas =>
        {
            using SKPaint floor = new() { Color = SKColor.Parse("#d8bd93") };
            for (int row = 0; row < rows.Length; row++)
            {
                float ground = (Tall * (row + 1)) - 20;
                canvas.DrawLine(0, ground, Wide * 8, ground, floor);
                for (int picture = 0; picture < 8; picture++)
                {
                    Rig pose = Pose(rows[row].motion.Split('+'), rows[row].person, rows[row].view, picture / 8f);
                    Put(canvas, pose, Wide * (picture + .5f), ground);
                }
            }
        });
    }

    /// <summary>Somebody in full size, with the hips at a point.</summary>
    public void Put(SKCanvas canvas, string person, string motion, float x, float y, bool facesRight)
    {
        Rig rig = Pose([motion], person, RigView.Side, 0);
        rig.Mirrored = !facesRight;
        rig.Update(0);
        rig.TryBone("hips", out Matrix3x2 hips);
        canvas.Save();
        canvas.Translate(x - hips.M31, y - hips.M32);
        canvas.Scale(1 / Size);
        Put(canvas, rig, 0, 0);
        canvas.Restore();
    }

    private Rig Pose(string[] motions, string person, RigView view, float share)
    {
        Rig rig = new(_rig, person) { View = view };
        for (int track = 0; track < motions.Length; track++)
        {
            if (!rig.Play(track, motions[track], loop: true, fade: 0))
                throw new ArgumentException($"There is no motion called {motions[track]}.");
        }

        rig.Update(rig.Duration(motions[^1]) * share);
        return rig;
    }

    private void Put(SKCanvas canvas, Rig rig, float x, float y)
    {
        foreach (IGrouping<int, RigPart> layer in rig.Parts.ToArray().GroupBy(part => part.Layer))
        {
            foreach (RigPart part in layer.Where(part => !part.Flat))
                Put(canvas, part, outline: true, x, y);
            foreach (RigPart part in layer)
                Put(canvas, part, outline: false, x, y);
        }
    }

    private void Put(SKCanvas canvas, RigPart part, bool outline, float x, float y)
    {
        const float sharp = Size * 1.5f;
        if (!_drawn.TryGetValue((part.Symbol, part.Colours, outline), out var drawn))
        {
            using SKBitmap bitmap = _sheet.Draw(part.Symbol, part.Colours, sharp, outline, out SKPoint pivot)
                ?? throw new InvalidDataException($"The sheet lacks {part.Symbol}.");
            _drawn[(part.Symbol, part.Colours, outline)] = drawn = (SKImage.FromBitmap(bitmap), pivot);
        }

        Matrix3x2 place = Matrix3x2.CreateTranslation(-drawn.Pivot.X, -drawn.Pivot.Y) * Matrix3x2.CreateScale(1 / sharp)
            * part.Transform * Matrix3x2.CreateScale(Size) * Matrix3x2.CreateTranslation(x, y);
        canvas.Save();
        canvas.Concat(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
        canvas.DrawImage(drawn.Image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        canvas.Restore();
    }
}
