namespace Leaflock.Host;

/// <summary>Time that passes: for calls that come later, and gaps in a sequence.</summary>
internal sealed class Pause(SceneObject owner, float seconds) : Tween(owner, seconds)
{
    private protected override void Show(int round, float share) { }
}
