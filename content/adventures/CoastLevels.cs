/*
 * Supplies what the coast road's level panel needs: places, looks, level settings and a button
 * template. The number of places sets the number of levels, so one more entry in Places also gives
 * one more level, Level_11 after the ten. Level 1 starts open and level 3 is the bonus. The
 * settings carry the looks with them, while the template hands its face and number to
 * LevelSelectionButton.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.UI.LevelSelection;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The levels along the coast road and their buttons.</summary>
internal static class CoastLevels
{
    /// <summary>
    /// Three stars fit the width: the outer ones reach 39 + 22 = 61 from the middle, and half the
    /// width is 66.
    /// </summary>
    private const float Width = 132, Height = 146, StarGap = 39;

    /// <summary>Pixels from the middle of the beach, from the sandcastle to the lighthouse.</summary>
    public static readonly Vector2[] Places =
    [
        new(-455, -205), new(-310, -260), new(-155, -225), new(-60, -95), new(-175, 20), new(-310, 100), new(-175, 205), new(-10, 175), new(145, 120), new(255, 5),
    ];

    private static readonly Asset<ButtonSpriteSettingsSO> _looks = new("BeachRace/Buttons", static () => new ButtonSpriteSettingsSO
    {
        open = Face("open"), closed = Face("closed"), next = Face("next"), complited = Face("done"), complitedBonus = Face("done-bonus"),
        starOpen = Pictures.Get("ui/star-lit"), starClosed = Pictures.Get("ui/star-empty"), completedColor = Ui.Milk, nextColor = Ui.Milk,
    });

    /// <summary>The third one is a treat beside the way.</summary>
    public static readonly Asset<SceneLevelsSettingsSO> Map = new("BeachRace/Levels", static () => new SceneLevelsSettingsSO
    {
        targetScene = LevelSaveScene.BeachRace, buttonSpiteSettings = _looks,
        levelsSOArray = [.. Enumerable.Range(1, Places.Length).Select(static i => new LevelBaseSO
        {
            Index = $"Level_{i}", IndexInPanel = i, OpenOnStart = i == 1, IsBonusLevel = i == 3 ? BonusLevel.openForUsable : BonusLevel.none,
        })],
    });

    public static readonly Template<LevelSelectionButton> Button = new("BeachRace/LevelButton", static () =>
    {
        Image face = new() { KeepAspect = true };
        // At 250 the glow is larger than the button's 132 by 146, so it reaches past the edge on
        // all sides.
        SceneObject glow = Ui.Picture("Glow", "star-glow", Area.At(0.5f, 0.5f, 0, 0, 250, 250)), number = Ui.Text("Number", "", Area.At(0.5f, 0.5f, 0, 2, 90, 60), 46, Ui.Milk);
        // From left to right, as Star 1 to Star 3. The button component and the button's children
        // share these same objects, so they are made before both.
        SceneObject[] stars = [Star(-1), Star(0), Star(1)];
        SceneObject button = new("Level")
        {
            Components =
            {
                Area.At(0.5f, 0.5f, 0, 0, Width, Height), new Button(),
                new LevelSelectionButton { _mainButtonImage = face, _lvlText = number.Get<Label>()!, _stars = [.. stars.Select(static star => star.Get<UIOneStarAnimation>()!)] },
                new LevelButtonLook
                {
                    _glow = glow.Get<Image>()!, _size = 0.92f, _nextSize = 1.12f, _rim = Color.Hex("#438a4f"), _nextRim = Color.Hex("#ad7330"),
                    _locked = "SFX_padlock_shake", _pressed = "Button - Click", _stars = ["SFX_star_1", "SFX_star_2", "SFX_star_3"],
                },
            },
            Children = { glow, new SceneObject("Face") { Components = { Area.Filling(), face } }, number },
        };
        foreach (SceneObject star in stars)
            button.Children.Add(star);
        return button;
    });

    public static Resource[] All => [_looks, Map, Button];

    /// <summary>
    /// Puts the common beginning before the name: "done-bonus" is looked up as
    /// adventures/level-done-bonus.
    /// </summary>
    private static Picture? Face(string name) => Pictures.Get("adventures/level-" + name);

    /// <summary>The middle one hangs a little lower and is a little larger.</summary>
    private static SceneObject Star(int side)
    {
        float size = side == 0 ? 50 : 44;
        // Lies over the empty star and starts switched off; UIOneStarAnimation holds it as the
        // image to turn on. The delays are 0, 0.25 and 0.5 seconds from left to right, so with 0.5
        // seconds of animation neighbours overlap and the last one ends after 1 second.
        SceneObject lit = Ui.Picture("Lit", "star-lit", Area.Filling());
        lit.Get<Image>()!.Enabled = false;
        SceneObject star = Ui.Picture($"Star {side + 2}", "star-empty", Area.At(0.5f, 0.5f, side * StarGap, side == 0 ? -65 : -56, size, size));
        star.Components.Add(new UIOneStarAnimation { _imageToOn = lit.Get<Image>()!, _resetOnStart = false, _animTime = 0.5f, _deleyAnimation = (side + 1) * 0.25f });
        star.Children.Add(lit);
        return star;
    }
}
