namespace Leaflock.Game;

/// <summary>A button that wants to be pressed: it pops up, nods for ever, and ducks under the finger.</summary>
public sealed class ButtonAnimations : Component
{
    private const string Appearance = "appearance", Accent = "accent", Tap = "tup";

    /// <summary>With these three motions.</summary>
    internal Animator _skeletonGraphic = null!;
    internal Motion[] _motions = [];
    internal Button _buyButton = null!;

    protected override void OnConfigure()
    {
        _buyButton ??= Owner.Get<Button>()!;
        _skeletonGraphic ??= Owner.Get<Animator>() ?? Owner.Add(new Animator());
        _skeletonGraphic.Graph = new StateTable(_motions, new Host.Change(Appearance, Accent), new Host.Change(Tap, Appearance));
    }

    protected override void OnEnabled()
    {
        _buyButton.OnClick += ButtonSelect;
        _skeletonGraphic.Play(Appearance);
    }

    protected override void OnDisabled() => _buyButton.OnClick -= ButtonSelect;

    public void ButtonSelect() => _skeletonGraphic.Play(Tap);
}
