/*
 * Holds the stones and the lines, and works out from their marks whether somebody has won or the
 * board is full. Presses on the stones are gathered in Press and passed on to whoever listens, as
 * long as the round is open. Init has to run before a winner can be found, because the list of
 * lines is empty until then. Nothing about the result is stored: each question goes through the
 * lines again.
 */
using System.Numerics;

namespace Leaflock.Game.TicTacToe;

/// <summary>The board: nine stones, row by row from the upper left.</summary>
public sealed partial class TicTacToeService : Component
{
    private static readonly Vector3 _edgeOn = new(90, 0, 0);

    internal List<ButtonTicTacToe> buttons = [];
    private CompareLines[] _compareLines = [];
    private bool _subscription;

    /// <summary>Not after the round has ended.</summary>
    public event Action<ButtonTicTacToe>? OnButtonTTTPressed;

    /// <summary>Ready for another round.</summary>
    public void Init()
    {
        InitLines();
        AddSubscriptions();
        ResetAllButtons();
        HideShowBoard(true);
    }

    public void AddSubscriptions()
    {
        // Init comes again with each round. Without the flag a stone would be subscribed twice and
        // one press passed on twice.
        if (_subscription)
            return;

        _subscription = true;
        foreach (ButtonTicTacToe button in buttons)
            button.OnButtonTTTPressed += Press;
    }

    public void RemoveSubscriptions()
    {
        if (!_subscription)
            return;

        _subscription = false;
        foreach (ButtonTicTacToe button in buttons)
            button.OnButtonTTTPressed -= Press;
    }

    public void ResetAllButtons()
    {
        foreach (ButtonTicTacToe button in buttons)
        {
            button.ChengButtonStatus(0);
            button.RemoveBlocker(Owner, "no");
        }
    }

    public void BlockAllButtons()
    {
        foreach (ButtonTicTacToe button in buttons)
            button.AddBlocker(Owner, "BlockAllButtons");
    }

    public bool HaveFreeButtons()
    {
        foreach (ButtonTicTacToe button in buttons)
            if (button.index == 0)
                return true;
        return false;
    }

    /// <summary>
    /// A win ends the round with cells still free, and a full board ends it without a win.
    /// </summary>
    public bool GameIsEnded() => CheckForWinner(out _, out _) || !HaveFreeButtons();

    /// <summary>Flat as it is, it can't be seen from its edge.</summary>
    public void HideShowBoard(bool show) => Owner.LocalTurn = show ? default : _edgeOn;

    /// <param name="winnerId">The winner's mark.</param>
    /// <param name="winButtons">The line's stones in order.</param>
    public bool CheckForWinner(out int winnerId, out List<ButtonTicTacToe> winButtons)
    {
        // Rows come first, then columns, then diagonals. If one mark on cell 0 closes both 0-1-2
        // and 0-3-6, only the row is returned.
        foreach (CompareLines line in _compareLines)
        {
            if (!CompareButtons(line))
                continue;

            winnerId = buttons[line.id1].index;
            winButtons = [buttons[line.id1], buttons[line.id2], buttons[line.id3]];
            return true;
        }

        (winnerId, winButtons) = (0, []);
        return false;
    }

    /// <summary>
    /// The stones go unheard from here on, until Init or AddSubscriptions is called again.
    /// </summary>
    protected override void OnDisabled() => RemoveSubscriptions();

    private void InitLines() => _compareLines =
    [
        new(0, 1, 2), new(3, 4, 5), new(6, 7, 8),
        new(0, 3, 6), new(1, 4, 7), new(2, 5, 8),
        new(0, 4, 8), new(2, 4, 6),
    ];

    /// <summary>
    /// Three free cells are equal too, so without the test against 0 an empty row would count as
    /// won by player 0.
    /// </summary>
    private bool CompareButtons(CompareLines line) =>
        buttons[line.id1].index != 0 && buttons[line.id1].index == buttons[line.id2].index && buttons[line.id1].index == buttons[line.id3].index;

    private void Press(ButtonTicTacToe button)
    {
        // After a win some stones may still be free and would report a press, so the round is
        // checked here as well.
        if (!GameIsEnded())
            OnButtonTTTPressed?.Invoke(button);
    }
}
