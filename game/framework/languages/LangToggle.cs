using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Switched on, it chooses its language.</summary>
public sealed class LangToggle : Component
{
    internal Language lang;

    public void OnValueChanged(bool enabled)
    {
        if (enabled)
            SetLanguage(lang);
    }

    protected override void OnInitialized()
    {
        if (!IsAvailable(lang))
        {
            Owner.Active = false;
            return;
        }

        if (Owner.Get<Toggle>() is not { } toggle)
            return;

        // First the state, then the ears: showing the language must not choose it.
        if (lang == GetLanguage())
            toggle.Set(true);
        toggle.OnChanged += OnValueChanged;
    }

    protected override void OnEnabled()
    {
        LocalizationManager.OnLanguageLoaded += ShowChoice;
        ShowChoice(GetLanguage());
    }

    protected override void OnDisabled() => LocalizationManager.OnLanguageLoaded -= ShowChoice;

    /// <summary>A language that couldn't be had leaves the choice with the old one.</summary>
    private void ShowChoice(Language loaded)
    {
        if (loaded == lang)
            Owner.Get<Toggle>()?.Set(true, silently: true);
    }
}
