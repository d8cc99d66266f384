namespace Leaflock.Host;

/// <summary>A switch with a mark. In a group, switching one on switches the others off.</summary>
public sealed class Toggle : Control, IPointerClick
{
    private bool _isOn;
    private ToggleGroup? _group;

    /// <summary>Shown only while it is on.</summary>
    public SceneObject? Mark { get; set; }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Members.Remove(this);
            _group = value;
            _group?.Members.Add(this);
        }
    }

    public bool IsOn { get => _isOn; set => Set(value); }

    public event Action<bool>? OnChanged;

    /// <summary>The last one of a group that needs one stays on.</summary>
    public void Set(bool on, bool silently = false)
    {
        if (on == _isOn || !on && _group is { MayBeAllOff: false } && _group.IsAlive())
            return;

        // First the others: whoever listens finds one toggle on, not two.
        if (on && _group.IsAlive())
            foreach (Toggle other in _group.Members.ToArray())
                if (other != this)
                    other.Turn(false, silently);
        Turn(on, silently);
    }

    public void OnPointerClick(Pointer pointer)
    {
        if (CanBeUsed)
            Set(!_isOn);
    }

    protected internal override void OnConfigure()
    {
        base.OnConfigure();
        ShowMark();
    }

    protected internal override void OnDestroyed() => Group = null;

    private void Turn(bool on, bool silently)
    {
        if (_isOn == on)
            return;

        _isOn = on;
        ShowMark();
        if (!silently)
            OnChanged?.Invoke(on);
    }

    private void ShowMark()
    {
        if (Mark.IsAlive())
            Mark.Active = _isOn;
    }
}
