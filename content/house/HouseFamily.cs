using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Everybody at home, each at its place until the player carries it somewhere else.</summary>
public static class HouseFamily
{
    private static readonly (CharacterType Who, float X, float Y, bool LooksRight)[] _places =
    [
        (CharacterType.Mama, 14.7f, 13, true),
        (CharacterType.Papa, 17.8f, 10.9f, true),
        (CharacterType.Tavi, 21.6f, 15, false),
        (CharacterType.Oskolan, 13.5f, 17, true),
        (CharacterType.Welma, 17.3f, 19.6f, false),
        (CharacterType.Brann, 24, 13, false),
    ];

    public static SceneObject Build()
    {
        LocPersonsHolder holder = new();
        ScenePositionSaver saver = new();
        SceneObject family = new("Family") { Components = { holder, saver, new ActiveCharacterController(), new PersonDragDisablerUponPause() } };
        foreach ((CharacterType who, float x, float y, bool looksRight) in _places)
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
