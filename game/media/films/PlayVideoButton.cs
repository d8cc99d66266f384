/*
 * Passes a pointer click to the parameterless Click, which subclasses override to change what
 * happens.
 */
namespace Leaflock.Game;

/// <summary>A tap shows a film.</summary>
public class PlayVideoButton : PointerClickBase
{
    internal VideoHandler videoInfo = new();

    public sealed override void Click(Pointer eventData) => Click();

    public virtual void Click() => videoInfo.Play(false);
}
