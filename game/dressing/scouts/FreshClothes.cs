namespace Leaflock.Game;

/// <summary>Puts on what was chosen last, each time when somebody is shown.</summary>
public sealed class FreshClothes : Component
{
    private AppereanceCharacter _appearance = null!;

    protected override void OnInitialized() => _appearance = Owner.Get<AppereanceCharacter>()!;

    protected override void OnEnabled()
    {
        // Before that it dresses by itself.
        if (_appearance.curSetup.Length == 0)
            return;

        _appearance.curSetup = _appearance.LoadSetupFromPrefs();
        _appearance.Dress();
    }
}
