/*
 * Lists the scenes a tester can jump to, in coloured groups, and prepares what a target needs. The
 * list carries HandOver, which takes the name of the target, notes the house or garden as the
 * place to return to and then sets up the film or the question. LeaveQuestion leads back once the
 * question closes.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>All scenes of the game by their themes, and what some of them expect from whoever leads to them.</summary>
internal static class JumpTargets
{
    private const string Film = "VideoPlayer";

    /// <summary>
    /// Names written as text are not checked by the compiler, so they must be kept right by hand.
    /// </summary>
    public static readonly Asset<SceneList> List = new("Debug/SceneList", static () => new SceneList
    {
        _handOver = HandOver,
        _themes =
        [
            Theme("Start", "#f7b845", "InitScene", nameof(Scenes.InitCharacters), nameof(Scenes.MainMenu), nameof(Scenes.CutScene), Film,
                nameof(Scenes.RateMeScene), nameof(Scenes.RateMeFakeLauncher)),
            Theme("House", "#f28a7d", nameof(Scenes.HouseInside), nameof(Scenes.OutDoors)),
            Theme("Shop", "#9ad8f5", nameof(Scenes.Supermarket_Base)),
            Theme("Games", "#8fd6b4", nameof(Scenes.MiniGameBase), nameof(Scenes.GolfMiniGame)),
            Theme("Adventures", "#d3c0ff", nameof(Scenes.IslandWay), nameof(Scenes.ShipsFight), nameof(Scenes.Dolphins), "TreasureMap", "SeaBattle",
                "PiratesCabin", "WaterGun", "BeachRace", "RaftYard", "ScoutCamp"),
        ],
    });

    private static Theme Theme(string name, string color, params string[] scenes) => new() { _name = name, _color = Color.Hex(color), _scenes = scenes };

    private static void HandOver(string target)
    {
        Scenes here = SceneLoader.GetCurrentScene();
        // Comes before the switch, which reads it. From any other scene the older value stays:
        // after the garden and then golf, the film still leads to the garden.
        if (here is Scenes.HouseInside or Scenes.OutDoors)
            Game.Buffer.LastGameScene = here;

        // Removing first keeps the handler from being added twice by repeated jumps, and drops it
        // when the next jump leads elsewhere.
        RateMeModule.OnCloseDialogue -= LeaveQuestion;
        switch (target)
        {
            case Film:
                // Replaces the whole queue, so this film is its single entry.
                VideoHandler.videoQueue = [new VideoHandler { videoSource = "films/garden.avi", nextScene = Game.Buffer.LastGameScene.ToString() }];
                break;
            case nameof(Scenes.RateMeScene):
                RateMeModule.SetDialogueState(RateMeModule.DialogState.ShowWithScene);
                RateMeModule.OnCloseDialogue += LeaveQuestion;
                // The question needs the scene to return to as well, so it goes on into the next
                // case.
                goto case nameof(Scenes.RateMeFakeLauncher);
            case nameof(Scenes.RateMeFakeLauncher):
                Prefs.SetInt(RateMeConstants.CurrentActiveSceneKey, (int)Game.Buffer.LastGameScene);
                break;
        }
    }

    /// <summary>No offer has led to the question, so none leads away from it.</summary>
    private static void LeaveQuestion(bool liked)
    {
        // Detaches itself before it leads away, so it runs once for each jump; the answer makes no
        // difference.
        RateMeModule.OnCloseDialogue -= LeaveQuestion;
        RateMeLauncher.ReturnToPreviousScene();
    }
}
