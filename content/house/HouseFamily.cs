using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Everybody, each at its place until the player carries it somewhere else.</summary>
public static class HouseFamily
{
    public static readonly (CharacterType Who, float X, float Y, bool LooksRight)[] AtHome =
    [
        (CharacterType.Mama, 14.7f, 13, true),
        (CharacterType.Papa, 17.8f, 10.9f, true),
        (CharacterType.Tavi, 21.6f, 15, false),
        (CharacterType.Oskolan, 13.5f, 17, true),
        (CharacterType.Welma, 17.3f, 19.6f, false),
        (CharacterType.Brann, 24, 13, false),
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
        LocPersonsHolder holder = new();
        ScenePositionSaver saver = new();
        SceneObject family = new("Family") { Components = { holder, saver, new ActiveCharacterController(), new PersonDragDisablerUponPause() } };
        foreach ((CharacterType who, float x, float y, bool looksRight) in places)
        {
            SceneObject person = People.Of(who).BuildTree();
            Vector2 place = person.Place = HousePlan.ToWorld(x, y);
            LocPersStartupPos marker = new() { _characterType = who, _lookOnRight = looksRight };
            holder._locationPersons.Add(person.Get<LocationPerson>()!);
            holder._locPersStartupPos.Add(marker);
            saver._startupPersonPositions.Add(marker);
            family.Children.Add(new SceneObject("", place.X, place.Y) { Components = { marker } });
            family.Children.Add(person);
        }

        return family;
    }
}
