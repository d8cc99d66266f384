/*
 * Builds the last step of the yard: a photo is taken of the boys with the raft, and the pictures
 * hang on a cork board far to the side. Photo makes camera, viewfinder, flash, button and curtain,
 * gets the board from Board, adds them to the scene and returns the PhotoStep that holds them.
 * Board makes a card and a pin for each entry of _places through Card and Pin. The viewfinder and
 * the cards move by small state tables that are driven by named parameters.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Oru_Tessal;
using Leaflock.Game.PhotoMakerCamera;
using Leaflock.Game.Yard;
using Leaflock.Host;
using Change = Leaflock.Host.Change;

namespace Leaflock.Content;

/// <summary>The camera before the finished raft, and the cork board on which its photos hang.</summary>
internal static class YardPhotos
{
    /// <summary>Beside the yard, where no camera looks by chance.</summary>
    private const float BoardX = 60;

    /// <summary>
    /// A photo of 512 pixels is scaled by 2.4 * 100 / 512 = 0.46875, which gives 2.4 units at 100
    /// pixels to the unit. PinHeight is the way from a card's middle to its pin, for a card of size
    /// 1.
    /// </summary>
    private const float PhotoSize = 2.4f, PhotoPixels = 512, PinHeight = 1.32f;

    /// <summary>The newest one's first.</summary>
    private static readonly (float X, float Y, float Turn, float Size, string Frame, string Pin)[] _places =
    [
        (0.4f, -1.05f, -7, 1.28f, "coral", "honey"), (-1.75f, 1.35f, -4, 0.84f, "milk", "coral"), (-4.55f, 1.15f, 5, 0.84f, "coral", "honey"),
        (4.7f, 1.2f, 5, 0.84f, "honey", "leaf"), (-4.3f, -2, -6, 0.84f, "lagoon", "lilac"), (4.6f, -2.05f, -4, 0.84f, "milk", "coral"),
    ];

    public static PhotoStep Photo(SceneObject scene, SceneObject oskolan, SceneObject tavi)
    {
        // Camera and viewfinder share this height, so the frame stays centred on what the camera
        // takes.
        const float middle = 0.05f;
        // The camera component starts disabled, so it draws nothing over the game before it is
        // needed.
        SceneObject camera = new("Photo camera", 0, middle) { Components = { new Camera { Enabled = false, Size = 3.3f }, new PhotoCamera() } };
        SceneObject frame = new("Viewfinder", 0, middle)
        {
            Active = false, LocalScale = new Vector3(1.15f), Components = { Focus(), new CameraFocusFrame() },
            Children = { Lively.Picture("camera-frame", 0, 0, 1, RaftYard.Hints - 5, 1) },
        };
        // The flash lies 25 orders above the viewfinder, so it covers the frame as well.
        SceneObject flash = Lively.Picture("photo-flash", 0, 0, 3.2f, RaftYard.Hints + 20, 1), button = RaftYard.Button("Take photo", "button-camera", 5.2f, -3, 1.6f, oneClick: true);
        Sprite white = flash.Get<Sprite>()!;
        // Transparent until PhotoSplash, which holds this same sprite, changes it.
        white.Tint = Color.White.Fade(0);
        flash.Components.Add(new PhotoSplash { _spriteRenderer = white });
        // The veil's canvas has order 8 and the board's buttons have 3, so a closed curtain hides
        // them too. It catches no touches, so while transparent it does not block the game.
        Image veil = new() { Tint = Ui.Milk.Fade(0), CatchesTouches = false };
        SceneObject curtain = new("Curtain") { Components = { new Canvas { Order = 8, CatchesTouches = false } }, Children = { new("Veil") { Components = { Area.Filling(), veil } } } };
        Transition transition = new() { _image = veil, _transitionCurve = Curve.Linear(0, 0, 1, 1) };
        curtain.Components.Add(transition);
        // The buttons are added to the scene beside the board and not under it. They start
        // inactive on their own account, so switching the board on does not show them.
        SceneObject board = Board(out PhotoBoard photos), buttons = photos._buttons;
        foreach (SceneObject added in (SceneObject[])[camera, frame, flash, button, curtain, board, buttons])
            scene.Children.Add(added);
        // Boys and places are lists in the same order: oskolan with the left place, tavi with the
        // right one. Both boys must carry a Character.
        return new PhotoStep
        {
            _thought = Pictures.Get("ui/button-camera")!, _props = [frame], _camera = camera.Get<PhotoCamera>()!, _viewfinder = frame.Get<CameraFocusFrame>()!, _flash = flash.Get<PhotoSplash>()!,
            _button = button.Get<ButtonCollider>()!, _curtain = transition, _board = photos,
            _boys = [oskolan.Get<Game.Oru_Tessal.Character>()!, tavi.Get<Game.Oru_Tessal.Character>()!], _places = [new(-1.75f, -2.05f), new(1.75f, -2.05f)],
        };
    }

    /// <summary>
    /// The corners breathe in a loop of 1.6 seconds. TakePicture starts the shot, which draws them
    /// in to 0.88 within 0.25 seconds and holds them there until Reset leads back to the breathing.
    /// </summary>
    private static Animator Focus()
    {
        // One curve for both axes keeps the frame's proportions. The track finds the child picture
        // by its name.
        Track Corners(Curve size) => new("camera-frame") { ScaleX = size, ScaleY = size };
        return new Animator
        {
            Graph = new StateTable(
                [new Motion("Rest", 1.6f, Corners(Lively.Breath(1.03f, 1.6f))) { Loop = true }, new Motion("Shot", 0.45f, Corners(Curve.Resting((0, 1), (0.25f, 0.88f), (0.45f, 0.88f))))],
                new Change("Rest", "Shot", "TakePicture"), new Change("Shot", "Rest", "Reset")),
        };
    }

    /// <summary>
    /// Returns the object to hang up and gives the PhotoBoard out, since Photo needs its buttons
    /// and the step needs the component.
    /// </summary>
    private static SceneObject Board(out PhotoBoard photos)
    {
        SceneObject back = Ui.Button("Home", "button-home", Area.At(0, 1, 65, -70, 100, 106), static () => SceneLoader.GoTo(Scenes.HouseInside));
        // Loads the whole yard again, so another photo means another game from the start.
        SceneObject again = Ui.Button("Again", "button-camera", Area.At(1, 0, -80, 75, 100, 106), static () => AdditiveLoader.Instance!.LoadScene("RaftYard"));
        back.Components.Add(new PressHint());
        // Set not to play on being enabled, because it would otherwise go off as soon as the board
        // is switched on. The board holds it to start it at the right time.
        Particles joy = Effects.Confetti(50);
        (joy.PlayOnEnable, joy.From) = (false, new Vector2(1.6f, 1));
        // Cards and pins come from the same table, so card i and pin i belong together. The first
        // place is the large one, at 1.28 against 0.84.
        photos = new PhotoBoard
        {
            _cards = [.. _places.Select(static place => Card(place.X, place.Y, place.Turn, place.Size, place.Frame))],
            _pins = [.. _places.Select(static place => Pin(place.X, place.Y, place.Turn, place.Size, place.Pin))],
            _cork = Lively.Picture("cork-board", 0, 0, 1, 0, 1), _joy = joy,
            _buttons = new SceneObject("Board's buttons") { Active = false, Components = { new Canvas { Order = 3 } }, Children = { back, again } },
        };
        photos._cork.Children.Add(HighWindow.Around("cork-board", 1, -1));
        SceneObject board = new("Cork board", BoardX) { Active = false, Components = { photos }, Children = { photos._cork, new("Joy", 0.4f, 0) { Components = { joy } } } };
        // Pins hang beside the cards and not under them, so a pin stays still while its card
        // sways.
        foreach (SceneObject hung in photos._cards.Select(static card => card.Owner).Concat(photos._pins))
            board.Children.Add(hung);
        return board;
    }

    /// <summary>
    /// The photo sprite has no picture yet and is filled later. The sorting group keeps photo and
    /// frame together, so a card is put in front or behind as a whole.
    /// </summary>
    private static PhotoCardObj Card(float x, float y, float turn, float size, string frame)
    {
        Sprite photo = new() { Order = 0 }, border = new($"adventures/photo-frame-{frame}") { Order = 1 };
        SortingGroup group = new() { Order = 1 };
        PhotoCardObj card = new() { _sprite = photo, _frame = border, _sortingGroup = group };
        // Moves the inner Look and not the card itself, so the card's place, angle and collider
        // stay put while it soars. IsSoaring leads into this loop, and its value 0 leads back to
        // rest.
        Track floating = new("Look") { Turn = Lively.Sway(1.5f, 3), Y = Lively.Sway(0.03f, 3) };
        _ = new SceneObject("Photo", x, y)
        {
            Angle = turn, LocalScale = new Vector3(size),
            Components =
            {
                group, card, new BoxCollider { IsTrigger = true, Size = new Vector2(2.8f, 3.1f), Offset = new Vector2(0, -0.1f) },
                new Animator
                {
                    Graph = new StateTable(
                        [new Motion("Rest", 1), new Motion("Soar", 3, floating) { Loop = true }],
                        new Change("Rest", "Soar", "IsSoaring"), new Change("Soar", "Rest", "IsSoaring", 0)),
                },
            },
            Children = { new("Look") { Children = { new("Picture") { LocalScale = new Vector3(PhotoSize * 100 / PhotoPixels), Components = { photo } }, new("Frame") { Components = { border } } } } },
        };
        return card;
    }

    private static SceneObject Pin(float x, float y, float turn, float size, string color)
    {
        // Turns the way up from the card's middle by the card's angle. For the first place, -7
        // degrees at size 1.28, the way is 1.32 * 1.28 = 1.69, and the pin lands near (0.61,
        // 0.63). The pin itself is neither turned nor scaled.
        float angle = float.DegreesToRadians(turn);
        return Lively.Picture($"photo-pin-{color}", x - MathF.Sin(angle) * PinHeight * size, y + MathF.Cos(angle) * PinHeight * size, 1, 20, 1);
    }
}
