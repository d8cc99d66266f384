namespace Leaflock.Game;

/// <summary>Makes the game forget its player: what is saved, and what is only in memory and would be saved again.</summary>
public static class FirstDay
{
    public static void Begin()
    {
        CollectionRoom.Clear();
        CollectionRoomSet.Clear();
        MissionCollection.Clear();
        ProductCollection.Clear();
        ShoppingMissionCollection.Clear();
        Prefs.DeleteAll();
        ForgetCopies();
    }

    /// <summary>A scene that closes still pays out its coins and saves where everything stands. That has to go too.</summary>
    public static void BeginAgainWhenSceneCloses() => Stage.Current.OnSceneClosed += BeginAgain;

    private static void BeginAgain(string scene)
    {
        Stage.Current.OnSceneClosed -= BeginAgain;
        Begin();
    }

    /// <summary>Read from the preferences once, or carried along from scene to scene.</summary>
    private static void ForgetCopies()
    {
        BalanceManager.LoadBalanceData();
        ExperienceSaveManager.LoadResult();
        RateMeModule.ForgetAnswers();
        if (ShoppingMissionBufferController.Instance.Alive() is not { } shopping)
            return;

        foreach (ShoppingMissionSO mission in shopping.Missions.ToArray())
            shopping.DeleteMission(mission);
    }
}
