/*
 * Passes a press on to the Usable of the same object with two callbacks: the first raises
 * OnSuccessUse, the second does nothing.
 */
namespace Leaflock.Game;

/// <summary>A button that may have to be paid for.</summary>
public class UIButtonUsable : UIButtonBase, IUsableItem, IUsableParamsHandler
{
    internal string _id = "";
    internal Usable _usable = null!;
    internal UsableType _type;

    public event Action? OnSuccessUse;

    public UsableType UsableType => _type;

    public string Id => _id;

    public IUsableItem GetParams() => this;

    public override void ButtonPressed() => _usable.TryToUse(() => OnSuccessUse?.Invoke(), static () => { });

    protected override void OnConfigure()
    {
        base.OnConfigure();
        // A Usable that was already assigned is kept; the owner is searched only when there is
        // none.
        _usable ??= Owner.Get<Usable>()!;
    }

    protected override void OnFirstFrame() => _usable.Refresh();
}
