/*
 * Puts many small parts of the user interface into one scene. The template makes the drawers, the
 * camera and the pile first, because the handlers of the lower buttons act on those instances. The
 * icons in the row, in the list and on their own all come from Icon and differ by the drag
 * component they are given. The flag takes its picture from a table of localized sprites, which
 * Speaker reads again after it has changed the language.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;
using static Leaflock.Game.Languages;

namespace Leaflock.Demo;

/// <summary>Icons to drag, a list whose icons come out sideways, drawers that close one another, and small helpers of the screen.</summary>
internal static class IconGallery
{
    /// <summary>
    /// The list shows all six, the row at the top only the first five. The length also sets the
    /// height of the list's content.
    /// </summary>
    private static readonly string[] _toys = ["big-bear", "cuddle-ball", "race-car", "hop-frog", "globe", "bath-duck"];

    private enum Sign { Greeting }

    public static readonly Template<SceneObject> Template = new("Scenes/IconGallery", static () =>
    {
        SceneObject left = Drawer("Left drawer", "honey", PullOutElement.Direction.Left, "clothes"), right = Drawer("Right drawer", "lagoon", PullOutElement.Direction.Right, "garden");
        // Made before the list, which takes the screen as the canvas for its icons.
        SceneObject screen = new("Screen") { Components = { new Canvas() }, Children = { Free(), Flag() } };
        screen.Children.Add(List(screen));
        SceneObject row = new("Row") { Components = { Area.At(0.5f, 1, 0, -110, 560, 130) } };
        // The icons are 120 wide but only 100 apart, at 70, 170 and so on up to 470. Neighbours
        // overlap by 20, so it matters which one lies on top.
        for (int i = 0; i < 5; i++)
            row.Children.Add(Icon(_toys[i], Area.At(0, 0.5f, 70 + i * 100, 0, 120, 122), new MoveUIWithSorting()));
        screen.Children.Add(row);

        // The zoom buttons change the size by 1 and stop at 3 and 8. From 5, three taps on plus
        // lead to 4, 3 and 3 if each has come to its end before the next.
        Camera camera = new() { Size = 5 };
        MeshRenderersView pile = new() { _step = 1 };
        SceneObject[] triggers =
        [
            LowerRow.Button(0, "clothes", left.Get<PullOutElement>()!.Toogle),
            LowerRow.Button(1, "garden", right.Get<PullOutElement>()!.Toogle),
            LowerRow.Button(2, "plus", () => camera.SizeTo(Math.Max(3, camera.Size - 1), 0.4f)),
            LowerRow.Button(3, "minus", () => camera.SizeTo(Math.Min(8, camera.Size + 1), 0.4f)),
            LowerRow.Button(4, "repeat", () => Turn(pile)),
            Watch(),
        ];
        foreach (SceneObject trigger in triggers)
            screen.Children.Add(trigger);

        return new SceneObject("IconGallery")
        {
            Components = { new PanelsHider { _panels = [left.Get<PullOutElement>()!, right.Get<PullOutElement>()!] } },
            Children =
            {
                new("Camera") { Components = { camera } }, SceneParts.Lawn(default),
                new("Same size", -2, -0.5f) { Components = { new Sprite("globe"), new AspectRatioResizerElement { _defaultCameraSize = 5, _followCameraSize = true } } },
                Pile(pile), left, right, screen,
            },
        };
    });

    /// <summary>
    /// The inner picture doesn't catch touches, so that they reach the tile, which has the drag
    /// component.
    /// </summary>
    private static SceneObject Icon(string art, Area area, Component drag)
    {
        SceneObject icon = new(art) { Components = { area, new Image("ui/tile"), drag } };
        icon.Children.Add(new("Picture") { Components = { Area.Filling(16), new Image(art) { KeepAspect = true, CatchesTouches = false } } });
        return icon;
    }

    /// <summary>Lies beside the finger and flies back when it is let go.</summary>
    private static SceneObject Free()
    {
        MoveUIItem drag = new() { _fixedDragUse = true, _dragShiftSet = new Vector2(0, 60) };
        drag.OnTapUp += drag.MoveToStartPos;
        return Icon("moon-lamp", Area.At(0.5f, 0.5f, 60, 40, 120, 122), drag);
    }

    /// <param name="table">Where an icon is while it is out of its row.</param>
    private static SceneObject List(SceneObject table)
    {
        // Six icons give a height of 780, which is 130 for each: 122 for the icon and 8 for the
        // spacing. The frame is only 460 high, so the rest has to be scrolled to.
        SceneObject items = new("Items") { Components = { Area.At(0.5f, 1, 0, 0, 130, _toys.Length * 130, new Vector2(0.5f, 1)), new Stack { Vertical = true, Spacing = 8 } } };
        foreach (string toy in _toys)
        {
            SceneObject icon = Icon(toy, Area.At(0.5f, 1, 0, 0, 120, 122), new ScrollingPanelDragNDropUI { IsActive = true });
            icon.Components.Add(new ReusableDragItemUI { _canvas = table });
            items.Children.Add(icon);
        }

        // The window is an object of its own inside the frame, so that Clip applies to the items
        // and not to the plate around them.
        SceneObject window = new("List") { Components = { Area.Filling(12), new ScrollList { Content = items.Get<Area>()! }, new Clip() }, Children = { items } };
        return new SceneObject("Frame") { Components = { Area.At(1, 0.5f, -100, 20, 160, 460), new Image("ui/plate") }, Children = { window } };
    }

    /// <summary>
    /// Only Left is told apart for the show offset; any other direction gets -3.7.
    /// </summary>
    private static SceneObject Drawer(string name, string color, PullOutElement.Direction from, string sign) => new(name)
    {
        Components = { new Canvas { InWorld = true, Order = 3 }, new PullOutElement { _showFrom = from, _showOffset = from == PullOutElement.Direction.Left ? -1.6f : -3.7f, _hideOffset = 6 } },
        Children = { new("Front") { Components = { Area.At(0.5f, 0.5f, 0, 0, 260, 420), new Image("ui/panel-" + color) }, Children = { Ui.Picture("Sign", "sign-" + sign, Area.At(0.5f, 0.5f, 0, 0, 130, 130)) } } },
    };

    /// <summary>The lowest goes to the top and back.</summary>
    private static void Turn(MeshRenderersView pile)
    {
        // The sign has to change before the order is set again, as that call is what brings the
        // new step into effect. The step goes from 1 to -1 and back to 1 with the next tap.
        pile._step = -pile._step;
        pile.SetSortingOrder(10);
    }

    private static SceneObject Pile(MeshRenderersView view)
    {
        Sprite[] boxes = [new("moving-box-star"), new("moving-box-heart"), new("moving-box-sun")];
        // The view and the boxes below share these sprites, so that a sorting order set through
        // the view shows on the boxes.
        view._meshRenderers = boxes;
        SceneObject pile = new("Pile", 1.5f, -1.6f) { Components = { view } };
        for (int i = 0; i < boxes.Length; i++)
            pile.Children.Add(new SceneObject($"Box {i}", i * 0.8f, i * 0.2f) { Components = { boxes[i] } });
        return pile;
    }

    private static SceneObject Watch()
    {
        // The handler given here is empty, because the KelmoButton added below does the work on a
        // click.
        SceneObject badge = Ui.Picture("Badge", "icon-watch", Area.At(1, 1, -10, -10, 44, 44)), button = LowerRow.Button(5, "gift", static () => { });
        KelmoButton work = new() { _isRewarded = true, _rewardedIcon = badge };
        work.OnClick += () => button.PunchScale(new Vector3(0.2f), 0.4f, 4, 0.5f);
        button.Children.Add(badge);
        button.Components.Add(work);
        return button;
    }

    /// <summary>Shows the player's language; a tap chooses the other one.</summary>
    private static SceneObject Flag()
    {
        ImageLocalizedSO<Sign> table = new()
        {
            _localizedParams =
            [
                new()
                {
                    textMessageEnum = Sign.Greeting,
                    localizedParamPairs =
                    [
                        new() { language = Language.English, sprite = Pictures.Get("ui/English"), sizeDelta = new Vector2(120, 90) },
                        new() { language = Language.Russian, sprite = Pictures.Get("ui/Russian"), sizeDelta = new Vector2(120, 90) },
                    ],
                },
            ],
        };
        // Without a pair to be found, the flag is 120 by 90, as in both entries. Since the sizes
        // agree, Speaker can change the picture and leave the area alone.
        Vector2 size = table.GetPair(Sign.Greeting)?.sizeDelta ?? new Vector2(120, 90);
        return new SceneObject("Flag") { Components = { Area.At(0, 1, 90, -80, size.X, size.Y), new Image { Picture = table.GetSprite(Sign.Greeting), KeepAspect = true }, new Speaker { Table = table } } };
    }

    private sealed class Speaker : Component, IPointerClick
    {
        public required ImageLocalizedSO<Sign> Table { get; init; }

        public void OnPointerClick(Pointer pointer)
        {
            // English becomes Russian, and any other language becomes English.
            LocalizationManager.SetLanguage(LocalizationManager.GetLanguage() == Language.English ? Language.Russian : Language.English);
            // GetSprite is given no language and goes by the current one, so it has to come after
            // SetLanguage.
            Owner.Get<Image>()!.Picture = Table.GetSprite(Sign.Greeting);
        }
    }
}
