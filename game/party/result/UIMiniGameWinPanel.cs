/*
 * Shows the result of a duel and passes the player's decision on as events; saving, filling the
 * bar and changing scenes are left to their listener. ShowGameOver writes the texts, shows the
 * panel and connects the buttons. Restart and next each disconnect all the buttons before they
 * raise their event, while the reward disconnects only itself, so the player can still decide
 * afterwards. One living panel is kept in Instance, and a second one destroys itself.
 */
using System.Globalization;

namespace Leaflock.Game;

/// <summary>Tells who has won and what it brought, and asks whether to play again or to leave.</summary>
public sealed class UIMiniGameWinPanel : UIPanelBase
{
    private const string TextPlayer1 = "Player 1 ", TextPlayer2 = "Player 2 ", TextWin = "Win";

    internal Label _textPlayer1 = null!;
    internal Label _textPlayer2 = null!;
    internal Label _textwin = null!;
    internal SceneObject _winnerLine = null!;
    internal Label _textExperience = null!;
    internal Image _iconWinPlayer1 = null!;
    internal Image _iconWinPlayer2 = null!;
    internal UIMiniGameRewardButton _rewardButton = null!;
    internal UIButtonSimple _buttonRestartGame = null!;
    internal UIButtonSimple _buttonGotoNextScene = null!;
    internal UIExperienceLine _uIExperienceLine = null!;

    /// <summary>The scene's own. It steps aside while the panel comes.</summary>
    internal SceneObject? _pauseButtonGO;

    /// <summary>None before a scene has one, and after it has gone.</summary>
    public static UIMiniGameWinPanel? Instance { get => field.Alive(); private set; }

    public event Action? OnRewardBoosted;
    public event Action? OnButtonRestartGame;
    public event Action? OnButtonGotoNextScene;

    protected override void OnInitialized()
    {
        // The newcomer gives way and returns before the base is set up, so the first panel stays
        // the one in Instance.
        if (Instance is { } other && other != this)
        {
            Owner.Destroy();
            return;
        }

        Instance = this;
        base.OnInitialized();
        ShowWinner(null);
    }

    protected override void OnDestroyed() => StopListening();

    /// <param name="onComplete">When it has arrived.</param>
    public void ShowGameOver(MiniGameResult result, Action? onComplete = null)
    {
        // Handlers left from an earlier result would otherwise be connected twice and raise each
        // event twice.
        StopListening();
        InitResultText(result);
        // The offer to boost is there only while a rewarded advertisement may be made.
        _rewardButton.Owner.Active = AdsManager.MayOffer(AdTypeFlags.Rewarded);
        Show(onComplete);
        _rewardButton.OnRewardComplete += HandleReward;
        _buttonRestartGame.OnClick += HandleRestart;
        _buttonGotoNextScene.OnClick += HandleNext;
        _rewardButton.RemoveBlocker(Owner, "< ShowGameOver >");
        // Null keeps the line's collection. This also reads the saved points again and clears what
        // was held back, so a caller who wants to hold points back must do it after ShowGameOver,
        // as MiniGameOverService does.
        _uIExperienceLine.Initialize(null);
    }

    public void InitResultText(MiniGameResult result)
    {
        // Scores of 3 and 5 give a negative lead, so false and the second player; 4 and 4 give 0,
        // so null and no winner.
        int lead = result.player1Score.CompareTo(result.player2Score);
        ShowWinner(lead == 0 ? null : lead > 0);
        _textPlayer1.Text = result.player1Score.ToString(CultureInfo.InvariantCulture);
        _textPlayer2.Text = result.player2Score.ToString(CultureInfo.InvariantCulture);
        ResetExperienceText(result.experience);
    }

    /// <summary>
    /// Rounded to whole points: 2.6 reads "+3". While the bar fills, this is called with what is
    /// still to come, so the number counts down to "+0".
    /// </summary>
    public void ResetExperienceText(float experience) => _textExperience.Text = "+" + experience.ToString("0", CultureInfo.InvariantCulture);

    protected override void PanelStartShowing() => ShowPause(false);

    protected override void PanelShown()
    {
        ShowPause(true);

        // The end of a game brings the strip back; it would lie over the buttons.
        BannerAdHandler.HideBanner();
    }

    protected override void PanelHidden()
    {
        // A panel that has been shown again by now needs the handler for its new result.
        if (!IsShown)
            _rewardButton.OnRewardComplete -= HandleReward;
    }

    /// <param name="isFirst">Nobody wins a game that ends level: no crown, and no line that names somebody.</param>
    private void ShowWinner(bool? isFirst)
    {
        // Compared with true and false one by one, since null must leave both crowns off.
        _iconWinPlayer1.Enabled = isFirst == true;
        _iconWinPlayer2.Enabled = isFirst == false;
        _winnerLine.Active = isFirst is not null;
        _textwin.Text = isFirst switch
        {
            true => LocalizationManager.GetString("player_1_wins", TextPlayer1 + TextWin),
            false => LocalizationManager.GetString("player_2_wins", TextPlayer2 + TextWin),
            null => "",
        };
    }

    private void HandleRestart()
    {
        Finish("< ButtonRestartGame_Clicked >");
        OnButtonRestartGame?.Invoke();
        // The panel may be closed before it has fully arrived, and then PanelShown would not bring
        // the pause button back.
        ShowPause(true);
    }

    private void HandleNext()
    {
        Finish("< ButtonGotoNextScene_Clicked >");
        OnButtonGotoNextScene?.Invoke();
    }

    private void HandleReward()
    {
        // Off before the event, so one result is boosted only once; the next ShowGameOver connects
        // it again.
        _rewardButton.OnRewardComplete -= HandleReward;
        _rewardButton.AddBlocker(Owner, "< ButtonRestartGame_OnRewardComplete >");
        OnRewardBoosted?.Invoke();
    }

    private void Finish(string reason)
    {
        // Before the caller raises its event, so a second click, or the other button, can't add
        // another decision.
        StopListening();
        _rewardButton.AddBlocker(Owner, reason);
    }

    private void StopListening()
    {
        _rewardButton.OnRewardComplete -= HandleReward;
        _buttonRestartGame.OnClick -= HandleRestart;
        _buttonGotoNextScene.OnClick -= HandleNext;
    }

    /// <summary>
    /// The pause button belongs to the scene and may be absent or already destroyed; then nothing
    /// happens.
    /// </summary>
    private void ShowPause(bool show) => _pauseButtonGO.Alive()?.Active = show;
}
