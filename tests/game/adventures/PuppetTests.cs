/*
 * Tests the puppets' motions, tracks and skins on a gallery scene. Play starts a motion on a
 * numbered track, Queue lines up another behind it and Clear empties a track. The length of each
 * Run decides at which moment of a motion the test looks.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class PuppetTests : IDisposable
{
    private readonly GameRun _run = new();

    public PuppetTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(AdventureGallery.Template);
        _run.Run(0.5f);
    }

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("Dolphin", "joy", "idle")]
    [InlineData("Tavi", "joy-cheer+mood-happy", "Idle")]
    public void Motions_follow_one_another_and_tell_of_their_end_once(string who, string motion, string idle)
    {
        Puppet puppet = _run.Find<Puppet>(who);
        List<string> told = [];
        puppet.OnStarted += (_, name) => told.Add($"start {name}");
        puppet.OnEnded += (_, name) => told.Add($"end {name}");

        puppet.Play(0, motion);
        puppet.Queue(0, idle, loop: true);
        _run.Run(puppet.Duration(motion) + 0.5f);

        // The idle motion loops, so it reports its start but no end in the half second left for
        // it.
        Assert.Equal([$"start {motion}", $"end {motion}", $"start {idle}"], told);
    }

    [Fact]
    public void A_paper_puppet_calls_out_adds_up_its_tracks_and_comes_to_rest()
    {
        Puppet dolphin = _run.Find<Puppet>("Dolphin");
        SceneObject body = dolphin.Owner.Find("Body")!;
        int splashes = 0;
        dolphin.OnEvent += call => splashes += call == "splash" ? 1 : 0;

        dolphin.Play(1, "joy");
        _run.Run(0.35f);
        // After 0.35 seconds the body is up by about half a unit; once both tracks are cleared it
        // has to come back to exactly zero.
        Assert.InRange(body.LocalPlace.Y, 0.4f, 0.6f);
        _run.Run(1);
        dolphin.Clear(0);
        dolphin.Clear(1);
        _run.Run(0.5f);

        Assert.Equal(1, splashes);
        Assert.Equal(Vector2.Zero, body.LocalPlace);
        Assert.Equal(0, body.Angle);
    }

    [Fact]
    public void A_skin_stays_until_the_next()
    {
        Puppet dolphin = _run.Find<Puppet>("Dolphin");
        Sprite body = dolphin.Owner.Find("Body")!.Get<Sprite>()!;
        Picture own = body.Picture!;

        dolphin.SetSkin("lilac");
        _run.Run(0.1f);
        Assert.Same(Pictures.Get("adventures/dolphin-lilac"), body.Picture);

        // Without a name the puppet's own picture comes back, the same object as before, with no
        // run in between.
        dolphin.SetSkin();
        Assert.Same(own, body.Picture);
    }
}
