/*
 * Builds a scene of drag-and-drop games in front of a moving background. Two ways of matching
 * stand side by side: food and bowls carry equal numbers, while the map piece holds a list of the
 * slots it may go to. Their slot classes share the name MatchSlot in two namespaces, hence the
 * aliases NearSlot and NumberSlot. Most builders start from Picture, which names the object after
 * its picture, and those names are how the template and the slider find things later. The arrows
 * and the star reach the camera through static calls on its controller.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Oru_Tessal;
using Leaflock.Game.Oru_Tessal.Mechanics;
using Leaflock.Game.Oru_Tessal.Utility;
using Leaflock.Host;
using IslandCamera = Leaflock.Game.IslandWay.Utility.CameraController;
using NearSlot = Leaflock.Game.Oru_Tessal.Mechanics.MatchSlot;
using NumberItem = Leaflock.Game.Oru_Tessal.MatchItem;
using NumberSlot = Leaflock.Game.Oru_Tessal.MatchSlot;

namespace Leaflock.Demo;

/// <summary>
/// Ways to drag a thing to its place: food into its own bowl, a piece into the map, apples without an end. Behind them woods
/// drift by and dolphins swim, none in step with the other; a slider splashes and makes the fountain larger. The arrows let the camera look round, the star shakes it.
/// </summary>
internal static class KitGallery
{
    /// <summary>
    /// The distance between the middles of neighbouring pictures in the woods, which stand at -16,
    /// 0 and 16.
    /// </summary>
    private const float Tile = 16;

    /// <summary>
    /// The index in this array is the number that joins a food to its bowl: 0 is fish, 1 is shrimp.
    /// A new entry gets both without further code.
    /// </summary>
    private static readonly string[] _foods = ["fish", "shrimp"];

    public static readonly Template<SceneObject> Template = new("Scenes/KitGallery", static () =>
    {
        SceneObject scene = new("KitGallery")
        {
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Size = 4 }, new IslandCamera() } },
                Picture("sheet-sky", 0, 0, -30, 2), Hills(), Woods(), Picture("open-sea", 0, 0.4f, -10, 1.6f),
                Dolphin("dolphin-sky", -1.2f), Dolphin("dolphin-lilac", 0.6f), Dolphin("dolphin-lagoon", 2.4f),
                Fountain(),
                Slot(), Piece(), Apple(),
                new SceneObject("Screen")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        Ui.Button("Left", "button-back", Area.At(0, 1, 80, -80, 104, 110), static () => IslandCamera.AskMove(new Vector2(-3, 0), 1)),
                        Ui.Button("Right", "button-next", Area.At(0, 1, 200, -80, 104, 110), static () => IslandCamera.AskMove(new Vector2(3, 0), 1)),
                        Ui.Button("Shake", "button-star", Area.At(1, 1, -80, -80, 104, 110), static () => IslandCamera.AskShake(0.5f, 4)),
                        Waves(),
                    },
                },
            },
        };
        // Piece and slot are built apart, so they are joined only once both are in the tree. Both
        // are looked up by picture name; another picture in Piece or Slot needs its name changed
        // here too, or the lookup fails.
        scene.Find("map-piece-5")!.Components.OfType<Puzzle>().First()._targets = [scene.Find("map-slot-5")!.Components.OfType<NearSlot>().First()];
        for (int i = 0; i < _foods.Length; i++)
        {
            scene.Children.Add(Bowl(i));
            scene.Children.Add(Food(i));
        }

        return scene;
    });

    /// <summary>
    /// The order decides what covers what: the sky at -30 lies at the back, the draggable things at
    /// 3 and 4 in front.
    /// </summary>
    private static SceneObject Picture(string picture, float x, float y, int order, float size = 1) =>
        new(picture, x, y) { LocalScale = new Vector3(size), Components = { new Sprite("adventures/" + picture) { Order = order } } };

    private static SceneObject Hills()
    {
        SceneObject hills = Picture("far-islands", 0, 0.5f, -25, 1.2f);
        // Picture takes no depth, so the whole position is set again to get z = 6, with x and y
        // repeated.
        hills.LocalPosition = new Vector3(0, 0.5f, 6);
        hills.Components.Add(new ParallaxLayer());
        return hills;
    }

    private static SceneObject Woods()
    {
        // The same three sprites are children of the woods and entries in the layer's list, which
        // runs from left to right.
        SceneObject[] tiles = [Picture("jungle-middle", -Tile, 1, -20), Picture("jungle-middle", 0, 1, -20), Picture("jungle-middle", Tile, 1, -20)];
        SceneObject woods = new("Woods")
        {
            LocalPosition = new Vector3(0, 0, 3),
            Components = { new MovableParallaxLayer { _speed = -0.6f, _spriteRenderers = [.. tiles.Select(static tile => tile.Get<Sprite>()!)] } },
        };
        foreach (SceneObject tile in tiles)
            woods.Children.Add(tile);
        return woods;
    }

    private static SceneObject Dolphin(string picture, float x)
    {
        // The body rises to the given height in 0.9 seconds and is back at 0 after 1.8. Start and
        // end are equal, so the loop has no jump.
        static Motion Swim(string name, float height) =>
            new(name, 1.8f, new Track("Body") { Y = Curve.Resting((0, 0), (0.9f, height), (1.8f, 0)) }) { Loop = true };
        SceneObject body = Picture(picture, 0, 0, -12, 0.7f);
        // The track moves a child called "Body", so the picture's own name has to go; the outer
        // object takes it instead. The outer object also holds the place in the sea, and the
        // motion only shifts the body within it.
        body.Name = "Body";
        return new SceneObject(picture, x, -0.5f)
        {
            Components = { new PaperPuppet { _motions = [Swim("swim", 0.15f), Swim("leap", 0.5f)] }, new RandomSkeletonAnimationStart { _animationNames = ["swim", "leap"] } },
            Children = { body },
        };
    }

    /// <summary>Spurts now and then, and a star turns above it.</summary>
    private static SceneObject Fountain() => new("Fountain", 5, 0)
    {
        Components = { Effects.Sparkles(20, new Vector2(0.4f)), new RandomStartParticles { _randomDelay = new Vector2(0.5f, 1.5f), _randomDurationParticle = new Vector2(0.5f, 1) } },
        Children =
        {
            new SceneObject("Pinwheel", 0, 1)
            {
                // A full turn in 4 seconds ends at 360 degrees, which looks the same as 0, so the
                // loop shows no seam. The track's name has to match the child "Star".
                Components = { new Animator { Graph = new StateTable([new Motion("Turning", 4, new Track("Star") { Turn = Curve.Linear(0, 0, 4, 360) }) { Loop = true }]) }, new RandomStartAnimator() },
                Children = { new SceneObject("Star") { Components = { new Sprite("fx/star") { Order = 2 } } } },
            },
        },
    };

    private static SceneObject Waves()
    {
        SceneObject knob = Ui.Picture("Knob", "star-lit", Area.At(0, 0.5f, 0, 0, 80, 80));
        EventSlider slider = new() { Knob = knob.Get<Area>() };
        slider.OnMouseDown += static () => AudioController.PlaySound("SFX_pop_3");
        // The fountain belongs to another branch of the tree, so it is looked up by name at each
        // move of the slider. A value of 0 leaves it at its own size, 0.5 makes it half as large
        // again.
        slider.OnMouse += () => Stage.Current.Scene.Find("Fountain")!.LocalScale = new Vector3(1 + slider.Value);
        slider.OnMouseUp += static () => AudioController.PlaySound("SFX_drip_1");
        return new SceneObject("Slider") { Components = { Area.At(0.5f, 1, 0, -80, 400, 60), new Image("ui/pixel") { Tint = Ui.Milk.Fade(0.6f) }, slider }, Children = { knob } };
    }

    private static SceneObject Bowl(int kind)
    {
        // Bowl 0 stands at x = -4.5 and bowl 1 at -2.3. The foods are laid out the other way
        // round, so each one starts above the wrong bowl and has to be dragged across.
        SceneObject bowl = Picture($"bowl-{_foods[kind]}", -4.5f + kind * 2.2f, -3, 0);
        bowl.Name = $"Bowl {kind}";
        bowl.Components.Add(new BoxCollider { Size = new Vector2(2, 1.6f), IsTrigger = true });
        // Has to equal the id that Food gives its item; both come from the same index.
        bowl.Components.Add(new NumberSlot { _requiredMatchItemID = kind });
        return bowl;
    }

    private static SceneObject Food(int kind)
    {
        SceneObject food = Draggable(Picture($"sea-food-{_foods[kind]}", -2.3f - kind * 2.2f, -1, 3));
        food.Name = $"Food {kind}";
        food.Components.Add(new NumberItem { id = kind, doMoveBackOnFail = true, _timeOfMovingBack = 0.4f });
        return food;
    }

    private static SceneObject Slot()
    {
        // The glow is a child of the slot and so shares its place and scale. Its order of 2 puts
        // it above the slot at 1 and below the piece at 3.
        SceneObject tip = Picture("map-glow-5", 0, 0, 2), slot = Picture("map-slot-5", 1.5f, -2.4f, 1, 0.9f);
        slot.Children.Add(tip);
        slot.Components.Add(new NearSlot { _tipTarget = tip.Get<Sprite>() });
        return slot;
    }

    private static SceneObject Piece()
    {
        SceneObject piece = Draggable(Picture("map-piece-5", 4.6f, -1.4f, 3, 0.8f));
        // The piece starts about 3.3 units from the slot, far outside the match radius of 0.9, so
        // it doesn't match before it is moved. Its target is filled in by the template.
        piece.Components.Add(new Puzzle { _timeOfMovingBack = 0.3f, _matchRadius = 0.9f, doMoveBackOnFail = true });
        return piece;
    }

    private static SceneObject Apple()
    {
        SceneObject apple = Draggable(Picture("fruit-apple", 5.3f, -3.2f, 4));
        // Unlike the food and the map piece, the apple is given neither a number nor a target.
        apple.Components.Add(new ReusableDragItem());
        return apple;
    }

    /// <summary>
    /// Changes the object it is given and returns the same one, so that it can be wrapped around
    /// Picture. The matching component is added afterwards by each caller.
    /// </summary>
    private static SceneObject Draggable(SceneObject thing)
    {
        thing.Components.Add(new BoxCollider { Size = new Vector2(1.4f), IsTrigger = true });
        thing.Components.Add(new DragNDropCollider { dragOffset = true });
        return thing;
    }
}
