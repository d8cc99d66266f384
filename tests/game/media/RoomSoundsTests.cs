/*
 * Plays sounds through the shared RoomSounds.Instance in the main menu and reads from a SoundLog
 * which names were heard and until when. The tests move time on with Run, so the gaps between
 * calls decide what overlaps. The log is made only after the menu has been open for a second.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>However many are busy, a room never gets loud.</summary>
public sealed class RoomSoundsTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly SoundLog _heard;
    private readonly SoundChoice _page = new("SFX_page"), _landing = new("SFX_person_land"), _sleep = new("SFX_sleep_loop");

    public RoomSoundsTests()
    {
        _game.Open("MainMenu");
        _game.Run(1);
        _heard = new SoundLog(_game.Stage);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void No_variation_comes_twice_in_a_row()
    {
        for (int i = 0; i < 40; i++)
        {
            RoomSounds.Instance.Play(_page);
            _game.Run(0.5f);
        }

        string[] pages = [.. Names("SFX_page")];
        Assert.Equal(40, pages.Length);
        Assert.Equal(4, pages.Distinct().Count());
        Assert.All(pages.Zip(pages.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
    }

    [Fact]
    public void Of_more_than_four_at_once_the_little_ones_give_way()
    {
        for (int i = 0; i < 5; i++)
        {
            RoomSounds.Instance.Play(_page);
            _game.Run(0.07f); // sooner, two of the same would be heard as one
        }

        Assert.Equal(4, Names("SFX_page").Count());

        // Four pages were let in and the fifth was not. The landing gets its place by cutting one
        // of them short, so three are left below.
        RoomSounds.Instance.Play(_landing);
        _game.Run(0.1f);
        Assert.Single(Names("SFX_person_land"));
        double now = _game.Stage.Clock.RealNow;
        // The End of a sound that still plays keeps up with the clock; 0.02 seconds allow for the
        // last frame.
        Assert.Equal(3, _heard.Lines.Count(line => line.Name.StartsWith("SFX_page") && line.End > now - 0.02));
    }

    [Fact]
    public void All_who_do_the_same_share_a_loop_that_fades_with_the_last_of_them()
    {
        RoomSounds.Instance.Begin(_sleep);
        RoomSounds.Instance.Begin(_sleep);
        _game.Run(5);
        RoomSounds.Instance.End(_sleep);
        _game.Run(1);
        // Two have begun, yet one line is expected, and after a single End it must still be
        // running.
        SoundLog.Line loop = Assert.Single(_heard.Lines, static line => line.IsLoop && line.Name == "SFX_sleep_loop");
        double last = _game.Stage.Clock.RealNow;
        Assert.Equal(last, loop.End, 0.02);

        // The same line is read again after this: its End stops 0.15 seconds after the last one
        // leaves.
        RoomSounds.Instance.End(_sleep);
        _game.Run(1);
        Assert.Equal(last + 0.15, loop.End, 0.03);
    }

    private IEnumerable<string> Names(string start) =>
        _heard.Lines.Where(line => line.Name.StartsWith(start, StringComparison.Ordinal)).Select(static line => line.Name);
}
