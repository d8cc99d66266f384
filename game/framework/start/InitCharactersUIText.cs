/*
 * Adds a dot to the label every 0.2 seconds and starts over after three, for as long as the
 * coroutine runs.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>"Loading . . ." whose dots come one after another.</summary>
public sealed class InitCharactersUIText : Component
{
    private const int DotsLength = 6;
    private static readonly Wait Pause = Wait.Seconds(0.2);

    internal string _defText = "Loading";
    private Label _text = null!;

    protected override void OnInitialized() => _text = Owner.Get<Label>()!;

    protected override void OnFirstFrame() => Run(IeDots());

    private IEnumerator IeDots()
    {
        while (true)
        {
            yield return Pause;
            _text.Text += " .";
            // "Loading" has 7 characters, so the limit is 13. The text grows to 9, 11 and 13; the
            // fourth dot makes 15 and is reset in the same step.
            if (_text.Text.Length > _defText.Length + DotsLength)
                _text.Text = _defText;
        }
    }
}
