/*
 * Builds the sixteen monsters of the sea battle: ten socks, five barrels and a shell. Each kind
 * prepares its pictures and a puppet with motions, and Make joins them with the monster component,
 * its sounds and a scene object that starts inactive. Motions address the moving piece as "Sock",
 * so whatever is to be animated must bear that name, even the shell. Touchable makes a picture
 * something a fruit can hit. Hiding also serves the rocks, which build their own monster around
 * it.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.SeaBattle;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Who rises from the sea: socks with button eyes, some of them in barrels, and a shell with a pearl.</summary>
internal static class SeaMonsters
{
    private const int Socks = 10, Barrels = 5, ForSock = 5, ForBarrel = 10;

    /// <summary>
    /// Chosen by number % 3, and numbers start at 1: sock 1 is "leaf", sock 2 "lilac", sock 3
    /// "berry".
    /// </summary>
    private static readonly string[] _colours = ["berry", "leaf", "lilac"];

    public static SoundChoice HitSound => new("SFX_sock_hit");

    public static Monster[] Build() =>
        [.. Enumerable.Range(1, Socks).Select(Sock), .. Enumerable.Range(1, Barrels).Select(Barrel), Shell()];

    /// <summary>A sock that comes up behind what hides it.</summary>
    public static PaperPuppet Hiding(string colour, float x, float y, float size, out SceneObject sock)
    {
        // The sock is only handed out, not attached. The caller must put it below the object that
        // carries the puppet, as Make and SeaRocks do.
        sock = Picture(colour, x, y, size, 1);
        sock.Active = false;
        // The sock starts inactive and "hidden" leaves it so; the other motions switch it on for
        // themselves. It grows from height 0, overshoots to 1.12 and settles at 1, and "hide"
        // brings it back to 0, so it seems to sink behind its cover.
        return new PaperPuppet
        {
            _first = "hidden",
            _motions =
            [
                new Motion("hidden", 1, new Track("Sock")) { Loop = true },
                new Motion("up", 0.7f, new Track("Sock") { Active = Always(), ScaleX = Curve.Resting((0, 0.7f), (0.5f, 1)), ScaleY = Curve.Resting((0, 0), (0.45f, 1.12f), (0.7f, 1)) }),
                new Motion("idle", 1.6f, new Track("Sock") { Active = Always(), Turn = Lively.Sway(5, 1.6f) }) { Loop = true }, Hit(colour),
                new Motion("hide", 0.35f, new Track("Sock") { Active = Always(), ScaleY = Curve.Resting((0, 1), (0.35f, 0)) }),
            ],
        };
    }

    private static Monster Sock(int number)
    {
        string colour = _colours[number % _colours.Length];
        // With no cover in front, this sock needs neither "hidden" nor tracks for Active: its
        // picture is visible whenever the whole object is. It leaves by tipping over instead of
        // shrinking.
        PaperPuppet puppet = new()
        {
            _motions =
            [
                new Motion("up", 0.7f, new Track("Sock") { ScaleY = Curve.Resting((0, 0.6f), (0.5f, 1.15f), (0.7f, 1)) }),
                new Motion("idle", 1.6f, new Track("Sock") { Turn = Lively.Sway(5, 1.6f) }) { Loop = true }, Hit(colour),
                new Motion("hide", 0.35f, new Track("Sock") { Turn = Curve.Resting((0, 0), (0.35f, 25)) }),
            ],
        };
        return Make(new Monster { pointsCost = ForSock }, $"Sock {number}", puppet, Picture(colour, 0, 0, 0.5f, 1));
    }

    private static Monster Barrel(int number)
    {
        // The sock has order 1, between the barrel's back at 0 and its front at 2, so it rises out
        // of the barrel. Changing one order means checking the other two.
        PaperPuppet puppet = Hiding(_colours[number % _colours.Length], 0, 0.2f, 0.42f, out SceneObject sock);
        SceneObject front = Half("sea-barrel-front", 2);
        // The front is a hit zone of the monster group as well, so a fruit that strikes the wood
        // meets the monster and not an obstacle.
        Touchable(front, new Vector2(0, 0.5f), new Vector2(1.3f, 1.1f));
        return Make(new BarrelMonster { pointsCost = ForBarrel, taps = 2, _outline = new Rect(-0.7f, 0, 1.4f, 2.1f) }, $"Barrel {number}", puppet, Half("sea-barrel", 0), sock, front);
    }

    private static Monster Shell()
    {
        SceneObject shell = Half("pearl-shell", 1);
        Touchable(shell, new Vector2(0, 0.45f), new Vector2(1.5f, 1));
        // One piece plays the whole shell by changing its picture: closed in "sleep", open with
        // the pearl in "open" and "pearl", bare in "pick" and "empty". There is no "hit" motion
        // here.
        PaperPuppet puppet = new()
        {
            _first = "sleep",
            _motions =
            [
                new Motion("sleep", 2.4f, new Track("Sock") { ScaleY = Lively.Breath(1.06f, 2.4f), Pictures = [(0, "adventures/pearl-shell")] }) { Loop = true },
                new Motion("open", 0.3f, new Track("Sock") { ScaleY = Curve.Resting((0, 0.8f), (0.2f, 1.15f), (0.3f, 1)), Pictures = [(0, "adventures/pearl-shell-open")] }),
                new Motion("pearl", 0.9f,
                    new Track("Sock") { ScaleX = Lively.Breath(1.06f, 0.9f), ScaleY = Lively.Breath(1.06f, 0.9f), Pictures = [(0, "adventures/pearl-shell-open")] }) { Loop = true },
                new Motion("pick", 0.3f, new Track("Sock") { ScaleY = Curve.Resting((0, 1), (0.1f, 0.85f), (0.3f, 1)), Pictures = [(0, "adventures/pearl-shell-empty")] }),
                new Motion("empty", 2.4f, new Track("Sock") { Turn = Lively.Sway(2, 2.4f), Pictures = [(0, "adventures/pearl-shell-empty")] }) { Loop = true },
            ],
        };
        // Without this name the tracks above would not find the picture.
        shell.Name = "Sock";
        Monster made = Make(new MonsterShell { pointsCost = ForSock, _outline = new Rect(-0.8f, 0, 1.6f, 1.2f) }, "Shell", puppet, shell);
        // Must follow Make, which has just set the common sound for going down.
        made._hideSound = Sounds.Get("NonLanguage/SFX_pearl_shell");
        return made;
    }

    /// <summary>
    /// The pictures become children of the body that carries the puppet, where its tracks look for
    /// them. Only the component is returned; the scene object around it starts inactive, so a
    /// monster stays unseen until it is switched on.
    /// </summary>
    private static Monster Make(Monster monster, string name, PaperPuppet puppet, params SceneObject[] pictures)
    {
        SceneObject body = new("Body") { Components = { puppet } };
        foreach (SceneObject picture in pictures)
            body.Children.Add(picture);
        monster.skeleton = puppet;
        (monster._showSound, monster._hideSound) = (Sounds.Get("NonLanguage/SFX_monster_up"), Sounds.Get("NonLanguage/SFX_monster_down"));
        monster._hitSound = HitSound;
        _ = new SceneObject(name) { Active = false, Components = { new SortingGroup(), monster }, Children = { body } };
        return monster;
    }

    /// <summary>
    /// The colour is needed because the picture changes too: "berry" shows
    /// "adventures/sock-berry-hit". The scales begin and end at 1, so the sway can follow without a
    /// jump in size.
    /// </summary>
    private static Motion Hit(string colour) => new("hit", 0.4f, new Track("Sock")
    {
        Active = Always(), ScaleX = Curve.Resting((0, 1), (0.1f, 1.12f), (0.4f, 1)), ScaleY = Curve.Resting((0, 1), (0.1f, 0.85f), (0.4f, 1)),
        Pictures = [(0, $"adventures/sock-{colour}-hit")],
    });

    private static Curve Always() => Curve.Resting((0, 1));

    private static SceneObject Picture(string colour, float x, float y, float size, int order)
    {
        SceneObject sock = Lively.Picture("sock-" + colour, x, y, size, order, 1);
        sock.Name = "Sock";
        // The zone is 2 high around a middle at 1, so it reaches from the sock's foot at 0 up to
        // 2.
        Touchable(sock, new Vector2(0, 1), new Vector2(1.25f, 2));
        return sock;
    }

    /// <summary>Risen monsters are shown twice as large as they are put together.</summary>
    private static SceneObject Half(string picture, int order) => Lively.Picture(picture, 0, 0, 0.5f, order, 1);

    private static void Touchable(SceneObject thing, Vector2 middle, Vector2 size)
    {
        // Each touchable piece owns its drops. They start from the middle of its zone, and not by
        // themselves when the piece appears.
        Particles juice = new()
        {
            Pictures = Effects.Drawings("drop"), Order = 5, PlayOnEnable = false, InWorldSpace = false, Burst = 9, Life = (0.4f, 0.7f), Speed = (2, 4), Size = (0.2f, 0.4f),
            Start = middle, Force = new Vector2(0, -7), ColorOverLife = Effects.FadeOut(Color.White),
        };
        thing.Components.Add(new HitBox { hitGroup = HitBox.HitGroups.monster, hitEffect = juice, colorHolders = [juice] });
        thing.Components.Add(new DepthZone { Offset = new Vector3(middle, 0), Size = new Vector3(size, 0.2f) });
        thing.Children.Add(new SceneObject("Juice") { Components = { juice } });
    }
}
