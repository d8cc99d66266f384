using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Marks a field that holds the key of a text.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LocalizedTextKeyAttribute : Attribute;

/// <summary>Keeps a label in the player's language.</summary>
public class LanguageTextKey : Component
{
    [LocalizedTextKey]
    internal string text_key = "";

    /// <summary>What the label says when there is no such text.</summary>
    internal string defaultValue = "";

    public void Refresh(Language any_lang)
    {
        Label label = Owner.Get<Label>()!;
        if (defaultValue.Length == 0)
            defaultValue = label.Text;
        label.Text = LocalizationManager.GetString(text_key, defaultValue);
    }

    protected override void OnEnabled()
    {
        Refresh(default);
        LocalizationManager.OnLanguageLoaded += Refresh;
    }

    protected override void OnDisabled() => LocalizationManager.OnLanguageLoaded -= Refresh;
}

/// <summary>The same for the few texts that every screen shares.</summary>
public sealed class LanguageText : Component
{
    public enum AliasNames { play_btn }

    internal AliasNames alias;

    public void Refresh(Language any_lang) => Owner.Get<Label>()!.Text = LocalizationManager.GetString(alias.ToString());

    protected override void OnEnabled()
    {
        Refresh(default);
        LocalizationManager.OnLanguageLoaded += Refresh;
    }

    protected override void OnDisabled() => LocalizationManager.OnLanguageLoaded -= Refresh;
}
