/*
 * Builds the screen over a dressing room and wires it to a DressingUpSceneController, which Build
 * returns through room. Two panels wait beyond the left and right edges, each with a point to show
 * it and one to hide it; the left holds a button for each kind of clothes, the right a scrolling
 * column for garments made from DressingTile.Template. The green button, its pulse and its
 * sparkles come from Apply. The caller brings the carousel of heroes and the purse, and the purse
 * becomes part of this canvas.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUpScene;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What lies over the picture where heroes dress up: kinds of clothes, clothes, the green button and the guiding hand.</summary>
internal static class DressingRoom
{
    /// <summary>
    /// Free is room kept above the panels; Inner, the height of the scrolling window, has to stay
    /// below High.
    /// </summary>
    private const float High = 650, Middle = -35, KindsWide = 150, ClothesWide = 212, Row = 124, Inner = 582, Free = 150;

    /// <param name="carousel">Those who are dressed.</param>
    /// <param name="purse">The coins that things cost here.</param>
    public static SceneObject Build(ClothTypes[] kinds, ClothInfo[] clothes, CharactersChanger carousel, SceneObject purse, out DressingUpSceneController room)
    {
        // Rows count from the middle, so any number of kinds is centred: five give 2, 1, 0, -1,
        // -2, and heights from 252 down to -244. The first is drawn as chosen because currentType
        // starts with kinds[0] as well.
        ClothTypeButton[] buttons = [.. kinds.Select((kind, i) => Kind(kind, (kinds.Length - 1) / 2f - i, isChosen: i == 0))];
        SceneObject types = Panel("Kinds", Area.At(0, 0.5f, -130, Middle, KindsWide, High)), column = Panel("Clothes", Area.At(1, 0.5f, 160, Middle, ClothesWide, High));
        // Kind returns only the component; its scene object is reached through Owner.
        foreach (ClothTypeButton button in buttons)
            types.Children.Add(button.Owner);
        // Anchored and pivoted at the top, so the column grows downwards as garments are added.
        // Three tiles of 168 with two gaps of 17 take 538 of the 582 units that show.
        Area content = Area.At(0.5f, 1, 0, 0, DressingTile.Size + 24, Inner, new Vector2(0.5f, 1));
        SceneObject holder = new("Column") { Components = { content, new Stack { Vertical = true, Spacing = 17, FitsContent = true, Padding = new Vector4(0, 16, 0, 28) } } };
        // Moves the very area that sits on the holder, which is also the controller's
        // contentHolder; the three have to stay one object.
        ScrollList scroller = new() { Content = content };
        column.Children.Add(new SceneObject("Window") { Components = { Area.At(0.5f, 0.5f, 0, 8, DressingTile.Size + 24, Inner), new Clip(), scroller }, Children = { holder } });

        SceneObject apply = Apply(out Button green, out Animator pulse, out Particles sparkles);
        SceneObject hand = new("Guide") { Components = { Area.At(0.5f, 0.5f, 0, 0, 0, 0) }, Children = { Hand.Tapping() } };
        // The outer points repeat the x of the panels' own areas, -130 and 160, so both panels
        // begin at their hiding places. Change them together.
        SceneObject kindsIn = Point(0, 85), kindsOut = Point(0, -130), clothesIn = Point(1, -118), clothesOut = Point(1, 160);
        DressingUpTutorial guide = new() { _hinterObject = hand };
        // The first kind and the first hero are the starting choice, so neither kinds nor the
        // carousel's characters may be empty: indexing would throw.
        room = new DressingUpSceneController
        {
            applyButton = green, _applyButton = green, _applyButtonAnimator = pulse, _applyParticles = sparkles, balanceCounter = purse, charactersSwitcher = carousel, clothInfo = clothes,
            currentType = kinds[0], currentCharacter = carousel.characters[0].GetCharacter, _clothTypeButtons = buttons,
            _typeButtonsInfo = [.. kinds.Select(static kind => new DressingUpSceneController.TypeButtonInfo(kind, Sign(kind, true), Sign(kind, false)))],
            _clothTypesPanel = types, typesPanelShowPoint = kindsIn, typesPanelHidePoint = kindsOut,
            _clothElementsPanel = column, elementsPanelShowPoint = clothesIn, elementsPanelHidePoint = clothesOut,
            _elementButton = DressingTile.Template, contentHolder = holder, _elementsScroller = scroller, _tutorial = guide,
        };
        // Points and panels share one parent, so their distances are measured from the same edges.
        room._dressingCanvas = new SceneObject("Screen") { Components = { new Canvas() }, Children = { kindsIn, kindsOut, clothesIn, clothesOut, types, column, purse, apply, hand } };
        return new SceneObject("Dressing room") { Components = { guide, room }, Children = { room._dressingCanvas } };
    }

    private static SceneObject Panel(string name, Area place) => new(name) { Components = { place.Fitting(above: Free), new Image("ui/panel-berry") } };

    private static SceneObject Point(float side, float x) => new("Point") { Components = { Area.At(side, 0.5f, x, Middle, 0, 0) } };

    /// <summary>
    /// The enum's name is part of the picture's name: hat gives adventures/slot-hat, and
    /// adventures/slot-hat-chosen when chosen. Renaming a member of ClothTypes means renaming its
    /// pictures.
    /// </summary>
    private static Picture Sign(ClothTypes kind, bool isChosen) => Pictures.Get($"adventures/slot-{kind}{(isChosen ? "-chosen" : "")}")!;

    /// <param name="row">From the panel's middle, up.</param>
    private static ClothTypeButton Kind(ClothTypes kind, float row, bool isChosen)
    {
        Image sign = new() { Picture = Sign(kind, isChosen), KeepAspect = true };
        ClothTypeButton button = new() { type = kind, icon = sign };
        // Nothing keeps the new object here, since the button knows it as its Owner once it is
        // among the components.
        _ = new SceneObject($"Kind {kind}") { Components = { Area.At(0.5f, 0.5f, 0, row * Row + 4, 104, 110), sign, new Button { DisabledTint = Color.White.Fade(0.5f) }, button } };
        return button;
    }

    /// <summary>It is there from the beginning, too small to be seen.</summary>
    private static SceneObject Apply(out Button button, out Animator pulse, out Particles sparkles)
    {
        // Touches pass through the face to the clear image on the parent, so the place to press
        // keeps its size while the face beats.
        Image face = new("ui/button-yes") { KeepAspect = true, CatchesTouches = false };
        button = new Button { Face = face, PressedPicture = Pictures.Get("ui/button-yes-pressed") };
        // The track finds its target by name, so the child has to be called Face. It is switched
        // off at first, and the motion's 2.4 seconds match the last key of Beat.
        pulse = new Animator
        {
            Enabled = false,
            Graph = new StateTable([new Motion("Waiting", 2.4f, new Track("Face") { ScaleX = Beat(), ScaleY = Beat() }) { Loop = true }]),
        };
        sparkles = Sparkles();
        return new SceneObject("Ready")
        {
            LocalScale = default,
            Components = { Area.At(1, 0, -318, 88, 150, 160), new Image { Tint = Color.Clear }, button, pulse, new ButtonClickSound() },
            Children =
            {
                new SceneObject("Sparkles") { Components = { Area.At(0.5f, 0.5f, 0, 0, 0, 0), sparkles } },
                new SceneObject("Face") { Components = { Area.Filling(), face } },
            },
        };
    }

    /// <summary>Fly out round a button that wants to be pressed.</summary>
    internal static Particles Sparkles() => new()
    {
        PlayOnEnable = false, Burst = 9, Pictures = Effects.Drawings("sparkle", "star"), From = new Vector2(70), Speed = (30, 110), Size = (26, 50), Life = (0.6f, 1.1f),
        ColorOverLife = Effects.FadeOut(Color.White),
    };

    /// <summary>
    /// Two beats of 12 percent, at 0.2 and 0.6 seconds, then rest from 0.8 to 2.4. It begins and
    /// ends at 1, so the loop has no jump.
    /// </summary>
    private static Curve Beat() => Curve.Resting((0, 1), (0.2f, 1.12f), (0.4f, 1), (0.6f, 1.12f), (0.8f, 1), (2.4f, 1));
}
