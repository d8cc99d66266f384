/*
 * Builds the thought cloud that hangs over people and shelves, along with its motions. Both public
 * ways end in the private Build, which nests Cloud, Look, Body, Thought and Image; the one for
 * people then adds components that a shelf's cloud goes without. The animator sits on Look and
 * scales only Body, so the cloud's own size stays untouched while the thought swells and shrinks
 * with its background.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;
using Change = Leaflock.Host.Change;

namespace Leaflock.Content;

/// <summary>The cloud over a person or a shelf, with room for one picture.</summary>
internal static class ThoughtCloud
{
    private const float Size = 1.55f, Time = 0.35f;

    /// <summary>From the feet: the tail's last bubble floats just over the hair, and the cloud a little aside.</summary>
    public static Vector2 PlaceOver(float height) => new(0.31f, height + 0.15f);

    private static readonly SoundTable _sounds = new() { { "show", "SFX_cloud_show" }, { "tap", "SFX_cloud_tap" }, { "hide", "SFX_cloud_hide" } };

    public static SceneObject Build(float scale)
    {
        // One sprite in three roles: drawn in the tree, known to CloudWish as its base, and the
        // source of CloudSide's right-hand picture.
        Sprite body = new("ui/cloud") { Order = -1 };
        SceneObject cloud = Build(scale, body, new CloudWishItem(), new SceneObject("Image") { Components = { new Sprite("ui/sign-question") } });
        cloud.Get<CloudWish>()!._unparent = true;
        cloud.Components.Add(new CloudWishTwoPointFocus());
        cloud.Components.Add(new CloudClickMoveCameraABTest());
        cloud.Components.Add(new CloudSide { _right = body.Picture, _left = Pictures.Get("ui/cloud-left"), _middle = new Vector2(0, 0.97f), _half = new Vector2(1.1f, 0.6f) });
        return cloud;
    }

    /// <summary>One that thinks of the same thing for ever.</summary>
    public static SceneObject OverShelf(ShelfCloud item, SceneObject picture) =>
        Build(1, new Sprite("ui/cloud") { Order = -1 }, item, new SceneObject("Image") { Components = { new Sprite() }, Children = { picture } });

    private static SceneObject Build(float scale, Sprite body, CloudWishItem item, SceneObject image) => new("Cloud")
    {
        LocalScale = new Vector3(Size * scale),
        Components = { new SortingGroup { SortingLayer = "Effects", Order = 5 }, new CloudWish { cloudBaseSprite = body, _sounds = _sounds } },
        Children =
        {
            new("Look")
            {
                // The tracks in Motions find their target by the name "Body", so the child below
                // must keep it.
                Components = { new Animator { Graph = Motions() } },
                Children = { new("Body") { Components = { body }, Children = { Thing(item, image) } } },
            },
        },
    };

    /// <summary>Round as the cloud: beside its corners the finger means what lies behind.</summary>
    private static SceneObject Thing(CloudWishItem item, SceneObject image) => new("Thought", 0, 0.6f)
    {
        Components = { new CapsuleCollider { IsTrigger = true, Size = new Vector2(1.3f, 0.72f) }, item },
        Children = { image },
    };

    /// <summary>It swells out of the head, breathes, and bursts like a soap bubble.</summary>
    private static StateTable Motions()
    {
        Curve on = new(new CurveKey(0, 1)), off = new(new CurveKey(0, 0));
        // Grows from 0.1 past full size to 1.12 at 0.245, then settles at 1 by 0.35, where Float
        // takes over without a jump.
        Curve swell = new(new CurveKey(0, 0.1f), new CurveKey(Time * 0.7f, 1.12f), new CurveKey(Time, 1));
        Curve shrink = new(new CurveKey(0, 1), new CurveKey(0.06f, 1.08f), new CurveKey(0.2f, 0.05f));
        // Width and height move against each other, 1.025 by 0.98 at the middle, and both return
        // to 1 at 2.2, the length of Float, so the loop has no seam.
        Curve wide = new(new CurveKey(0, 1), new CurveKey(1.1f, 1.025f), new CurveKey(2.2f, 1)), high = new(new CurveKey(0, 1), new CurveKey(1.1f, 0.98f), new CurveKey(2.2f, 1));
        // Hide does not touch Active: Show has switched the body on, and Gone switches it off once
        // the shrinking is done. The only way out of Show leads to Float, so a cloud whose "Shown"
        // drops to 0 while it is swelling passes through Float before it hides.
        return new StateTable(
            [
                new Motion("Gone", 0, new Track("Body") { Active = off }),
                new Motion("Show", Time, new Track("Body") { Active = on, ScaleX = swell, ScaleY = swell }),
                new Motion("Float", 2.2f, new Track("Body") { ScaleX = wide, ScaleY = high }) { Loop = true },
                new Motion("Hide", 0.2f, new Track("Body") { ScaleX = shrink, ScaleY = shrink }),
            ],
            new Change("Gone", "Show", "Shown"),
            new Change("Show", "Float"),
            new Change("Float", "Hide", "Shown") { Value = 0, Above = false },
            new Change("Hide", "Gone"));
    }
}
