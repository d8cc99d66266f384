/*
 * Ties one console's product, grid placer, drag zone and finger hint together and keeps its
 * progress in Prefs and JsonData. The controller activates it, puts it on the grid and then calls
 * SetPlaced, which saves the record and, the first time, runs the arrival show. Enabling it
 * subscribes to the wish, placer and editor events and starts the voice and the hint; disabling it
 * undoes the subscriptions and stops the hint. A started wish leads to a scene load, and only that
 * load marks the console as played.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.AB_Console;

/// <summary>A game console in a room: whoever is brought to it is off to its game. It remembers its place by itself.</summary>
public sealed class Console : Component
{
    /// <summary>
    /// KeyOf fills {0} with the product's IndexIdSO, so each product has its own entries. WaitsKey
    /// has no placeholder and is shared by all consoles.
    /// </summary>
    private const string PlacedKey = "ConsolePlaced_{0}", FirstPlayKey = "ConsoleFirstPlayGame_{0}", VoiceKey = "ConsoleSoundVoice_{0}", SettingsKey = "ConsoleSettings_{0}";
    private const string WaitsKey = "FirstConsoleWaits";
    private const string SFX_ARRIVAL = "SFX_on_product_placed";
    private const float VoiceDelay = 1.5f, HintDelay = 1, HopTime = 0.5f, WayTime = 0.8f;

    /// <summary>
    /// Fractions of the screen, as IsInMiddle divides by Device.Screen: at 1000 x 2000 this spans x
    /// 150 to 700 and y 200 to 1300.
    /// </summary>
    private static readonly Rect _middle = Rect.Between(new Vector2(0.15f, 0.1f), new Vector2(0.7f, 0.65f));

    internal ProductGO productGO = null!;
    internal ProductGridPlacer productGridPlacer = null!;
    internal WishDragZone wishDragZone = null!;
    internal ConsoleFinger consoleFinger = null!;
    internal Scenes sceneMiniGame;
    internal bool isPlaced;
    internal string soundTavi_19 = "qx_mt_tavi-19";
    internal string soundTavi_20 = "qx_mt_tavi-20";
    private Tween? _hop;

    /// <summary>From the arrival of the first one until somebody plays: so long hands lead there from elsewhere, too.</summary>
    internal static bool IsFirstWaiting => Prefs.GetInt(WaitsKey) != 0;

    /// <summary>Older saved games tell it only this way.</summary>
    private static bool HasAnybodyPlayed => Stage.Current.FindAll<Console>(alsoInactive: true).Exists(static console => Prefs.Has(console.FirstPlayGame_KEY));

    /// <summary>Near the picture's edges panels lie over the house.</summary>
    private bool IsInMiddle => Camera.Main is { } camera && _middle.Contains(camera.ToScreen(Owner.Place) / Device.Screen);

    public ProductGO ProductGO => productGO;
    public ProductGridPlacer ProductGridPlacer => productGridPlacer;
    public WishDragZone WishDragZone => wishDragZone;
    public bool IsPlaced => isPlaced;
    public string ConsolePlaced_KEY => KeyOf(PlacedKey);
    public string FirstPlayGame_KEY => KeyOf(FirstPlayKey);
    public string SoundVoice_KEY => KeyOf(VoiceKey);
    public string ConsoleSettings_KEY => KeyOf(SettingsKey);

    protected override void OnConfigure()
    {
        productGO ??= Owner.GetBelow<ProductGO>(alsoInactive: true)!;
        productGridPlacer ??= Owner.GetBelow<ProductGridPlacer>(alsoInactive: true)!;
        wishDragZone ??= Owner.GetBelow<WishDragZone>(alsoInactive: true)!;
        consoleFinger ??= Owner.GetBelow<ConsoleFinger>(alsoInactive: true)!;
    }

    protected override void OnEnabled()
    {
        wishDragZone.Wish!.OnStarted += HandleStarted;
        productGridPlacer.OnFullyPlaced += HandlePlaced;
        if (productGO.ProductEditor is { } editor)
            editor.OnClickAsButtonSelected += HandleTapped;
        TryPlayVoice();
        TryPlayFinger();
    }

    protected override void OnFirstFrame() => (wishDragZone.Wish as WishConsole)?.SetSceneMiniGame(sceneMiniGame);

    protected override void OnDisabled()
    {
        wishDragZone.Wish!.OnStarted -= HandleStarted;
        productGridPlacer.OnFullyPlaced -= HandlePlaced;
        if (productGO.ProductEditor is { } editor)
            editor.OnClickAsButtonSelected -= HandleTapped;
        StopFinger();
    }

    public void TryPlayFinger()
    {
        if (!Prefs.Has(FirstPlayGame_KEY))
            consoleFinger.LaunchTutorial(wishDragZone, HintDelay);
    }

    public void StopFinger() => consoleFinger.DisableFinger();

    public void SetPlaced()
    {
        // The key is written before the arrival starts, so a console that is restored later skips
        // the show and is only marked as placed and saved.
        if (!Prefs.Has(ConsolePlaced_KEY))
        {
            Prefs.SetInt(ConsolePlaced_KEY, 1);
            // Written once for all consoles: 1 makes IsFirstWaiting true, 0 if some console
            // already has its first-play key. Later consoles leave it as it is.
            if (!Prefs.Has(WaitsKey))
                Prefs.SetInt(WaitsKey, HasAnybodyPlayed ? 0 : 1);
            Run(IeArrive());
        }

        isPlaced = true;
        SaveSettings();
    }

    public void SaveSettings() => JsonData.Save(ConsoleSettings_KEY, productGO.ProductParamSE);

    /// <summary>
    /// Copies just position and room into the product's existing record, whose other values stay.
    /// The controller calls this only when ConsolePlaced_KEY is 1, and then places the console by
    /// that record.
    /// </summary>
    public void LoadSettings()
    {
        ProductParamSE saved = JsonData.Load<ProductParamSE>(ConsoleSettings_KEY);
        ProductParamSE record = productGO.ProductParamSE;
        (record.position, record.roomType) = (saved.position, saved.roomType);
    }

    /// <summary>The player may be at the other end of the house, or just carrying somebody.</summary>
    private IEnumerator IeArrive()
    {
        yield return Wait.While(static () => ConsoleFinger.IsPlayerTouching);
        if (!IsInMiddle && CameraObserve.Instance.Alive() is { Blocked: false } view)
        {
            view.LookAt(view.GetClampCameraPosition(Owner.Place), Owner);
            yield return Wait.Seconds(WayTime);
        }

        AudioController.PlaySound(SFX_ARRIVAL);
        Hop();
    }

    private string KeyOf(string key) => string.Format(key, productGO.ProductSO!.IndexIdSO);

    private void TryPlayVoice() => this.DelayedCall(VoiceDelay, () =>
    {
        // Checked after the delay, not before it: if two calls are pending, the first one to run
        // sets the key and the second stays silent.
        if (Prefs.Has(SoundVoice_KEY))
            return;

        AudioController.Release(StreamGroup.VOICE);
        AudioController.PlaySound(soundTavi_20, StreamGroup.VOICE);
        Prefs.SetInt(SoundVoice_KEY, 1);
    });

    private void HandleStarted(WishBase wish)
    {
        // Key and scene are copied now because NotePlayed runs after a scene load, when this
        // console may be gone; it uses nothing else of the instance.
        StopFinger();
        (string key, Scenes game) = (FirstPlayGame_KEY, sceneMiniGame);
        SceneLoader.OnSceneLoaded += NotePlayed;

        // Whoever ends the program on the way there hasn't played yet, and needs the hand again.
        void NotePlayed(Scenes from, Scenes to)
        {
            // Unsubscribes at the first load, whichever scene it brings, so one start counts at
            // most once. If another scene came up, both keys stay untouched and the hint can
            // return.
            SceneLoader.OnSceneLoaded -= NotePlayed;
            if (to != game)
                return;

            Prefs.SetInt(key, 1);
            Prefs.SetInt(WaitsKey, 0);
        }
    }

    private void HandlePlaced(ProductGridPlacer placer) => SaveSettings();

    /// <summary>A tap alone starts nothing, so it shows what does.</summary>
    private void HandleTapped(ProductEditor editor)
    {
        Hop();
        consoleFinger.ShowOnce(wishDragZone);
    }

    private void Hop()
    {
        // Finishes a hop that is still running, so that quick taps don't start the next punch from
        // a half-stretched scale.
        _hop.KillIfValid(complete: true);
        _hop = productGO.MainSprite?.Owner.PunchScale(new Vector3(-0.08f, 0.14f, 0), HopTime, 3).CacheTween(Owner);
    }
}
