namespace Leaflock.Game;

/// <summary>What runs once when the game starts. Each entry is on its own: one that fails stops nobody else.</summary>
public static class StartUp
{
    public static readonly IReadOnlyList<Action> BeforeFirstScene =
    [
        // Other threads may hand over their results from now on, and they can't make the agent.
        NextFrameCall.CheckAgent,
        SplashMovie.Play,
        CollectionsSaver.Init,
        Buffer.Init,
        AdditiveLoader.Init,
        ShoppingMissionBufferController.Init,
        CurrentTimeObtainer.Init,
        FakeFade.Init,
        CanvasDefugSkipVoice.Init,
        AppLauchCounter.Init,
        AppLaunchCounter.Init,
        AnalyticsStartup.InitializeAnalytics,
        InAppUpdate.Init,
        CoinsDataStore.PayOwed,
        TweenEngineInit.Init,
    ];

    public static readonly IReadOnlyList<Action> AfterFirstScene =
    [
        SceneLoaderBase.StaticAwake,
        PauseManager.StaticAwake,
        InitLocalization.Init,
        BundlesManager.StaticAwake,
        LocalizationBundlesStorage.Init,
        MusicController.Preload,
        ProductCollection.Initialize,
        CollectionRoom.Initialize,
        CollectionRoomSet.Initialize,
        MissionCollection.Initialize,
        ShoppingMissionCollection.Initialize,
        AnalyticsLogSink.Subscribe,
        AdsManager.AwakeManager,
        SmallBannerLifecycle.Init,
    ];

    /// <summary>One of each is made when the offers between scenes are first asked.</summary>
    public static readonly IReadOnlyList<Func<object>> OfferKinds =
    [
        static () => new SleeplessSceneOffer(),
        static () => new RateMeOffer(),
        static () => new InterstitialAdsOffer(),
    ];
}
