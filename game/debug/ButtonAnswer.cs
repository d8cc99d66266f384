using System.Collections;

namespace Leaflock.Game;

/// <summary>For a moment a tester's button tells what it did, where nothing else on the screen would.</summary>
public sealed class ButtonAnswer : Component
{
    private const float Shown = 1.5f;

    private Label _label = null!;
    private string _usual = "";

    public static void Show(SceneObject button, string text) =>
        (button.Get<ButtonAnswer>() ?? button.Add(new ButtonAnswer())).Show(text);

    protected override void OnDisabled() => _label.Text = _usual;

    private void Show(string text)
    {
        if (_usual.Length == 0)
            (_label, _usual) = (Owner.GetBelow<Label>()!, Owner.GetBelow<Label>()!.Text);
        StopAll();
        _label.Text = text;
        Run(IeShow());
    }

    private IEnumerator IeShow()
    {
        // Real time: testers stop the game's.
        yield return Wait.RealSeconds(Shown);
        _label.Text = _usual;
    }
}
