using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class RigTests
{
    private const string Figure = """
        {
          "parts": "parts.svg",
          "bones": {
            "root": {}, "hips": { "on": "root", "at": [0, -50] }, "head": { "on": "hips", "at": [0, -50] },
            "arm": { "on": "hips", "at": [-10, -40] }, "fore": { "on": "arm", "at": [0, 20], "bend": -1 }, "hand": { "on": "fore", "at": [0, 20] },
            "prop": { "on": "hand", "at": [0, 10], "level": true }
          },
          "flat": ["mouth"],
          "layers": [{ "body": "hips", "skirt": "hips" }, { "head": "head" }, { "mouth": "head" }, { "hand": "hand" }],
          "views": { "side": {}, "front": {}, "back": { "layers": [{ "hand": "hand" }, { "body": "hips" }, { "head": "head" }], "parts": { "face": "nape" } } },
          "bodies": { "small": {} },
          "skins": {
            "bare": { "parts": { "body": "belly", "head": "face", "mouth": "smile", "hand": "palm" } },
            "shirt": { "colors": { "cloth": "#112233" }, "parts": { "body": "shirt" } },
            "dress": { "colors": { "cloth": "#445566" }, "parts": { "body": "dress", "skirt": "skirt" } }
          },
          "people": { "Ada": { "body": "small", "size": 2, "colors": { "skin": "#ffffff" }, "skins": ["bare"], "clothes": { "Default": ["shirt"] } } },
          "animations": {
            "lean": { "length": 1, "bones": { "hips": { "rot": [[0, 40]] }, "head": { "rot": [[0, 10]] } }, "slots": { "mouth": [[0, "grin"]] }, "events": [[0, "start"], [0.75, "late"]] },
            "nod": { "length": 1, "bones": { "head": { "rot": [[0, 30]] } }, "slots": { "mouth": [[0, "yawn"], [0.5, null]] } },
            "touch": { "length": 1, "bones": { "hand": { "to": "head", "goal": [[0, 5, 25]] } }, "slots": { "mouth": [[0, "grin"]] } }
          }
        }
        """;

    private static readonly RigData Data = RigData.Parse(Figure);

    [Fact]
    public void Each_face_is_drawn_ahead_once_however_many_animations_show_it() =>
        Assert.Equal(["shirt", "face", "smile", "palm", "grin", "yawn"], new Rig(Data, "Ada").Looks(turns: false).Select(static part => part.Symbol));

    [Fact]
    public void A_higher_track_replaces_only_its_own_bones_and_fades()
    {
        Rig rig = new(Data, "Ada");
        rig.Play(0, "lean", loop: true, fade: 0);
        rig.Play(1, "nod", loop: true, fade: .4f);
        Assert.Equal((40, 50), Turns(rig)); // nothing of the nod yet

        rig.Update(.2f);
        Assert.Equal((40, 60), Turns(rig));

        rig.Update(.2f);
        Assert.Equal((40, 70), Turns(rig));

        rig.Clear(1, fade: .2f);
        rig.Update(.1f);
        Assert.Equal((40, 60), Turns(rig));

        rig.Update(.1f);
        Assert.Equal((40, 50), Turns(rig));
        Assert.Null(rig.Playing(1));
    }

    [Fact]
    public void A_swapped_part_returns_to_what_is_worn()
    {
        Rig rig = new(Data, "Ada");
        rig.Play(0, "nod", loop: false, fade: 0);
        Assert.Equal("yawn", Shown(rig, 2));

        rig.Update(.6f);
        Assert.Equal("smile", Shown(rig, 2));

        rig.SetPart("mouth", "whistle");
        Assert.Equal(("whistle", "whistle"), (Shown(rig, 2), rig.Part("mouth")));

        rig.ResetPart("mouth");
        Assert.Equal("smile", rig.Part("mouth"));
    }

    [Theory]
    [InlineData(true, .5f, 4, "start late start late")]
    [InlineData(true, 2, 1, "start late start late")]
    [InlineData(false, .5f, 6, "start late")]
    public void Calls_of_the_time_line_come_once_for_each_crossing(bool loop, float step, int steps, string expected)
    {
        List<string> heard = [];
        Rig rig = new(Data, "Ada");
        rig.OnEvent += heard.Add;
        rig.Play(0, "lean", loop);
        for (int i = 0; i < steps; i++)
            rig.Update(step);

        Assert.Equal(expected, string.Join(' ', heard));
        Assert.Equal(!loop, rig.Ended(0));
    }

    [Fact]
    public void Clothes_cover_each_other_in_order_and_leave_nothing_behind()
    {
        Rig rig = new(Data, "Ada");
        Assert.True(rig.Dress(["shirt", "dress"]));
        Assert.Equal(("dress", "skirt"), (rig.Part("body"), rig.Part("skirt")));

        rig.Colour("shirt", "cloth", "#abcdef");
        Assert.False(rig.Dress(["dress", "moustache", "shirt"]));
        Assert.Equal(("shirt", "skirt"), (rig.Part("body"), rig.Part("skirt")));
        Assert.Equal("#abcdef", rig.Parts[0].Colours["cloth"]);

        rig.Dress([]);
        Assert.Equal(("belly", null), (rig.Part("body"), rig.Part("skirt")));
    }

    [Fact]
    public void From_behind_another_head_is_seen_and_the_hand_is_hidden_first()
    {
        Rig rig = new(Data, "Ada") { View = RigView.Back };

        Assert.Equal(["palm", "shirt", "nape"], rig.Parts.ToArray().Select(part => part.Symbol));
    }

    [Fact]
    public void A_hand_reaches_its_goal_and_what_it_holds_stays_upright()
    {
        Rig rig = new(Data, "Ada") { Mirrored = true };
        rig.Play(0, "touch", loop: true, fade: 0);

        Assert.True(rig.TryBone("hand", out Matrix3x2 hand));
        Assert.Equal(new Vector2(-10, -150), Vector2.Round(hand.Translation)); // twice as large, looking left
        Assert.True(rig.TryBone("prop", out Matrix3x2 prop));
        Assert.Equal(0, prop.M12, 3);
        Assert.False(rig.TryBone("tail", out _));
    }

    [Fact]
    public void Playing_on_makes_no_garbage()
    {
        Rig rig = new(Data, "Ada");
        rig.OnEvent += static _ => { };
        rig.Play(0, "lean", loop: true);
        rig.Play(1, "touch", loop: true);
        int parts = 0;
        Frames(100);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Frames(600);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.True(parts > 0);

        void Frames(int count)
        {
            for (int i = 0; i < count; i++)
            {
                rig.Update(1 / 60f);
                parts += rig.Parts.Length;
            }
        }
    }

    [Theory]
    [InlineData("\"rot\": [[0, 40]]", "\"rott\": [[0, 40]]", "rig/animations/lean/bones/hips/rott isn't known")]
    [InlineData("\"on\": \"fore\"", "\"on\": \"four\"", "rig/bones/hand/on names no bone")]
    [InlineData("#112233", "red", "rig/skins/shirt/colors/cloth is no colour")]
    [InlineData("[0.75, \"late\"]", "[1.75, \"late\"]", "lies outside")]
    [InlineData("\"parts.svg\",", "\"parts.svg\"", "no readable JSON")]
    public void A_mistake_in_the_file_is_told_with_its_place(string right, string wrong, string message)
    {
        FormatException error = Assert.Throws<FormatException>(() => RigData.Parse(Figure.Replace(right, wrong)));

        Assert.Contains(message, error.Message);
    }

    private static (int Hips, int Head) Turns(Rig rig) => (Turn(rig, "hips"), Turn(rig, "head"));

    private static int Turn(Rig rig, string bone)
    {
        Assert.True(rig.TryBone(bone, out Matrix3x2 place));
        return (int)MathF.Round(MathF.Atan2(place.M12, place.M11) * 180 / MathF.PI);
    }

    private static string Shown(Rig rig, int layer) => Assert.Single(rig.Parts.ToArray(), part => part.Layer == layer).Symbol;
}
