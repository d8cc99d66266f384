/*
 * Builds the tools for rearranging furniture and hangs them into the scene as one "Editing"
 * object. Put is the way in: it links the selection controller with the decor controller and, if
 * the scene has one, with the character controller, then adds what Selection, Bin and Ring build.
 * Put searches the scene for the character controller, so that must be there before the call.
 * Selection and Bin work with sprites in the room, Ring with an image on a canvas in the world.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the player needs to move furniture about: pointer and buttons at the chosen piece, the bin, the ring round a resting finger.</summary>
internal static class FurnitureEditing
{
    /// <summary>Over people, furniture and coins.</summary>
    private const string Layer = "UI";

    /// <summary>Over the whole room, but behind what hangs from a finger.</summary>
    private const int BehindCarried = 999;

    /// <summary>
    /// Sizes as seen in the room, after the service has scaled its objects.
    /// </summary>
    private const float PointerSize = 1.3f, ButtonSize = 1.6f, BinSize = 1.4f;

    public static DecorSelectionController Put(SceneObject scene, RoomDecorController furniture)
    {
        // A scene may have no such controller; editing then works with null here. If there is one,
        // the two get to know each other.
        ActiveCharacterController? people = scene.GetBelow<ActiveCharacterController>();
        DecorSelectionController editing = new() { _roomDecorController = furniture, _activeCharacterController = people };
        if (people is not null)
            people._decorSelectionController = editing;
        scene.Children.Add(new SceneObject("Editing") { Components = { editing }, Children = { Selection(), Bin(), Ring() } });
        return editing;
    }

    private static SceneObject Selection()
    {
        // Pointer and bin button are divided by the service's own base scale, so that the two
        // cancel out. With a base of 0.5, for example, the arrow gets 1.3 / 0.5 = 2.6 and is seen
        // at 1.3. Neither base may have X = 0.
        ProductSelectionService service = new();

        // The game brings them to these small sizes; what hangs below is larger by as much.
        float pointer = PointerSize / service._pointerBaseVector.X, button = ButtonSize / service._deleteButtonBaseVector.X;
        ProductDeleteSceneButton delete = new();
        service._deleteSceneButton = delete;
        service._deleteButton = new SceneObject("Put away") { Children = { Button("Bin button", "button-trash", button, delete) } };
        service._pointer = new SceneObject("Pointer")
        {
            Children =
            {
                new SceneObject("Arrow")
                {
                    // The bobbing happens inside the scaled pointer, so its 0.08 is divided by the
                    // same base.
                    LocalScale = new Vector3(pointer),
                    Components = { new Sprite("ui/selection-pointer"), new Bobbing { _by = 0.08f / service._pointerBaseVector.X, _time = 0.6f } },
                },
            },
        };
        // The turn button takes ButtonSize undivided, unlike the bin button above.
        SceneObject panel = new("Panel") { Children = { Button("Turn button", "button-rotate", ButtonSize, new ProductFlipButton()) } };
        service._decorUI = new SceneObject("Further buttons") { Components = { new DecorUI { _decorUI = panel } }, Children = { panel } };
        // The three children are the very objects the service holds, so its fields must be filled
        // before this point.
        return new SceneObject("Selection")
        {
            Components = { service, new SortingGroup { SortingLayer = Layer, Order = 1 } },
            Children = { service._pointer, service._deleteButton, service._decorUI },
        };
    }

    private static SceneObject Button(string name, string art, float size, Component work)
    {
        // The radius is half the unscaled width of the picture. The collider sits on the scaled
        // object, so the touch area grows with size and fits the face.
        Sprite face = new("ui/" + art);
        return new SceneObject(name)
        {
            LocalScale = new Vector3(size),
            Components =
            {
                face, new CircleCollider { IsTrigger = true, Radius = face.LocalBounds.Width / 2 },
                work, new SceneButtonFace { _pressed = Pictures.Get($"ui/{art}-pressed") }, new InputListener(),
            },
        };
    }

    /// <summary>Round it the first view shows nothing but lawn: whoever furnishes a room doesn't lose anything by mistake.</summary>
    private static SceneObject Bin()
    {
        SceneObject closed = Picture("Closed", "ui/bin"), open = Picture("Open", "ui/bin-open");
        // The scale is on the can, not on the bin itself, so the positions given to Trash are not
        // stretched by BinSize. Shown and hidden differ only in height, so the bin moves straight
        // up and down.
        return new SceneObject("Bin")
        {
            Components =
            {
                new Trash { _shown = new Vector3(3.3f, 0.42f, 0), _hidden = new Vector3(3.3f, -4, 0), _farthest = 7.9f, _mouth = 1.4f },
                new SortingGroup { Order = BehindCarried },
            },
            Children =
            {
                new SceneObject("Can") { LocalScale = new Vector3(BinSize), Components = { new TrashLid { _closed = closed, _open = open } }, Children = { closed, open } },
            },
        };
    }

    private static SceneObject Ring()
    {
        // Neither the image nor its canvas catches touches, so the ring can lie under the finger
        // without taking the press from what is being held.
        SceneObject ring = new("Ring")
        {
            Components = { Area.At(0.5f, 0.5f, 0, 40, 150, 150), new Image("ui/timer-ring-fill") { Fill = FillKind.Round, CatchesTouches = false } },
        };
        HoldSelectorItem item = new() { _image = ring.Get<Image>()! };
        return new SceneObject("Hold")
        {
            Components = { new HoldSelectorController { _holdSelectorItem = item }, new InputListener() },
            Children = { new SceneObject("Hold ring") { Components = { new Canvas { InWorld = true, SortingLayer = Layer, CatchesTouches = false }, item }, Children = { ring } } },
        };
    }

    private static SceneObject Picture(string name, string art) => new(name) { Components = { new Sprite(art) } };
}
