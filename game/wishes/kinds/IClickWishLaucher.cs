namespace Leaflock.Game;

/// <summary>The thing itself answers a tap: a lamp, a drawer, a window.</summary>
public interface IClickWishLaucher
{
    void StartOnClick();
}
