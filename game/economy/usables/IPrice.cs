namespace Leaflock.Game;

/// <summary>Something that costs coins.</summary>
public interface IPrice
{
    int Price { get; }
}
