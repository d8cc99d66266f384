/*
 * Builds the window shown after an adventure as a tree of scene objects and leaves the running of
 * it to the GameLevelProgressManager made in Build. Build makes the pictures, labels and flying
 * coins first, then hands their areas and images to that manager, while Stars puts an empty slot
 * and a lit star on the panel for each entry in the points. When the manager raises
 * OnStarsShowComplete, PopIn brings in the row of adventures that More has prepared. Hidden things
 * are inactive rather than absent, so the references to them can be handed out at once.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The end of every adventure: stars fly in, coins go into the purse, a house leads home and small pictures to more adventures.</summary>
internal static class ResultsWindow
{
    /// <summary>
    /// RowWidth is kept below PanelWidth, which leaves the row of adventures (640 - 600) / 2 = 20
    /// free at either side of the panel.
    /// </summary>
    private const float PanelWidth = 640, PanelHeight = 510, RowWidth = 600;

    /// <summary>Each finds its way from all the others' windows: add a line when there is one more.</summary>
    private static readonly (string Scene, string Picture)[] _adventures =
    [
        (nameof(Scenes.IslandWay), "stage-point-raft"),
        ("PiratesCabin", "stage-point-clothes"),
        ("TreasureMap", "stage-point-map"),
        ("SeaBattle", "stage-point-cannon"),
        ("WaterGun", "stage-point-water"),
        ("ScoutCamp", "stage-point-tent"),
        ("RaftYard", "stage-point-yard"),
    ];

    /// <summary>
    /// Where the slots lie, from the middle of the panel. Stars reads one place for each entry in
    /// its points, so a fourth entry would run past the end.
    /// </summary>
    private static readonly Vector2[] _stars = [new(-165, 112), new(0, 140), new(165, 112)];

    /// <summary>
    /// The track finds its picture by the name "Glow", which Build must therefore keep. It turns by
    /// 360 / 20 = 18 degrees for each unit of time, and as 360 looks like 0, the loop has no
    /// visible jump.
    /// </summary>
    private static StateTable Turning() => new([new Motion("Turning", 20, new Track("Glow") { Turn = Curve.Linear(0, 0, 20, 360) }) { Loop = true }]);

    /// <param name="stars">Points for the first, the second and the third star.</param>
    /// <param name="worth">Coins for the first star; the second pays twice as much, the third three times.</param>
    /// <param name="goOn">What the house on it does; as a rule it leads home.</param>
    public static SceneObject Build(int[] stars, int worth, Action? goOn = null)
    {
        SceneObject number = Ui.Text("Gained", "0", Area.At(0.5f, 0.5f, 42, 2, 120, 70), 56);
        SceneObject coin = Ui.Picture("Coin", "coin", Area.At(0.5f, 0.5f, -42, 2, 66, 70));
        SceneObject home = Ui.Button("Continue", "button-home", Area.At(0.5f, 0, 0, 8, 140, 148), out Button button);
        SceneObject purse = AdventureScreen.Purse(Area.At(0.5f, 1, 0, 360, 184, 66)), start = new("Start") { Components = { Area.At(0.5f, 0, 0, 60, 1, 1) } };
        SceneObject more = More();
        SceneObject panel = new("Panel")
        {
            Components = { Ui.Framed(Area.At(0.5f, 0.5f, 0, -10, PanelWidth, PanelHeight)), new Image("ui/panel-honey") },
            Children = { Ui.Picture("Glow", "star-glow", Area.At(0.5f, 0.5f, 0, 130, 560, 560)), coin, number, start, more, home },
        };
        SceneObject fade = new("Fade") { Active = false, Components = { Area.Filling(), new Image { Tint = Ui.Ink } } };
        SceneObject[] coins = [.. Enumerable.Range(0, 4).Select(static _ => Hidden(Ui.Picture("Flying coin", "coin", Area.At(0.5f, 0.5f, 0, 0, 52, 56))))];
        // Stars does not just return a list: it also adds the slots and stars to the panel, so the
        // panel has to exist by now.
        GameLevelProgressManager results = new()
        {
            stars = Stars(stars, panel), startPoint = start.Get<Area>()!, levelCompleteBalance = worth, gainedBalanceCounter = number.Get<Label>()!,
            panel = panel.Get<Area>()!, fade = fade.Get<Image>()!, _animator = new Animator { Graph = Turning() }, _continueButton = button,
            continueButtonRect = home.Get<Area>()!, _balanceCounter = purse.Get<Area>()!, _offsetBalanceCounter = -56,
            _coinIcon = coin.Get<Area>()!, _coinsPoint = purse.Find("Coin")!.Get<Area>()!, _coins = [.. coins.Select(static coin => coin.Get<Image>()!)],
        };
        home.Components.Add(new PressHint());
        // A given goOn takes the place of the way home, it is not added to it. SeaBattle passes
        // its ShowProgressMap here.
        button.OnClick += goOn ?? (() => results.GoOn(Scenes.HouseInside));
        results.OnStarsShowComplete += () => PopIn(more);
        SceneObject window = new("Results") { Components = { new Canvas { Order = 5 }, results, results._animator, new ResultSounds() }, Children = { DebugWin.Build(), fade, panel, purse } };
        // The coins hang on the window and not on the panel, as their way leads from a point on
        // the panel to the purse, which lies outside it.
        foreach (SceneObject flying in coins)
            window.Children.Add(flying);
        return window;
    }

    private static GameLevelProgressManager.Star[] Stars(int[] points, SceneObject panel)
    {
        List<GameLevelProgressManager.Star> stars = [];
        for (int i = 0; i < points.Length; i++)
        {
            // The middle star, at index 1, is larger, and slot and star share the size so that the
            // one covers the other.
            float size = i == 1 ? 168 : 142;
            SceneObject slot = Ui.Picture($"Slot {i + 1}", "star-empty", Area.At(0.5f, 0.5f, _stars[i].X, _stars[i].Y, size, size));
            // The lit star begins in the middle of the panel, while its slot already lies at the
            // final place. The manager gets both, the slot as the star's target.
            SceneObject star = Ui.Picture($"Star {i + 1}", "star-lit", Area.At(0.5f, 0.5f, 0, 0, size, size));
            star.Active = false;
            panel.Children.Add(slot);
            stars.Add(new GameLevelProgressManager.Star { targetPoints = points[i], star = star.Get<Area>()!, starTargetPosition = slot.Get<Area>()! });
            panel.Children.Add(star);
        }

        return [.. stars];
    }

    /// <summary>Small pictures of all adventures, side by side.</summary>
    private static SceneObject More()
    {
        SceneObject row = new("More") { Components = { Area.At(0.5f, 0, 0, 150, 1, 1) } };
        // The row shrinks as adventures are added. Seven give a step of 600 / 7 = 85.7 and a size
        // of 79.7; up to four keep the full 130 and 112.
        float step = Math.Min(130, RowWidth / _adventures.Length), size = Math.Min(112, step - 6);
        for (int i = 0; i < _adventures.Length; i++)
        {
            (string scene, string picture) = _adventures[i];
            // Places are counted from the middle of the row: with seven pictures the first lies at
            // -3 * 85.7 = -257 and the fourth at 0. Dividing by 2f keeps the half step that an
            // even number needs.
            row.Children.Add(Hidden(new SceneObject($"To {scene}")
            {
                Components =
                {
                    Area.At(0.5f, 0.5f, (i - (_adventures.Length - 1) / 2f) * step, 0, size, size * 1.04f), new Image("adventures/" + picture) { KeepAspect = true },
                    new Button(), new GoToSceneButton { safeTarget = scene }, new ButtonClickSound(),
                },
            }));
        }

        return row;
    }

    private static void PopIn(SceneObject row)
    {
        for (int i = 0; i < row.Children.Count; i++)
        {
            row.Children[i].Active = true;
            // From makes each picture grow from 0 to its own size. The delay staggers them, so the
            // seventh starts at 0.6 and is done at 0.95.
            row.Children[i].ScaleTo(0, 0.35f).From().Delay(0.1f * i).Eased(Ease.BackOut);
        }
    }

    private static SceneObject Hidden(SceneObject x)
    {
        x.Active = false;
        return x;
    }
}
