namespace Leaflock.Game;

/// <summary>Texts that move.</summary>
public static class LabelExtensions
{
    /// <summary>Shows the new text letter by letter; in place of those still to come, digits whirl by.</summary>
    public static Tween RattleTo(this SceneObject owner, Label label, string text, float seconds)
    {
        float shown = 0;
        return owner.Value(() => shown, x => label.Text = Rattled(text, (int)((shown = x) * text.Length)), 1, seconds);
    }

    private static string Rattled(string text, int shown) =>
        string.Create(text.Length, (text, shown), static (letters, told) =>
        {
            for (int i = 0; i < letters.Length; i++)
                letters[i] = i < told.shown ? told.text[i] : (char)('0' + Dice.Range(0, 10));
        });
}
