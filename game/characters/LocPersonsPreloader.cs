namespace Leaflock.Game;

/// <summary>Persons that are handed from one scene to the next. Usually nobody is.</summary>
public sealed partial class LocPersonsPreloader : Component
{
    public static readonly IReadOnlyList<string> Characters = ["Mama", "Oskolan", "Papa", "Tavi"];

    private static List<LocationPerson>? _locPersons;

    public static List<LocationPerson> LocPersons => _locPersons ??= [];

    /// <summary>Asked once, while the loading bar of the first start runs.</summary>
    public static void Preload() { }
}

/// <summary>Marks a person that belongs to a location.</summary>
public sealed class LocationPersonOnSceneLoadRegistrator : Component;
