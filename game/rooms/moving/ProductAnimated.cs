namespace Leaflock.Game.CustomProducts;

/// <summary>
/// Furniture that moves when somebody plays with it. Wishes say what happens, the thing's own motions how that looks and
/// sounds: each call on their time line is one of <see cref="ThingSounds"/>.
/// </summary>
public abstract class ProductAnimated : Component
{
    public const string START = "Start";
    public const string CLICKABLE = "Clickable";
    public const string FULLANIM = "FullAnim";
    public const string OPEN = "Open";
    public const string CLOSE = "Close";
    public const string SHADOW = "Shadow";

    internal Animator _animator = null!;
    private ThingSounds? _sounds;

    protected override void OnConfigure() => _animator ??= Owner.Get<Animator>()!;

    protected override void OnInitialized() => _sounds = Owner.Get<ThingSounds>();

    protected override void OnEnabled() => _animator.OnEvent += HandleCall;

    protected override void OnDisabled() => _animator.OnEvent -= HandleCall;

    protected virtual void HandleCall(string call) => _sounds?.Call(call);

    protected void Set(string parameter, bool on) => _animator.SetBool(parameter, on);

    /// <summary>At rest at once, whatever it was doing.</summary>
    protected void Rest(string idle, params ReadOnlySpan<string> parameters)
    {
        _animator.Play(idle);
        foreach (string parameter in parameters)
            Set(parameter, false);
    }
}
