/*
 * Draws what both players share in a duel, and passes each request to show or hide a turn on to
 * one of two player panels. The score labels display what SetScore is given; nothing is counted
 * here. The countdown is a coroutine that takes one image through a list of pictures and calls
 * back at its end. Its two tweens are kept in fields, so that the next phase or an abort can stop
 * them before it writes to the same image.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>What lies over every duel: whose turn it is, the score and the countdown.</summary>
public sealed class UIMiniGameService : MonoSingleton<UIMiniGameService>
{
    private const float OldScreen = 1.33f, OldScreenTolerance = 0.05f;
    private const float CountdownScale = 1.5f, CountdownEndScale = 0.3f;

    internal UIMiniGamePlayerPanel _playerPanel1 = null!;
    internal UIMiniGamePlayerPanel _playerPanel2 = null!;
    internal SceneObject _scorePanel = null!;
    internal Label _playerScore1 = null!;
    internal Label _playerScore2 = null!;
    internal float _countdownSpeed = 1;
    internal List<Picture> _countdownSprites = [];
    internal Image _countdownImage = null!;
    internal List<SceneObject> _decorImages = [];
    private Tween? _countdownScale;
    private Tween? _countdownFade;

    /// <summary>
    /// Width over height has to lie less than 0.05 from 1.33: 1024 by 768 gives 1.333 and passes,
    /// 1280 by 1024 gives 1.25 and doesn't.
    /// </summary>
    public static bool Is4X3AspectScreen() => Math.Abs(Device.Screen.X / Device.Screen.Y - OldScreen) < OldScreenTolerance;

    /// <param name="onComplete">When the panel has arrived; never when it is blocked.</param>
    public void ShowPlayer(bool first, Action? onComplete = null) => Panel(first).Show(onComplete);

    public void ShowPlayer1(Action? onComplete = null) => ShowPlayer(true, onComplete);

    public void ShowPlayer2(Action? onComplete = null) => ShowPlayer(false, onComplete);

    /// <param name="onComplete">At once: turns go on while the panel is still leaving.</param>
    public void HidePlayer(bool first, Action? onComplete = null) => Panel(first).Hide(onComplete);

    public void HidePlayer1(Action? onComplete = null) => HidePlayer(true, onComplete);

    public void HidePlayer2(Action? onComplete = null) => HidePlayer(false, onComplete);

    /// <summary>
    /// Takes both panels, as it doesn't know whose turn it is. A running countdown goes on.
    /// </summary>
    public void HideAll()
    {
        HidePlayer1();
        HidePlayer2();
        HideShowScore(false);
        foreach (SceneObject decor in _decorImages)
            decor.Active = false;
    }

    public void ShowDecor()
    {
        foreach (SceneObject decor in _decorImages)
            decor.Active = true;
    }

    public void HideShowScore(bool show) => _scorePanel.Active = show;

    public void SetScore(bool firstPlayer, int score) => (firstPlayer ? _playerScore1 : _playerScore2).Text = score.ToString();

    /// <summary>
    /// A larger speed makes it slower, as it multiplies time. With 1 here and 1 in _countdownSpeed,
    /// each of a picture's two phases lasts 0.5 seconds.
    /// </summary>
    public void StartCountdown(float speed, Action? onComplete = null) => Run(IeCountdown(speed * _countdownSpeed * 0.5f, onComplete));

    /// <summary>Whoever waits for its end isn't told.</summary>
    public void AbortCountdown()
    {
        StopAll();
        // Before the scale is set, or a running tween would write over the zero.
        StopCountdownTweens();
        _countdownImage.Owner.LocalScale = Vector3.Zero;
        _countdownImage.Owner.Active = false;
    }

    protected override void OnAwake()
    {
        SetScore(true, 0);
        SetScore(false, 0);
        if (!Is4X3AspectScreen())
            return;

        _playerPanel1.AdjustSizeFor4X3Aspect();
        _playerPanel2.AdjustSizeFor4X3Aspect();
    }

    private UIMiniGamePlayerPanel Panel(bool first) => first ? _playerPanel1 : _playerPanel2;

    /// <summary>
    /// Without pictures the callback comes with no wait. After the last one the image stays active,
    /// but faded out.
    /// </summary>
    private IEnumerator IeCountdown(float half, Action? onComplete)
    {
        _countdownImage.Owner.Active = true;
        foreach (Picture picture in _countdownSprites)
        {
            _countdownImage.Picture = picture;
            _countdownImage.Owner.LocalScale = new Vector3(CountdownScale);
            _countdownImage.Tint = Color.White.Fade(0);
            // Fades in while it shrinks from 1.5 to 1, then fades out on the way to 0.3.
            CountdownTo(1, 1, half);
            yield return Wait.Seconds(half);
            CountdownTo(CountdownEndScale, 0, half);
            yield return Wait.Seconds(half);
        }

        onComplete?.Invoke();
    }

    private void CountdownTo(float scale, float alpha, float seconds)
    {
        // The phase before may not be quite over, and two tweens would pull at one scale.
        StopCountdownTweens();
        _countdownScale = _countdownImage.Owner.ScaleTo(scale, seconds);
        _countdownFade = _countdownImage.FadeTo(alpha, seconds);
    }

    private void StopCountdownTweens()
    {
        _countdownScale.KillIfValid();
        _countdownFade.KillIfValid();
    }
}
