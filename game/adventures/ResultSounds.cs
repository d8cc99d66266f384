/*
 * Plays sounds for the events of a results window, hooked up while this is enabled and unhooked
 * when it is disabled, so that enabling it again doesn't double them.
 */
namespace Leaflock.Game;

/// <summary>The end of an adventure is heard: the window, each star a little higher, each coin.</summary>
public sealed class ResultSounds : Component
{
    private const float CoinVolume = 0.5f;

    internal string _window = "SFX_well_done", _coin = "SFX_Pickup_Coin";

    /// <summary>In the order of the stars.</summary>
    internal string[] _stars = ["SFX_star_1", "SFX_star_2", "SFX_star_3"];
    internal GameLevelProgressManager _results = null!;
    private int _lit;

    protected override void OnConfigure() => _results ??= Owner.Get<GameLevelProgressManager>()!;

    protected override void OnEnabled()
    {
        _results.OnMenuShow += PlayWindow;
        _results.OnCoinCounted += PlayCoin;
        foreach (GameLevelProgressManager.Star star in _results.stars)
            star.OnShowComplete += PlayStar;
    }

    protected override void OnDisabled()
    {
        _results.OnMenuShow -= PlayWindow;
        _results.OnCoinCounted -= PlayCoin;
        foreach (GameLevelProgressManager.Star star in _results.stars)
            star.OnShowComplete -= PlayStar;
    }

    private void PlayWindow() => AudioController.PlaySound(_window);

    private void PlayCoin() => AudioController.PlaySound(_coin, StreamGroup.FX, CoinVolume);

    /// <summary>
    /// The count rises with each star that has been shown: 0, 1 and 2 pick the three sounds in
    /// turn, and with three sounds the index is held at 2, so a further star repeats the last one.
    /// </summary>
    private void PlayStar() => AudioController.PlaySound(_stars[Math.Min(_lit++, _stars.Length - 1)]);
}
