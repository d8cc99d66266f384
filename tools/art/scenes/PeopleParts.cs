using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Art;

/// <summary>Draws people, and what they wear, into pictures: with the parts that the game itself moves, so that they look the same everywhere.</summary>
public sealed partial class PeopleParts(string art)
{
    public RigData People { get; } = RigData.Parse(File.ReadAllText(Path.Combine(art, "people", "person.rig.json")));
    public PartSheet Sheet { get; } = new(File.ReadAllText(Path.Combine(art, "people", "person-parts.svg")));

    /// <summary>Somebody who looks at us and laughs, from the lock of hair to the shoes. The origin is where the head sits on the body.</summary>
    public string Portrait(string who)
    {
        Rig rig = new(People, who) { View = RigView.Front };
        rig.Play(0, "idle", loop: true, fade: 0);
        rig.Play(1, "mood-happy", loop: true, fade: 0);
        rig.Update(0);
        rig.TryBone("head", out Matrix3x2 head);
        return string.Concat(rig.Parts.ToArray().GroupBy(part => part.Layer).SelectMany(layer => layer.Where(part => !part.Flat).Select(part => Draw(part, outline: true))
            .Concat(layer.Select(part => Draw(part, outline: false)))));

        string Draw(RigPart part, bool outline) =>
            Part(part.Colours, part.Symbol, part.Transform * Matrix3x2.CreateTranslation(-head.M31, -head.M32), outline);
    }

    /// <param name="isLeftOut">Colours whose shapes aren't shown.</param>
    public string Part(RigColours colours, string symbol, Matrix3x2 m, bool outline, Predicate<string>? isLeftOut = null)
    {
        Dictionary<string, string> looks = ClassRule().Matches(PartSheet.Style(colours, outline))
            .SelectMany(rule => rule.Groups[1].Value.Split(',').Select(name => (Name: name.TrimStart('.'), Look: rule.Groups[2].Value)))
            .ToDictionary(rule => rule.Name, rule => rule.Look);
        string inner = ClassName().Replace(Sheet.Inner(symbol), found =>
            $"style=\"{(isLeftOut?.Invoke(found.Groups[1].Value) == true ? "fill:none" : looks.GetValueOrDefault(found.Groups[1].Value, "fill:none"))}\"");
        return string.Create(CultureInfo.InvariantCulture, $"<g transform=\"matrix({m.M11:0.###} {m.M12:0.###} {m.M21:0.###} {m.M22:0.###} {m.M31:0.#} {m.M32:0.#})\">{inner}</g>\n");
    }

    [GeneratedRegex(@"([.\w,-]+)\{([^}]*)\}")]
    private static partial Regex ClassRule();

    [GeneratedRegex("class=\"([^\"]+)\"")]
    private static partial Regex ClassName();
}
