/*
 * Wires a scene's course of states: one runner, an initial state that holds the steps in order,
 * and a mission controller with its preloader. Lead searches the scene for the parts that free
 * play needs, so the scene must already hold them when it is called. Afterwards the steps and the
 * preloader can be found below the scene, which is how HouseStory fills them further.
 */
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Leads a scene from its opening to free play.</summary>
internal static class RoomSteps
{
    /// <param name="steps">In their order; free play is the last.</param>
    public static void Lead(SceneObject scene, params LevelStateBase[] steps)
    {
        LevelStateControllerBase runner = new();
        InitState first = new() { _levelStateController = runner, _levelStateBases = [.. steps] };
        SceneObject way = new("Steps") { Components = { runner, first, new AnalyticsStateIndexValidator() } };
        foreach (LevelStateBase step in steps)
            way.Children.Add(new SceneObject(step.GetType().Name) { Components = { step, SenderFor(step) } });

        MissionsController missions = new();
        DefaultMissionsPreloader own = new();
        scene.Children.Add(way);
        // Added before Fill runs, which finds the missions controller by searching the scene.
        scene.Children.Add(new SceneObject("MissionsController") { Components = { missions, own, new MissionRegistratorOnProductCreate() } });

        // An initializer already in the scene is reused; otherwise one is added beside the steps.
        // Either gets the same runner and missions.
        RoomInitializer bootstrap = scene.GetBelow<RoomInitializer>() ?? way.Add(new RoomInitializer());
        (bootstrap._levelStateController, bootstrap._allStates) = (runner, [first]);
        (bootstrap._missionsController, bootstrap._defaultMissionsPreloader) = (missions, own);
        if (way.GetBelow<GameLoopBehaviour>() is { } freePlay)
            Fill(freePlay, scene);
        if (way.GetBelow<GameLoopOutsideBehaviour>() is { } outside)
            outside._clickablePopupManager = PopUps(scene);
    }

    /// <summary>
    /// Chosen by the step's type. The room set of a shopping step is read here once, so it has to
    /// be set before Lead is called.
    /// </summary>
    private static LevelStateAnalytics SenderFor(LevelStateBase step) => step switch
    {
        LevelStateCompleteMissionAuto => new AnalyticEventOnStateStart_ComplMisAuto(),
        ShoppingMissionsStartState shopping => new AnalyticEventOnStateStart_ShopMis { _roomSetSO = shopping._roomSetSO! },
        _ => new AnalyticEventOnStateStartBase(),
    };

    /// <summary>With all that it switches on, as far as the scene has it.</summary>
    private static void Fill(GameLoopBehaviour freePlay, SceneObject scene)
    {
        // What the scene lacks stays null here, as a search without a result gives null.
        freePlay._missionsController = scene.GetBelow<MissionsController>();
        freePlay._changeLocationPanel = scene.GetBelow<ChangeLocationPanel>();
        freePlay._productCollectionPanel = scene.GetBelow<UIProductCollectionPanel>();
        freePlay._showShopButton = scene.GetBelow<UIButtonShowPanelShopTarget>();
        freePlay._clickablePopupManager = PopUps(scene);
        freePlay._initFurnitureTarget = scene.GetBelow<InitFurnitureTarget>();
        freePlay._adsCoinsService = scene.GetBelow<AdsCoinsService>();
    }

    /// <summary>None come by themselves: there is no shop whose visitors could read what somebody thinks of the game.</summary>
    private static ClickablePopupManager PopUps(SceneObject scene)
    {
        ClickablePopupManager popUps = new();
        scene.Children.Add(new SceneObject("Pop-ups") { Components = { popUps } });
        return popUps;
    }
}
