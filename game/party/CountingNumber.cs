using System.Numerics;

namespace Leaflock.Game;

/// <summary>A number of the score hops when it grows, so that a child sees which one it was.</summary>
public sealed class CountingNumber : Component
{
    private const float Largest = 1.3f, Half = 0.125f;

    private Label _label = null!;
    private string _shown = "";

    protected override void OnFirstFrame()
    {
        _label = Owner.Get<Label>()!;
        _shown = _label.Text;
    }

    protected override void OnLateFrame()
    {
        if (_label.Text == _shown)
            return;

        _shown = _label.Text;
        if (_shown == "0")
            return;

        Owner.KillTweens();
        Owner.LocalScale = Vector3.One;
        Owner.ScaleTo(Largest, Half).Loops(2, LoopKind.BackAndForth);
    }
}
