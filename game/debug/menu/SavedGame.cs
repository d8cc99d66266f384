using Leaflock.Game.PhotoMakerCamera;

namespace Leaflock.Game;

/// <summary>All that the player has done so far.</summary>
public static class SavedGame
{
    /// <summary>Leaves nothing on the disk, and nothing in memory that would write itself back. The open scene isn't told.</summary>
    public static void Clear()
    {
        CollectionRoom.Clear();
        CollectionRoomSet.Clear();
        MissionCollection.Clear();
        ProductCollection.Clear();
        ShoppingMissionCollection.Clear();
        foreach (ShoppingMissionSO listed in ShoppingMissionBufferController.Instance.Missions.ToArray())
            ShoppingMissionBufferController.Instance.DeleteMission(listed);
        foreach (CollectionType album in Enum.GetValues<CollectionType>())
            SpritesRepository.ClearAll(album);

        Buffer.IsMissionShopWINmisPassedAndAdsAllowed = false;
        ForgetSettings();

        // Last: reading an unreadable collection, as clearing does, leaves a copy.
        Prefs.DeleteAll();
        BalanceManager.LoadBalanceData();
        ExperienceSaveManager.LoadResult();
        RateMeModule.ForgetAnswers();
        Stage.Current.Find<GameRemoteConfig>()?.BeginAnew();
    }

    /// <summary>Everything is heard again, in the language of the device.</summary>
    private static void ForgetSettings()
    {
        AudioControllerBase.Mute(false, save_prefs: true); // the advertisements hear of it only so
        AudioControllerBase.MuteAllStreams(false);
        Vibration.SetEnabled(true);
        Prefs.Delete(Languages.settings_lang_pref);
        LocalizationManager.storage?.InitLanguage();
    }
}
