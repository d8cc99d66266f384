namespace Leaflock.Game;

/// <summary>Calls the OK button with every click. For trying it out.</summary>
public sealed class ButtonOnRope : Component
{
    private const string ShowParameter = "Show";

    internal Animator _animator = null!;
    internal MoveButtonOnRope _moveButton = null!;

    public void Show() => _animator.SetBool(ShowParameter, true);

    public void Click() => _animator.SetBool(ShowParameter, false);

    public void Hided() { }

    protected override void OnFrame()
    {
        if (Stage.Current.Input.MouseDown)
            _moveButton.ShowButton(true);
    }
}
