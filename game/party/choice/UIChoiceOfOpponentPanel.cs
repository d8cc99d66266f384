/*
 * Marks one of two buttons as the opponent and, on play, reports that choice together with the
 * difficulty read from the scrollbar. Showing the panel connects the handlers; playing, going back
 * or being disabled takes them off. Both opponent buttons run through Choose, which changes only
 * looks and fields, so the player can switch between them until Play raises the event.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Asks who plays on the other side: a friend, or the computer and how well.</summary>
public class UIChoiceOfOpponentPanel : UIPanelBase
{
    private const float ChosenScale = 1.1f, OtherScale = 0.9f, OtherGrey = 0.8f, ShineTime = 0.9f;

    internal UIButtonSimple _buttonVS_AI = null!;
    internal UIButtonSimple _buttonVS_Player = null!;

    /// <summary>None where there is nothing else to choose.</summary>
    internal UIButtonSimple? _buttonGoBack;

    internal UIButtonSimple _ButtonPlay = null!;
    internal UIAdjustDifficultyScrollbar _uIAdjustDifficultyScrollbar = null!;
    /// <summary>
    /// Stands until an opponent is pressed, so Play without a choice reports the computer.
    /// </summary>
    private bool _selectedAI = true;
    private bool _selected;

    /// <summary>Whether against the computer, and how difficult from 0 to 1.</summary>
    public event Action<bool, float>? OnChoiceOfOpponent;

    public event Action? OnChoiceOfOpponentAbort;

    protected override void OnDisabled() => StopListening();

    protected override void OnDestroyed() => GameAnalyticsManager.SetEmptyMinigame();

    /// <summary>It answers while it is still coming: a small child doesn't wait.</summary>
    protected override void PanelStartShowing()
    {
        // Taking the handlers off first keeps a second showing from connecting them twice, which
        // would answer each click twice.
        StopListening();
        _buttonVS_Player.OnClick += ChooseFriend;
        _buttonVS_AI.OnClick += ChooseComputer;
        _ButtonPlay.OnClick += Play;
        _buttonGoBack?.OnClick += GoBack;
        // An earlier choice keeps its look; only a panel where nothing has been chosen yet is
        // drawn neutral.
        if (_selected)
            return;

        foreach (UIButtonSimple button in (ReadOnlySpan<UIButtonSimple>)[_buttonVS_AI, _buttonVS_Player])
        {
            button.SetColorWhite();
            button.shadows!.Enabled = false;
        }
    }

    private void ChooseFriend() => Choose(_buttonVS_Player, _buttonVS_AI, vsAi: false);

    private void ChooseComputer() => Choose(_buttonVS_AI, _buttonVS_Player, vsAi: true);

    private void Choose(UIButtonSimple chosen, UIButtonSimple other, bool vsAi)
    {
        other.shadows!.Enabled = false;
        other.Owner.LocalScale = new Vector3(OtherScale);
        other.SetColorGray(OtherGrey, 1);
        chosen.shadows!.Enabled = true;
        chosen.Shine?.StartShine();
        // The lambda holds the button that was pressed, so its shine ends after 0.9 seconds even
        // if the other one has been chosen meanwhile.
        this.DelayedCall(ShineTime, () => chosen.Shine?.StopShine());
        chosen.Owner.LocalScale = new Vector3(ChosenScale);
        chosen.SetColorWhite();
        _selected = true;
        _ButtonPlay.ButtonAutoPulse?.Play();
        _selectedAI = vsAi;
    }

    private void Play()
    {
        // Off before the event, so another click while the panel hides can't report the choice
        // twice.
        StopListening();
        OnChoiceOfOpponent?.Invoke(_selectedAI, _uIAdjustDifficultyScrollbar.selectedDifficulty);
        Hide();
    }

    private void GoBack()
    {
        GameAnalyticsManager.SetEmptyMinigame();
        foreach (UIButtonSimple button in (ReadOnlySpan<UIButtonSimple>)[_buttonVS_AI, _buttonVS_Player, _ButtonPlay])
            button.Shine?.StopShine();
        _buttonVS_AI.Owner.LocalScale = _buttonVS_Player.Owner.LocalScale = Vector3.One;
        StopListening();
        Hide();
        OnChoiceOfOpponentAbort?.Invoke();
    }

    private void StopListening()
    {
        _buttonVS_Player.OnClick -= ChooseFriend;
        _buttonVS_AI.OnClick -= ChooseComputer;
        _ButtonPlay.OnClick -= Play;
        _buttonGoBack?.OnClick -= GoBack;
    }
}
