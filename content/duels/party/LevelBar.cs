/*
 * Builds the difficulty slider for the choice of an opponent and ties a fill, a face and a
 * coloured knob to it. The adjuster kept in the panel is also a component here, so both are one
 * object. Pictures and sounds of the faces come from one table.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>How clever the robot plays: it yawns, it smiles, or it has stars in its eyes.</summary>
internal static class LevelBar
{
    /// <summary>
    /// Paired by place: index 1 gives duel-level-2 with 0.66. The values must stay in step with the
    /// picture numbers.
    /// </summary>
    private static readonly (Picture Sprite, float Value)[] _faces = [.. new[] { 0.33f, 0.66f, 1 }.Select(static (value, i) => (Pictures.Get($"duel-level-{i + 1}")!, value))];

    public static SceneObject Build(UIChoiceOfOpponentPanel panel)
    {
        Image fill = new("ui/bar-fill-honey") { Fill = FillKind.Right, CatchesTouches = false }, face = new() { CatchesTouches = false };
        // Lies in Way, which is 450 wide: with the knob's own 93 its travel covers 543, about the
        // 540 of the bar.
        SceneObject knob = new("Knob") { Components = { Area.At(0, 0.5f, 0, 3, 93, 99) } };
        List<Image> looks = [.. new[] { "leaf", "honey", "coral" }.Select(color => Look(knob, color))];
        UISpriteSwitcher faces = new() { _targetImage = face, sprites = [.. _faces] };
        UIAlphaSwitcher colors = new() { _images = looks };
        Slider slider = new() { Knob = knob.Get<Area>() };
        slider.OnChanged += colors.ValueChenge;
        // Subscribing reports nothing by itself, so the knob's colour is set once for the value 0.
        colors.ValueChenge(0);
        panel._uIAdjustDifficultyScrollbar = new UIAdjustDifficultyScrollbar { _scrollbar = slider, _image = fill, _uISpriteSwitcher = faces };
        return new SceneObject("Level")
        {
            // Higher than it looks, for small fingers.
            Components = { PartyScreen.At(640, 620, 560, 110), new Image { Tint = Color.Clear }, slider, panel._uIAdjustDifficultyScrollbar, faces, colors },
            Children =
            {
                Ui.Picture("Bar", "bar-loading", Area.At(0.5f, 0.5f, 0, -2, 540, 61)),
                new("Fill") { Components = { Area.At(0.5f, 0.5f, 0, 1, 520, 38), fill } },
                new("Way") { Components = { Area.At(0.5f, 0.5f, 0, 0, 450, 60) }, Children = { knob } },
                new("Face") { Components = { Area.At(0.5f, 0.5f, -340, 6, 156, 166), face, new PictureSounds { _image = face, _isQuietAtFirst = true, _sounds = [.. Sounds()] } } },
            },
        };
    }

    private static Image Look(SceneObject knob, string color)
    {
        SceneObject look = Ui.Picture(color, "knob-" + color, Area.Filling());
        knob.Children.Add(look);
        return look.Get<Image>()!;
    }

    /// <summary>
    /// Zip pairs by place and stops at the shorter list: a fourth face without a fourth sound would
    /// stay silent.
    /// </summary>
    private static IEnumerable<(Picture, string)> Sounds() => _faces.Zip(["SFX_yawn_1", "SFX_robot_step_1", "SFX_star_3"], static (face, sound) => (face.Sprite, sound));
}
