namespace Leaflock.Content;

/// <summary>What can be done with some things that are used alike.</summary>
internal sealed record ThingUse(Action<ThingMaker> Add, params Thing[] Things)
{
    /// <summary>Whether somebody may ask for it in a thought cloud. Not what refuses some of the family: they would wish for what they can't do.</summary>
    public bool IsWished { get; init; } = true;
}

/// <summary>What can be done with the furniture. Each room has a file of its own.</summary>
internal static class ThingUses
{
    private static readonly ILookup<Thing, ThingUse> _all =
        new[]
        {
            BathroomThings.All, KitchenThings.All, HallThings.All, HallwayThings.All, HobbyThings.All, BedroomThings.All, GardenThings.All, Pools.All, CarriedToys.All,
            Windows.All, Swings.All, MovingToys.All, Playground.All, ToyThings.All, MovingFittings.All,
            Beds.All, Lamps.All, Machines.All, Televisions.All,
            Drawers.All, Cots.All, RestingPlaces.All, SmallPleasures.All,
            CookingThings.All, TableThings.All, GrowingThings.All, Consoles.All,
        }
        .SelectMany(static room => room)
        .SelectMany(static use => use.Things, static (use, thing) => (thing, use))
        .ToLookup(static pair => pair.thing, static pair => pair.use);

    /// <summary>None for what nobody can use yet.</summary>
    public static IEnumerable<Action<ThingMaker>> Of(Thing thing) => _all[thing].Select(static use => use.Add);

    public static bool IsWished(Thing thing) => _all[thing].Any() && _all[thing].All(static use => use.IsWished);
}
