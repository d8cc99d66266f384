/*
 * Builds the canvas over a duel and hands its parts to one UIMiniGameService, which holds the
 * panels, scores and countdown. Build makes the pieces first, since the service needs their
 * components and the canvas needs the same objects as children. Turn makes both players' cards as
 * mirror images, and Countdown returns its pictures beside its object because the service uses
 * them too.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Characters;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What lies over every duel: bunting, score, whose turn it is, and the balloons of the countdown.</summary>
internal static class DuelScreen
{
    public static SceneObject Build()
    {
        SceneObject bunting = Picture("Bunting", "duel-bunting", Area.At(0.5f, 1, 0, -64, 1420, 180));
        bunting.Components.Add(new Swaying());
        SceneObject first = Number("Score 1", -80), second = Number("Score 2", 80);
        SceneObject score = Picture("Score", "duel-score", Area.At(0.5f, 1, 0, -66, 480, 140));
        // The numbers hang under the score picture, 80 to either side of its middle, so they move
        // and hide with _scorePanel.
        score.Children.Add(first);
        score.Children.Add(second);
        // The out parameter gives the service the same list, in the same order, from which the
        // countdown's sounds are paired.
        SceneObject one = Turn("Turn of player 1", true), two = Turn("Turn of player 2", false), countdown = Countdown(out List<Picture> balloons);
        return new SceneObject("Duel")
        {
            Components =
            {
                PartyScreen.Canvas(0),
                new UIMiniGameService
                {
                    _playerPanel1 = one.Get<UIMiniGamePlayerPanel>()!, _playerPanel2 = two.Get<UIMiniGamePlayerPanel>()!, _scorePanel = score,
                    _playerScore1 = first.Get<Label>()!, _playerScore2 = second.Get<Label>()!,
                    _countdownSpeed = 0.7f, _countdownSprites = balloons, _countdownImage = countdown.Get<Image>()!, _decorImages = [bunting],
                },
            },
            Children = { bunting, one, two, score, countdown },
        };
    }

    /// <summary>
    /// Touches pass through these pictures to the game below, which is played with the fingers.
    /// </summary>
    private static SceneObject Picture(string name, string picture, Area area) => new(name) { Components = { area, new Image(picture) { CatchesTouches = false } } };

    /// <summary>
    /// Starts at "0", the score before anyone has won a point.
    /// </summary>
    private static SceneObject Number(string name, float x)
    {
        SceneObject number = Ui.Text(name, "0", Area.At(0.5f, 0.5f, x, 0, 90, 60), 44, Ui.Milk);
        number.Components.Add(new CountingNumber());
        return number;
    }

    /// <summary>The card at a player's edge, with the boy who plays there.</summary>
    private static SceneObject Turn(string name, bool isFirst)
    {
        // inwards is the direction from the player's edge to the middle, and edge the anchor. The
        // first card slides from x = -70 to 84, the second from 70 to -84 at the right edge. At
        // the full width of 200 the boy's anchor lies 0.17 * 200 = 34 inwards and his offset takes
        // 34 back, which puts him in the middle.
        float inwards = isFirst ? 1 : -1, edge = isFirst ? 0 : 1;
        string who = isFirst ? nameof(CharacterType.Tavi) : nameof(CharacterType.Oskolan);
        // The same rig goes to the figure and to PlayerGreeting, so the greeting moves the boy
        // that is shown.
        Rig rig = new(People.Rig, who) { Mirrored = !isFirst };

        // A narrow card, as old screens have it, shows less of its outer side; the boy stays in the middle of the rest.
        SceneObject boy = new(who)
        {
            Components =
            {
                Area.At(0.5f + 0.17f * inwards, 0.5f, -34 * inwards, -122, 0, 0, new Vector2(0.5f, 0)),
                new FigureElement { Rig = rig, Scale = isFirst ? 0.98f : 1.04f, CatchesTouches = false, RealTime = false },
            },
        };
        return new SceneObject(name)
        {
            Components =
            {
                Area.At(edge, 0, 0, 200, 200, 330),
                new UIMiniGamePlayerPanel
                {
                    _shownPos = new Vector2(84 * inwards, 200), _hiddenPos = new Vector2(-70 * inwards, 200), _easeShow = Ease.BackOut, _tweenShowDuration = 0.45f, _tweenHideDuration = 0.25f,
                },
                new PlayerGreeting { _rig = rig },
            },
            Children = { Picture("Card", isFirst ? "duel-turn-one" : "duel-turn-two", Area.At(1 - edge, 0.5f, -100 * inwards, 0, 200, 330)), boy },
        };
    }

    /// <summary>They are counted, not read.</summary>
    private static SceneObject Countdown(out List<Picture> balloons)
    {
        // Listed in the order in which they are counted; the sounds below follow the same order.
        balloons = [.. new[] { "3", "2", "1", "go" }.Select(static count => Pictures.Get("duel-count-" + count)!)];
        // Begins with the first balloon, so the image is never without a picture.
        Image image = new() { Picture = balloons[0], CatchesTouches = false };
        string[] sounds = ["SFX_star_1", "SFX_star_2", "SFX_star_3", "SFX_green_button_appearance"];
        // Inactive until it is needed, so no balloon covers the game at the start. Zip pairs
        // balloons and sounds by position and stops at the shorter list: a fifth balloon without a
        // fifth sound would stay out of _sounds.
        return new SceneObject("Countdown")
        {
            Active = false,
            Components = { Area.At(0.5f, 0.5f, 0, -20, 460, 460), image, new PictureSounds { _image = image, _sounds = [.. balloons.Zip(sounds)] } },
        };
    }
}
