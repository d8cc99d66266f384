using System.Globalization;

namespace Leaflock.Game;

/// <summary>A piece of clothing on offer. What costs something is bought once, for everybody and for ever.</summary>
public sealed class ClothElementData
{
    public const string PREFS_UNLOCKED_KEY = "unlocked_cloth";
    private const char Separator = '|';

    /// <summary>Its own among all that cost something.</summary>
    internal int index;
    internal Picture? icon;
    internal ClothElement clothElement = null!;
    internal int price;
    internal bool isPaid;

    public Picture? GetIcon => icon;
    public ClothElement GetClothElement => clothElement;
    public int GetPrice => price;
    public bool IsPaid => isPaid;

    public bool IsLocked => isPaid && !Bought().Contains(Name);

    private string Name => index.ToString(CultureInfo.InvariantCulture);

    /// <summary>Without effect on what costs nothing.</summary>
    public void Locking(bool isLock)
    {
        List<string> bought = Bought();
        if (!isPaid || !isLock && bought.Contains(Name))
            return;

        if (isLock)
            bought.Remove(Name);
        else
            bought.Add(Name);
        Prefs.SetString(PREFS_UNLOCKED_KEY, string.Join(Separator, bought));
    }

    /// <summary>An empty list begins with an empty name, and stays so.</summary>
    private static List<string> Bought() => [.. Prefs.GetString(PREFS_UNLOCKED_KEY).Split(Separator)];
}
