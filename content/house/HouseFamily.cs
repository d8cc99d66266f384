using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Everybody, each at its place until the player carries it somewhere else.</summary>
public static class HouseFamily
{
    /// <summary>Where nobody hides a place that is to be furnished.</summary>
    public static readonly (CharacterType Who, float X, float Y, bool LooksRight)[] AtHome =
    [
        (CharacterType.Mama, 11, 13.3f, true),
        (CharacterType.Papa, 17.2f, 9.8f, true),
        (CharacterType.Tavi, 24.6f, 16.2f, false),
        (CharacterType.Oskolan, 17.6f, 17.8f, false),
        (CharacterType.Welma, 14.3f, 20.4f, false),
        (CharacterType.Brann, 24.6f, 13.6f, false),
    ];

    public static readonly (CharacterType Who, float X, float Y, bool LooksRight)[] OnTerrace =
    [
        (CharacterType.Mama, 15, 6.2f, true),
        (CharacterType.Papa, 18.6f, 5, false),
        (CharacterType.Tavi, 13.4f, 9.4f, true),
        (CharacterType.Oskolan, 16.6f, 10.4f, false),
        (CharacterType.Welma, 19, 9, false),
        (CharacterType.Brann, 16.2f, 13.6f, true),
    ];

    public static SceneObject Build((CharacterType Who, float X, float Y, bool LooksRight)[] places)
    {
        SceneObject family = Gather(places);
        family.Components.Add(new ScenePositionSaver { _startupPersonPositions = family.GetAllBelow<LocPersStartupPos>() });
        family.Components.Add(new ActiveCharacterController());
        family.Components.Add(new PersonDragDisablerUponPause());
        return family;
    }

    /// <summary>For a visit: nobody is remembered there or sent about.</summary>
    public static SceneObject Gather((CharacterType Who, float X, float Y, bool LooksRight)[] places)
    {
        LocPersonsHolder holder = new();
        SceneObject family = new("Family") { Components = { holder } };
        foreach ((CharacterType who, float x, float y, bool looksRight) in places)
        {
            SceneObject person = People.Of(who).BuildTree();
            Vector2 place = person.Place = HousePlan.ToWorld(x, y);
            LocPersStartupPos marker = new() { _characterType = who, _lookOnRight = looksRight };
            holder._locationPersons.Add(person.Get<LocationPerson>()!);
            holder._locPersStartupPos.Add(marker);
            family.Children.Add(new SceneObject("", place.X, place.Y) { Components = { marker } });
            family.Children.Add(person);
        }

        return family;
    }
}
