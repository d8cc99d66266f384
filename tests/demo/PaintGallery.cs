/*
 * Puts three Drawable surfaces into one scene, each with another marker: a pen, a pattern and an
 * eraser of alpha. Sheet makes the surfaces, Frame the surroundings, and Template places them and
 * wires the pencil buttons to PencilBox, which recolours the pen of the paper. CleanWindow watches
 * the glass and finishes the work when enough has been rubbed away.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// A dusty window that a finger rubs clean, a sheet to paint on with three pens, and one on which a picture appears; there
/// the brush is a ball that the finger drags.
/// </summary>
internal static class PaintGallery
{
    /// <summary>
    /// Runs parallel to _inks: the same index gives the button picture and the colour, and index +
    /// 1 is the marker id, so both lists need the same length and order.
    /// </summary>
    private static readonly string[] _buttons = ["coral", "berry", "apple"];
    private static readonly Color[] _inks = [Color.Hex("#ee6c5d"), Color.Hex("#c8437a"), Color.Hex("#6fb554")];

    public static readonly Template<SceneObject> Template = new("Scenes/PaintGallery", static () =>
    {
        // Starts with the first ink, so painting works before a pencil has been chosen.
        Drawable paper = Sheet("Paper", PaintedPictures.Paper(380, 330), new Pen { Color = _inks[0] }, 14);
        Drawable hidden = Sheet("Hidden picture", PaintedPictures.Paper(380, 330), new Pattern { Sprite = Pictures.Get("set-garden") }, 30);
        paper.Owner.LocalPlace = new Vector2(3.6f, 2.2f);
        hidden.Owner.LocalPlace = new Vector2(3.6f, -2.1f);
        // Kept in a variable because the same ball has to be the target of the hidden sheet and a
        // child of the scene.
        SceneObject ball = Ball();
        hidden.SetTargetPosition(ball); // paints in place of the finger that holds it

        SceneObject scene = new("PaintGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 4.6f, Background = Color.Hex("#f7dfc0") } } },
                Window(), Frame("Paper frame", 3.6f, 2.2f, 3.8f, 3.3f), paper.Owner, Frame("Picture frame", 3.6f, -2.1f, 3.8f, 3.3f), hidden.Owner, ball,
            },
        };
        PencilBox pencils = new() { Paper = paper, _drawableMarkers = [.. _inks.Select(static (ink, i) => new Ink { _id = i + 1, Color = ink })] };
        SceneObject canvas = new("Pencils") { Components = { new Canvas(), pencils } };
        for (int i = 0; i < _inks.Length; i++)
        {
            // A fresh variable for each round. The click handler runs long after the loop, and
            // capturing i would give all buttons its final value.
            int id = i + 1;
            canvas.Children.Add(Ui.Button("Pencil " + id, "button-" + _buttons[i], Area.At(1, 1, -50, -90 - i * 100, 76, 80), () => pencils.ConfirmMarker(id)));
        }

        scene.Children.Add(canvas);
        return scene;
    });

    private static SceneObject Window()
    {
        Drawable glass = Sheet("Window", PaintedPictures.Dust(1024, 1024), new PenFullAlpha { _alpha = 0 }, 70);
        // Sheet gives order 1, which the view outside has too; 2 puts the dust in front of it,
        // still behind the frame line at 5.
        glass.Owner.Get<Sprite>()!.Order = 2;
        // Fits the dust to the frame: 1024 pixels times 0.66 are about 676, or 6.76 units at the
        // 100 pixels per unit that Frame reckons with.
        glass.Owner.LocalScale = new Vector3(0.66f);
        glass.Owner.Components.Add(new CleanWindow());
        // The view is larger than the window, so it is drawn only inside the mask of the pane,
        // whose 676 pixels match the frame.
        SceneObject window = new("Wall", -2.9f, 0)
        {
            Children =
            {
                Frame("Window frame", 0, 0, 6.76f, 6.76f),
                new("Outside", 0, -0.6f) { LocalScale = new Vector3(1.5f), Components = { new Sprite("set-garden") { Order = 1, Masking = MaskUse.Inside } } },
                new("Pane") { Components = { new SpriteMask { Picture = PaintedPictures.Paper(676, 676), OnlyOwnGroup = false } } },
                glass.Owner,
            },
        };
        return window;
    }

    /// <summary>
    /// The marker is both a component of the sheet and the brush of its Drawable. The collider
    /// takes its size from the picture, so touches land where there is something to paint on. The
    /// caller gets the Drawable and reaches the object through its Owner.
    /// </summary>
    private static Drawable Sheet(string name, PixelPicture picture, DrawableMarker marker, int radius)
    {
        SceneObject made = new(name) { Components = { new Sprite { Picture = picture, Order = 1 }, new BoxCollider { IsTrigger = true, Size = picture.Bounds.Size }, marker } };
        return made.Add(new Drawable { DrawableMarker = marker, _drawRadius = radius, _hitTarget = made });
    }

    private static SceneObject Frame(string name, float x, float y, float width, float height)
    {
        SceneObject sky = new("Sky") { Components = { new Sprite { Picture = PaintedPictures.Sky((int)(width * 100), (int)(height * 100)) } } };
        Line frame = new() { Closed = true, Width = 0.24f, Tint = Color.Hex("#b98552"), Order = 5 };
        Vector2 half = new Vector2(width, height) / 2;
        // Four corners in order round the edge; Closed draws the last side back to the first
        // corner.
        frame.Points.AddRange([-half, new(-half.X, half.Y), half, new(half.X, -half.Y)]);
        return new SceneObject(name, x, y) { Components = { frame }, Children = { sky } };
    }

    private static SceneObject Ball() => new("Ball", 2.4f, -3)
    {
        Components = { new Sprite("basketball") { Order = 8 }, new CircleCollider { IsTrigger = true, Radius = 0.4f }, new MouseDrag { isStay = true, dragDelta = default } },
    };

    private sealed class Ink : DrawableMarkerData
    {
        public Color Color { get; init; }
    }

    private sealed class PencilBox : DrawableMarkerProvider
    {
        public required Drawable Paper { get; init; }

        /// <summary>
        /// An id without an Ink is ignored. Otherwise the colour of the existing pen changes, so
        /// the marker of Paper must be a Pen.
        /// </summary>
        public override void ConfirmMarker(int id)
        {
            if (IsContain(id) && GetMarkerData<Ink>(id) is { } ink)
                ((Pen)Paper.DrawableMarker!).Color = ink.Color;
        }
    }

    /// <summary>When little dust is left, the rest goes by itself.</summary>
    private sealed class CleanWindow : Component, IPointerUp
    {
        private const float Enough = 0.93f;

        public void OnPointerUp(Pointer pointer)
        {
            Drawable glass = Owner.Get<Drawable>()!;
            // Checked when the finger lifts, not while it rubs. Once cleared, the glass is
            // disabled, and that also keeps the sound and effect from coming a second time.
            if (!glass.Enabled || glass.GetPercentage() < Enough)
                return;

            glass.Enabled = false;
            glass.SetFullAlpha(0);
            AudioController.PlaySound("SFX_Clear_Dirt");
            // Added beside the glass, not under it, so that its scale of 0.66 does not shrink the
            // effect.
            Owner.Parent!.Children.Add(Effects.WellDone.BuildTree());
        }
    }
}
