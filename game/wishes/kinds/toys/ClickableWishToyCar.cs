using System.Collections;

namespace Leaflock.Game;

/// <summary>The toy car hops, and its light flashes.</summary>
public sealed class ClickableWishToyCar : ClickableHop
{
    private const float JumpTime = 0.8f;
    private const float SquashTime = 0.5f;

    internal SceneObject _lightGO = null!;
    private Routine? _ieProces;

    public override void StartOnClick()
    {
        Stop(_ieProces);
        _ieProces = Run(IeFlash());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        LightSwich(false);
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        Land();
        Stop(_ieProces);
        LightSwich(false);
    }

    public void LightSwich(bool on) => _lightGO.Active = on;

    private IEnumerator IeFlash()
    {
        Hop();
        Sound();
        LightSwich(true);
        yield return Wait.Seconds(_jump ? JumpTime : SquashTime);
        LightSwich(false);
    }
}
