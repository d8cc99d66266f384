namespace Leaflock.Game;

/// <summary>The question in the player's language.</summary>
public sealed class TextScript : Component
{
    internal string localizationKey = RateMeModule.audioFileKelmoName;

    protected override void OnEnabled() => Owner.Get<Label>()!.Text = RateMeModule.GetLocalisedText(localizationKey);
}
