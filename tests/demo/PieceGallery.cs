/*
 * Lays out four picture pieces with a faded outline for each, three toys with different drag
 * components, a box that reacts to them, and three buttons for the banner strip. A piece is
 * dragged by DragNDrop2D, and its release handler decides whether it flies to its outline or
 * stays. The toys share one construction method and differ in the components passed to it. The
 * strip buttons go through AdsManager, for which the template first sets Mediation.Current.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.ToolIC;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Pieces that find home into their outlines, and toys that follow the finger but never go under the strip.</summary>
internal static class PieceGallery
{
    /// <summary>
    /// The greatest distance, in world units, between the finger and the outline's place at which a
    /// piece is accepted. Exactly 1.2 still counts, because only a greater distance is turned away.
    /// </summary>
    private const float Near = 1.2f;
    private static readonly string[] _pieces = ["big-bear", "palm", "moon-lamp", "pouf-berry"];

    public static readonly Template<SceneObject> Template = new("Scenes/PieceGallery", static () =>
    {
        // This replaces the shared mediation, so it reaches beyond this scene. It comes first so
        // that it is in place before a strip button can be pressed.
        Mediation.Current = new LocalMediation { Formats = AdTypeFlags.Small };
        SceneObject scene = new("PieceGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 5 } } }, SceneParts.Lawn(default),
                Ball(), Duck(), Frog(), ToyBox(),
                new("Screen")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        Edge(0, "up", static () => AdsManager.ShowSmallBanner(BannerPosition.TopCenter)),
                        Edge(1, "down", static () => AdsManager.ShowSmallBanner(BannerPosition.BottomCenter)),
                        Edge(2, "close", AdsManager.HideSmallBanner),
                    },
                },
            },
        };
        // Outlines run from left to right and pieces from right to left, so no piece starts
        // straight below its own outline. For i = 0 the outline stands at x -5, while its piece
        // gets place 3 and x 3 * 2.3 - 5 = 1.9. With the four pieces both rows use x -5, -2.7,
        // -0.4 and 1.9.
        for (int i = 0; i < _pieces.Length; i++)
        {
            SceneObject home = new("Home of " + _pieces[i], i * 2.3f - 5, 1.2f) { Components = { new Sprite(_pieces[i]) { Tint = Ui.Ink.Fade(0.35f) } } };
            scene.Children.Add(home);
            scene.Children.Add(Piece(_pieces[i], home, _pieces.Length - 1 - i));
        }

        return scene;
    });

    /// <summary>Lies in the lower row until it is carried near its outline.</summary>
    private static SceneObject Piece(string art, SceneObject home, int place)
    {
        DragNDrop2D drag = new() { TargetPosition = home };
        // The handler takes everything from the piece it is given, so it captures nothing.
        // TargetPosition has to be set for it to work, as the initializer above does.
        drag.OnPointerUpEvent += static piece =>
        {
            // The finger's place counts: a quick hand is ahead of the piece.
            Vector2 finger = Camera.Main!.ToWorld(Stage.Current.Input.MousePlace);
            if (Vector2.Distance(finger, piece.TargetPosition!.Place) > Near)
                return;
            // Switched off before the flight begins and not switched on again here, so a piece
            // that has found its home stays there.
            piece.Interactable = false;
            piece.MoveToTarget();
        };
        // The hop and the sound hang on the arrival and not on the release, so a piece dropped too
        // far away gives neither.
        drag.OnMovementToTargetComplete += static piece =>
        {
            piece.Owner.PunchScale(new Vector3(0.2f), 0.5f, 4, 0.5f);
            AudioController.PlaySound("SFX_pop_3");
        };
        Sprite picture = new(art) { Order = 2 };
        return new SceneObject(art, place * 2.3f - 5, -2.6f) { Components = { picture, Grip(picture), drag } };
    }

    private static SceneObject Ball() => Toy("cuddle-ball", 4.2f, 1.8f, new MoveSprite(), new DragClamp());

    private static SceneObject Duck() => Toy("bath-duck", 5.8f, 1.8f, new MoveParalaxSprite());

    private static SceneObject Frog() => Toy("hop-frog", 5, 0.2f, new MouseDrag(), new MouseDragClamp());

    /// <summary>
    /// All toys get a picture, a grip and a kinematic body; the parts passed in decide how they are
    /// dragged.
    /// </summary>
    private static SceneObject Toy(string art, float x, float y, params Component[] parts)
    {
        Sprite picture = new(art) { Order = 3 };
        SceneObject toy = new(art, x, y) { Components = { picture, Grip(picture), new Body { IsKinematic = true } } };
        // The parts must be added before the lookup below, which searches the finished toy. A toy
        // with MoveSprite is tied to its clamper and goes back on release. The ball passes both
        // parts; a MoveSprite without a DragClamp would get null as its clamper.
        foreach (Component part in parts)
            toy.Components.Add(part);
        if (toy.Get<MoveSprite>() is { } move)
        {
            move._dragClamper = toy.Get<DragClamp>();
            move.OnTouchUp += move.MoveBack;
        }

        return toy;
    }

    /// <summary>Hops when a toy comes in.</summary>
    private static SceneObject ToyBox()
    {
        TriggerObserver observer = new();
        // Owner is read only when the event fires. At this point the observer belongs to no object
        // yet; the next statement puts it into the box.
        observer.OnTriggerEnter += _ => observer.Owner.PunchScale(new Vector3(0.15f), 0.4f, 4, 0.5f);
        return new SceneObject("Toy box", 5, -2.6f) { Components = { new Sprite("toy-box"), new BoxCollider { Size = new Vector2(1.2f, 0.9f), Offset = new Vector2(0, 0.3f), IsTrigger = true }, observer } };
    }

    /// <summary>
    /// Size and offset come from the picture itself, so the grip covers it even where the picture's
    /// bounds aren't centred on the object. A new picture needs no new numbers.
    /// </summary>
    private static BoxCollider Grip(Sprite picture) => new() { Size = picture.LocalBounds.Size, Offset = picture.LocalBounds.Center, IsTrigger = true };

    /// <summary>
    /// The offset from the middle of the right edge falls by 100 with each place: 110, 10 and -90.
    /// </summary>
    private static SceneObject Edge(int place, string picture, Action click) =>
        Ui.Button("Strip " + picture, "button-" + picture, Area.At(1, 0.5f, -60, 110 - place * 100, 80, 85), click);
}
