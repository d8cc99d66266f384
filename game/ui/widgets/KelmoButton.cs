namespace Leaflock.Game;

/// <summary>A button that may bear the sign of an advertisement.</summary>
public class KelmoButton : Component
{
    internal bool _isRewarded;
    internal SceneObject? _rewardedIcon;
    private Button? _button;
    private Image? _image;

    public event Action? OnClick;

    public Image? Icon { get => _image; set => _image = value; }

    protected override void OnInitialized()
    {
        _button = Owner.Get<Button>();
        _image = Owner.Get<Image>();
        _button?.Add(Click);
        if (_rewardedIcon.IsAlive())
            _rewardedIcon.Active = _isRewarded;
    }

    public virtual void Click() => OnClick?.Invoke();
}
