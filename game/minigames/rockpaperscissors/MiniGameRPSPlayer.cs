namespace Leaflock.Game.Mittens;

/// <summary>One side of the hedge: a mitten and the three buttons that shape it.</summary>
public sealed class MiniGameRPSPlayer : Component, IMiniGamePlayer
{
    private const int HardFrom = 15, NormalFrom = 8, Spread = 5, ManyDraws = 2;

    private static readonly RockPaperScissors[] _hands = [RockPaperScissors.Rock, RockPaperScissors.Paper, RockPaperScissors.Scissors];

    internal bool _firsPlayer;
    internal Button_RockPaperScissors[] _buttons = [];
    internal RockPaperScissorsHandAnimator _animator = null!;
    internal Sprite _hendSpriteRenderer = null!;
    internal Picture _rock = null!;
    internal Picture _paper = null!;
    internal Picture _scissors = null!;
    private int _score;
    private bool _isHuman;
    private int _aiDifficulty;
    private RockPaperScissors _outherPlayerLastSelect;
    private int _drawsInRow;
    private UIMiniGameService? _uiGameService;

    public event Action<IMiniGamePlayer>? OnScoreChange;
    public event Action<MiniGameRPSPlayer, RockPaperScissors>? OnSelected;

    /// <summary>None until there is a choice in this turn.</summary>
    public RockPaperScissors selectedHend { get; private set; }

    public RockPaperScissorsHandAnimator handAnimator => _animator;

    public int GetCurrentScore() => _score;

    public void SetUIGameService(UIMiniGameService uIMiniGameService) => _uiGameService = uIMiniGameService;

    public bool IsFirstPlayer() => _firsPlayer;

    public void ResetPlayer()
    {
        SetScore(0);
        ResetPlayerHend();
    }

    public void InitPlayerAsHuman(bool isHuman, int aiDifficulty) => (_isHuman, _aiDifficulty) = (isHuman, aiDifficulty);

    public bool IsHuman() => _isHuman;

    public void SetScore(int score)
    {
        _score = score;
        OnScoreChange?.Invoke(this);
    }

    public void ResetPlayerHend()
    {
        selectedHend = RockPaperScissors.none;
        _hendSpriteRenderer.Picture = _rock;
        ShowButtons(_isHuman);
    }

    public void HideButtons() => ShowButtons(false);

    /// <summary>The computer needs none: its own are always hidden.</summary>
    public void SetButtonsInteractable(bool interactable)
    {
        foreach (Button_RockPaperScissors button in _buttons)
        {
            button.OnClick -= Button_OnClick;
            button.Button.Interactable = interactable && _isHuman;
            if (button.Button.Interactable)
            {
                button.OnClick += Button_OnClick;
                button.Invite();
            }

            button.SetVeiled(!button.Button.Interactable && button.RPSType != selectedHend);
        }

        if (!_isHuman)
            HideButtons();
    }

    public void Button_OnClick(Button_RockPaperScissors button) => HendSelect(button.RPSType);

    public void HendSelect(RockPaperScissors hand)
    {
        _hendSpriteRenderer.Picture = GetSpriteOfType(hand);
        selectedHend = hand;
        OnSelected?.Invoke(this, hand);
        SetButtonsInteractable(false);
    }

    /// <summary>The computer's choice. The better it is, the less it follows from the last turn. Who shows the signs one after another would else draw for ever.</summary>
    public void SelectRandomHend() => HendSelect(Dice.Range(_aiDifficulty - Spread, _aiDifficulty + Spread) switch
    {
        _ when _drawsInRow >= ManyDraws => SelectHendHard(_hands),
        >= HardFrom => SelectHendHard(_hands),
        >= NormalFrom => SelectHendNormal(_hands),
        _ => SelectHendEasy(_hands),
    });

    public RockPaperScissors SelectHendHard(RockPaperScissors[] hands) => hands.GetRandomElement();

    /// <summary>Beats who shows the same again.</summary>
    public RockPaperScissors SelectHendNormal(RockPaperScissors[] hands) => _outherPlayerLastSelect switch
    {
        RockPaperScissors.none or RockPaperScissors.Rock => RockPaperScissors.Paper,
        RockPaperScissors.Paper => RockPaperScissors.Scissors,
        RockPaperScissors.Scissors => RockPaperScissors.Rock,
        _ => hands.GetRandomElement(),
    };

    /// <summary>Loses to who shows the same again, as small children do.</summary>
    public RockPaperScissors SelectHendEasy(RockPaperScissors[] hands) => _outherPlayerLastSelect switch
    {
        RockPaperScissors.none or RockPaperScissors.Rock => RockPaperScissors.Scissors,
        RockPaperScissors.Paper => RockPaperScissors.Rock,
        RockPaperScissors.Scissors => RockPaperScissors.Paper,
        _ => hands.GetRandomElement(),
    };

    public void OutherPlayerSelect(RockPaperScissors hand) =>
        (_outherPlayerLastSelect, _drawsInRow) = (hand, MiniGameRPSState_Turn.DetermineWinner(hand, selectedHend) == 0 ? _drawsInRow + 1 : 0);

    public Picture GetSpriteOfType(RockPaperScissors hand) => hand switch
    {
        RockPaperScissors.Scissors => _scissors,
        RockPaperScissors.Paper => _paper,
        _ => _rock,
    };

    private void ShowButtons(bool show)
    {
        foreach (Button_RockPaperScissors button in _buttons)
        {
            button.Owner.Active = show;
            button.SetVeiled(!button.Button.Interactable && button.RPSType != selectedHend);
        }
    }
}
