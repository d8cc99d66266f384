/*
 * Builds the inside of the tent: the room, the floor on which the boys change places, the columns
 * of clothes and the strips for tying. ScoutDressing gets references to all of these and leads
 * through the steps, with ScoutHint beside it. Everything for dressing lies under the object
 * "Dressing", which starts inactive and which ScoutCamp looks up by that name. The room itself and
 * the hangers are its neighbours, so they do not depend on whether it is active.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUpScene;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>In the tent: two columns with scouts' clothes, and the strips by which neckties are tied.</summary>
internal static class ScoutTent
{
    /// <summary>
    /// Drawing orders. The room at 4 covers the camp outside, whose people stand at 3 or lower; in
    /// here the boys are lifted to 5 and 7.
    /// </summary>
    private const int Room = 4, Waiting = 5, Front = 7;
    private const float Near = 1 / ScoutFamily.Figure;

    /// <param name="place">The middle of the room in the world.</param>
    public static SceneObject Build(PersonDressing tavi, PersonDressing oskolan, Vector2 place)
    {
        SceneObject floor = DressingFloor.Build(place, tavi.Owner, oskolan.Owner, Waiting, Front, ScoutFamily.Figure, out CharactersChanger carousel, out Particles stars);
        SceneObject ties = At("View of the ties", place, 0.35f, -0.2f), tying = At("Tying", place, 0, -0.92f);
        SceneObject taviTie = At("Tavi's tie", place, 0, 0), oskolanTie = At("Oskolan's tie", place, 0, -0.17f);
        // Kept in a variable because the columns and the hangers must work with the same objects,
        // and Offer makes new ones at each call.
        ClothInfo[] clothes = ScoutClothes.Offer();
        SceneObject purse = AdventureScreen.Purse(), columns = DressingRoom.Build(ScoutClothes.Kinds, clothes, carousel, purse, out DressingUpSceneController room);
        (room._applyEnds, room._dressEffect) = (false, stars);
        // Near is 1 / 2 = 0.5 and so undoes the figure's size of 2. The boy whose tie is tied gets
        // it with the front view, the waiting one with a minus sign and the side view.
        ScoutDressing steps = new()
        {
            _dressingUpSceneController = room, _characterChanger = carousel, _balanceCounter = purse, _personDressingList = [tavi, oskolan],
            _cameraPositionTransform = ties, _taviTyingPositionTransform = taviTie, _oskTyingPositionTransform = oskolanTie,
            _tyingPoint = tying, _tyingFront = new(Near, Front, RigView.Front), _tyingWaiting = new(-Near, Waiting, RigView.Side),
        };
        // The tools come first, as the hint needs the "Next step" button from among them.
        SceneObject tools = Tools(), dressing = new("Dressing")
        {
            Active = false,
            Components = { steps, new ScoutHint { _dressing = steps, _room = room, _nextStep = tools.Find("Next step")!, Timer = { _playtime = 20 } } },
            Children = { floor, tying, ties, taviTie, oskolanTie, columns, tools },
        };
        return new SceneObject("Tent") { Children = { Inside(dressing, place), dressing, Hangers.Build(clothes) } };
    }

    private static SceneObject At(string name, Vector2 place, float x, float y) => new(name, place.X + x, place.Y + y);

    private static SceneObject Inside(SceneObject dressing, Vector2 place)
    {
        // The opening for the mask has scale zero and the mask is switched off, so at first there
        // is no hole; TentRoom holds the mask.
        SceneObject picture = Lively.Picture("tent-inside", 0, 0, 1, Room, 1), door = new("Door", 0.1f, -1.4f), mask = new("Opening") { LocalScale = default };
        // The strips around the picture become its children, and their sprites go to TentRoom as
        // well, so that it can treat them together with the picture.
        SceneObject around = HighWindow.Around("tent-inside", 1, Room);
        picture.Children.Add(around);
        SpriteMask hole = mask.Add(new SpriteMask { Picture = Pictures.Get("ui/Circle"), Enabled = false });
        return new SceneObject("Inside", place.X, place.Y)
        {
            Components =
            {
                new TentRoom
                {
                    _dressingInterface = dressing, _door = door, _picture = picture.Get<Sprite>()!,
                    _around = [.. around.Children.Select(static part => part.Get<Sprite>()!)], _mask = hole,
                },
            },
            Children = { picture, mask, door },
        };
    }

    /// <summary>The strips, and the button that leads on.</summary>
    private static SceneObject Tools()
    {
        TyingPanel panel = new() { _pullSounds = [.. Enumerable.Range(1, 3).Select(static i => Sounds.Get($"NonLanguage/SFX_tie_pull_{i}")!)] };
        // Both points share the button's -318 from the right edge, so the button moves straight up
        // and down. It is created at -120, the height of the hidden point.
        SceneObject shown = Point(88), hidden = Point(-120);
        Particles sparkles = DressingRoom.Sparkles();
        NextStepButton next = new() { _showTransformPosition = shown, _hideTransformPosition = hidden, _particle = sparkles };
        SceneObject button = Ui.Button("Next step", "button-next", Area.At(1, 0, -318, -120, 130, 138), next.OnClick);
        button.Components.Add(next);
        button.Children.Add(new SceneObject("Sparkles") { Components = { Area.At(0.5f, 0.5f, 0, 0, 0, 0), sparkles } });
        SceneObject tools = new("Tools") { Components = { new Canvas { Order = 1 }, panel }, Children = { shown, hidden, button } };
        // The panel's list and the tools' children receive the strips in the same order. Each
        // strip starts inactive.
        for (int i = 1; i <= 3; i++)
        {
            SceneObject strip = Strip($"Strip {i}", panel);
            panel._tyingLineList.Add(strip);
            tools.Children.Add(strip);
        }

        return tools;
    }

    private static SceneObject Point(float y) => new("Point") { Components = { Area.At(1, 0, -318, y, 0, 0) } };

    private static SceneObject Strip(string name, TyingPanel panel)
    {
        // The knob is fixed to the left end of the way and the empty "End" to its right, which
        // makes the way's width of 530 the distance to pull.
        Area knob = Area.At(0, 0.5f, 0, 0, 136, 143), way = Area.At(0.5f, 0.5f, 15, 0, 530, 143);
        SceneObject end = new("End") { Components = { Area.At(1, 0.5f, 0, 0, 0, 0) } };
        Slider slider = new() { Knob = knob };
        // Hands over the slider itself instead of the new value, so the panel, which serves all
        // three strips, can tell which one moved.
        slider.OnChanged += _ => panel.ChangeValue(slider);
        return new SceneObject(name)
        {
            Active = false,
            Components = { Area.At(0.5f, 0, 0, 80, 704, 143), new Image("adventures/tie-strip"), new TyingLine { _slider = slider, _way = way, _end = end } },
            Children =
            {
                new SceneObject("Way")
                {
                    // The knob's picture lets touches through, so they reach the slider on the way
                    // beneath it.
                    Components = { way, slider },
                    Children = { end, new SceneObject("Knob") { Components = { knob, new Image("adventures/tie-strip-knob") { CatchesTouches = false } } } },
                },
            },
        };
    }
}
