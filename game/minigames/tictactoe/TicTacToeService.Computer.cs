/*
 * Picks a free stone for the computer but leaves laying the mark to the caller. A throw of chance
 * first decides between any free stone and a fixed order: finish its own line, block the other
 * player's, then centre, corner, edge. It reads the same stones and lines as the rest of the
 * service, so Init must have filled the lines before a win or a block can be found.
 */
namespace Leaflock.Game.TicTacToe;

/// <summary>How the computer chooses its stone. It always has the second player's marks.</summary>
public sealed partial class TicTacToeService
{
    private const int Center = 4, Own = 2, Other = 1;
    private static readonly int[] _corners = [0, 2, 6, 8];
    private static readonly int[] _edges = [1, 3, 5, 7];

    /// <param name="difficulty">How often it thinks, from 0 to 1; else it takes any stone.</param>
    public ButtonTicTacToe? FindeButtonForAI(float difficulty)
    {
        // At difficulty 0.25 a throw of 0.6 takes any free stone, while 0.1 goes on to the steps
        // below.
        if (Dice.Share() >= difficulty && TryGetRandomButton(out ButtonTicTacToe? any))
            return any;
        if (TryFindLineToWin(Own, out ButtonTicTacToe? win))
            return win;
        // Comes after the own win, since a finished line ends the round and leaves nothing to
        // block.
        if (TryFindLineToWin(Other, out ButtonTicTacToe? block))
            return block;
        return TryFindeButtonToPlase(out ButtonTicTacToe? place) ? place : null;
    }

    private bool TryGetRandomButton(out ButtonTicTacToe? button) =>
        (button = buttons.Where(static one => one.index == 0).PickRandomSingle()) is not null;

    /// <summary>The free stone of a line that has two such marks.</summary>
    private bool TryFindLineToWin(int mark, out ButtonTicTacToe? button)
    {
        foreach (CompareLines line in _compareLines)
        {
            (ButtonTicTacToe a, ButtonTicTacToe b, ButtonTicTacToe c) = (buttons[line.id1], buttons[line.id2], buttons[line.id3]);
            // Each cell is tried as the gap. For mark 2 and cells 2, 0, 2 the first test fails and
            // the second returns b.
            button = Missing(a, b, c) ?? Missing(a, c, b) ?? Missing(b, c, a);
            if (button is not null)
                return true;
        }

        button = null;
        return false;

        ButtonTicTacToe? Missing(ButtonTicTacToe one, ButtonTicTacToe two, ButtonTicTacToe third) =>
            one.index == mark && two.index == mark && third.index == 0 ? third : null;
    }

    private bool TryFindeButtonToPlase(out ButtonTicTacToe? button)
    {
        // Ordered by the lines through a cell: four for the centre, three for a corner, two for an
        // edge.
        button = buttons[Center].index == 0 ? buttons[Center] : AnyFree(_corners) ?? AnyFree(_edges);
        return button is not null;
    }

    private ButtonTicTacToe? AnyFree(int[] cells) => cells.Select(cell => buttons[cell]).Where(static one => one.index == 0).PickRandomSingle();
}
