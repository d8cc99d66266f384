/*
 * Reads the sources of all small games from the disk and reports each file that names another
 * game's namespace or has none of its own. Sources gathers the files, Source cuts the namespace
 * out of each text, and Faults compares every file with the namespaces of the other folders.
 * Made-up pairs go through the same Faults, to show that it notices what it should.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Leaflock.Tests.Minigames;

/// <summary>No small game knows another one's types: each keeps to a folder and a namespace of its own.</summary>
public sealed partial class NeighbourTests
{
    /// <summary>A folder that is no game: all may use what lies there.</summary>
    private const string ToolsForAll = "kit";

    [Fact]
    public void Every_game_keeps_to_itself() => Assert.Empty(Faults([.. Sources()]));

    [Theory]
    [InlineData("namespace Leaflock.Game.Football; class Goal { MiniGameType Type => MiniGameType.Memory; }", true)]
    [InlineData("namespace Leaflock.Game.Football.Players; class Keeper;", true)]
    [InlineData("namespace Leaflock.Game; class Goal;", false)]
    [InlineData("namespace Leaflock.Game.Memory; class Goal;", false)]
    [InlineData("using Leaflock.Game.Memory; namespace Leaflock.Game.Football; class Goal;", false)]
    [InlineData("namespace Leaflock.Game.Football; class Goal { Memory.Card _card; }", false)]
    public void A_look_over_the_fence_is_noticed(string football, bool isFine) =>
        Assert.Equal(isFine, !Faults([new("football", "Goal.cs", football), new("memory", "Card.cs", "namespace Leaflock.Game.Memory; class Card;")]).Any());

    private static IEnumerable<string> Faults(Source[] all)
    {
        foreach (Source file in all)
        {
            if (file.Space == "")
                yield return $"{file} needs a namespace of its game: Leaflock.Game.…";
            // Files without a namespace are left out, as an empty name would make the pattern fit
            // almost any text. A name counts after a using or in front of a dot, but not behind
            // one: Memory.Card is a fault, MiniGameType.Memory is none.
            foreach (string other in all.Where(other => other.Game != file.Game && other.Space != "").Select(static other => other.Space).Distinct())
                if (file.Space == other || Regex.IsMatch(file.Text, $@"using [^;]*\b{other}\b|(?<![\w.]){other}\."))
                    yield return $"{file} knows {other}, another game";
        }
    }

    private static IEnumerable<Source> Sources([CallerFilePath] string here = "")
    {
        // The compiler fills in the path of this source file; three folders up from
        // tests/game/minigames lies the root, which holds game.
        string game = Path.GetFullPath(Path.Combine(Path.GetDirectoryName(here)!, "../../../game"));
        return from kind in new[] { "minigames", "adventures" }
               let shelf = Path.Combine(game, kind)
               where Directory.Exists(shelf)
               from folder in Directory.GetDirectories(shelf)
               where Path.GetFileName(folder) != ToolsForAll
               from file in Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories)
               select new Source(Path.GetFileName(folder), Path.GetFileName(file), File.ReadAllText(file));
    }

    /// <summary>
    /// Takes one word only: Leaflock.Game.Football.Players gives Football, and a bare Leaflock.Game
    /// gives an empty text.
    /// </summary>
    [GeneratedRegex(@"namespace Leaflock\.Game\.(\w+)")]
    private static partial Regex OwnSpace();

    private sealed record Source(string Game, string Name, string Text)
    {
        /// <summary>What follows the game's common namespace.</summary>
        public string Space { get; } = OwnSpace().Match(Text).Groups[1].Value;

        public override string ToString() => $"{Game}/{Name}";
    }
}
