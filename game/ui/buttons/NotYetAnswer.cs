namespace Leaflock.Game;

/// <summary>Clicks like any button, but as long as it can't be used it shakes its head instead.</summary>
public sealed class NotYetAnswer : Component, IPointerClick
{
    private Button _button = null!;
    private Tween? _no;

    protected override void OnConfigure() => _button = Owner.Get<Button>()!;

    public void OnPointerClick(Pointer pointer)
    {
        if (_button.Interactable)
            ButtonClickSound.Play();
        else
            _no = NotNow.Say(Owner, _no);
    }
}
