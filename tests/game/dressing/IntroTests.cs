/*
 * Plays the opening cut scene and checks its voices, its camera, the Skip button and leaving by
 * Escape. The constructor opens the scene; the tests then let time run, for a fixed span or until
 * a polled condition holds. How opaque FakeFade's image is tells them whether the picture is
 * covered.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Dressing;

/// <summary>The story's beginning, watched and skipped.</summary>
public sealed class IntroTests : IDisposable
{
    private readonly GameRun _game = new(fromBeginning: true);

    public IntroTests() => _game.Open("CutScene");

    private CutSceneVariant Play => _game.Stage.Find<CutSceneVariant>()!;

    private static bool IsCovered => FakeFade.Instance._image.Tint.A > 0.99f;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whoever_only_watches_hears_every_line_to_its_end_and_comes_to_the_house()
    {
        Dictionary<string, int> heard = [];
        string[] lines = ["qx_mt_mom-8", "qx_mt_mom-10", "qx_mt_mom-9", "qx_mt_dad-8", "qx_mt_mom-44"];
        _game.Until(() =>
        {
            // Counts the polls in which a line sounds. The division by 60 below makes seconds of
            // them, so it relies on sixty polls a second.
            foreach (string line in lines.Where(static line => AudioController.IsSoundPlaying(line, StreamGroup.VOICE)))
                heard[line] = heard.GetValueOrDefault(line) + 1;
            return _game.Stage.Scene.Name == "HouseInside";
        }, 60);

        Assert.Equal(lines, heard.Keys);
        Assert.All(heard, static line => Assert.InRange(line.Value / 60f, Sounds.Get($"MultiLanguage/English/{line.Key}")!.Seconds - 0.1f, 5));
    }

    [Fact]
    public void The_view_never_jumps_while_it_can_be_seen()
    {
        Camera camera = Camera.Main!;
        (Vector2 Place, float Size) last = (camera.Owner.Place, camera.Size);
        float farthest = 0;
        _game.Until(() =>
        {
            // Shift and zoom are measured against the view's size: 0.2 units at size 5 give 0.04,
            // which passes. Since last is renewed under the cover too, a cut made there isn't
            // counted when the picture returns.
            if (!IsCovered && _game.Stage.Scene.Name == "CutScene")
                farthest = Math.Max(farthest, (Vector2.Distance(camera.Owner.Place, last.Place) + Math.Abs(camera.Size - last.Size)) / camera.Size);
            last = (camera.Owner.Place, camera.Size);
            return _game.Stage.Scene.Name == "HouseInside";
        }, 60);

        // The lower bound makes sure that the camera moved at all and that the loop measured
        // something.
        Assert.InRange(farthest, 0.001f, 0.05f);
    }

    [Theory]
    [InlineData(0.3f)] // he drills
    [InlineData(5.2f)] // the boys are about to come
    [InlineData(7)] // the baby cries
    [InlineData(9)] // she lifts it
    [InlineData(11.5f)]
    [InlineData(13.2f)] // the first boy is back
    [InlineData(15)]
    public void Skipped_at_any_moment_it_falls_silent_and_shows_the_new_house(float moment)
    {
        _game.Run(moment);
        _game.Tap("Skip");
        _game.Run(0.4f);

        Assert.True(IsCovered);
        Assert.DoesNotContain(Play.SoundProvider._allSoundClipNames, static name => AudioControllerBase.IsSoundPlaying(name, false));
        Assert.False(Play.RepairDustParticle.IsGoing);

        _game.Run(2.5f);
        Assert.Equal(0, FakeFade.Instance._image.Tint.A);
        Assert.True(Camera.Main!.Owner.Place.X > 60);
        _game.Until(() => _game.Stage.Scene.Name == "HouseInside", 20);
    }

    [Fact]
    public void Whoever_leaves_behind_the_closed_cover_sees_the_menu()
    {
        _game.Run(1);
        _game.Tap("Skip");
        // Escape comes 0.3 seconds after Skip, while the skip is still under way, and the menu has
        // to win over the house.
        _game.Run(0.3f);
        _game.Player.Press(Key.Escape);
        _game.Until(() => _game.Stage.Scene.Name == "MainMenu" && !SceneLoaderBase.IsLoadingLevel(), 5);

        Assert.Equal(0, FakeFade.Instance._image.Tint.A);
    }
}
