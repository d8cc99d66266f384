/*
 * Makes the people of the camp: the two boys, the adults and the hero on the map. Boy wraps a
 * drawn figure in an outer object that carries place, scale and clothes, while Adult and Hero add
 * their components straight to an actor. Boy and Adult return the person component, and callers
 * reach the object through its Owner.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Who comes to the scouts' camp.</summary>
internal static class ScoutFamily
{
    /// <summary>The boys' own scale at the camp. Their figures are larger by as much as it makes them smaller.</summary>
    public const float Scale = 0.6f, Figure = 2;

    private static readonly SoundTable _steps = new() { { "", "SFX_step_grass" } };

    public static PersonDressing Boy(Character key, float x, float y, int order)
    {
        // The figure inside is drawn at 2 and the outer object scaled to 0.6, so the boy appears
        // at 2 * 0.6 = 1.2. Children of the outer object shrink too: the shine at 1.65 ends up
        // 0.99 above his place.
        SceneObject boy = Scout(key, x, y, order);
        boy.LocalScale = new Vector3(Scale, Scale, 1);
        boy.Components.Add(new Twirl());
        PersonDressing person = new()
        {
            _tieClotchElement = ScoutClothes.LooseTie, _tempTie = Garments.Element(key, ClothTypes.tie, key == Character.Osk ? "tie-2" : "tie-1"),
            _personClotchTypes = [ClothTypes.hat, ClothTypes.body], _happyAnimation = "hello+mood-happy",
        };
        boy.Components.Add(person);
        // Has to be set before the next line, which puts the same particles into the scene for the
        // person to play.
        person._tieShine = Shine();
        boy.Children.Add(new SceneObject("Shine", 0, 1.65f) { Components = { person._tieShine } });
        return person;
    }

    /// <summary>Seen only with the camera at its nearest.</summary>
    private static Particles Shine() => new()
    {
        PlayOnEnable = false, Order = 9, Burst = 9, Pictures = Effects.Drawings("sparkle", "star"), From = new Vector2(0.25f), Speed = (0.2f, 0.6f), Size = (0.07f, 0.15f), Life = (0.6f, 1.1f),
        ColorOverLife = Effects.FadeOut(Color.White),
    };

    public static PersonBase Adult(CharacterType who, Character key, float x, float y, float size, int order)
    {
        PersonBase person = new() { _characterKey = key };
        OnGrass(AdventureBoys.Actor(who, x, y, size, order)).Components.Add(person);
        return person;
    }

    /// <summary>On the map, in what he has just chosen.</summary>
    public static SceneObject Hero()
    {
        SceneObject hero = AdventureBoys.Actor(CharacterType.Tavi, 0, 0, 0.78f);
        // Same key and theme as the boy in the camp; the difference is loadOnStart, which is on
        // here and off for him.
        hero.Components.Add(Clothes(Character.Tavi, isWorn: true));
        hero.Components.Add(new FreshClothes());
        return hero;
    }

    private static SceneObject Scout(Character key, float x, float y, int order)
    {
        // Any key other than Osk gives Tavi's figure, in step with ScoutClothes.Of.
        CharacterType who = key == Character.Osk ? CharacterType.Oskolan : CharacterType.Tavi;
        SceneObject look = OnGrass(AdventureBoys.Look(who, 0, 0, Figure, order));
        look.Name = "Figure";
        SceneObject boy = new(who.ToString(), x, y)
        {
            Components = { Clothes(key, isWorn: false), new Game.Oru_Tessal.Character { _idleAnimation = AdventureBoys.Idle } },
            Children = { look },
        };
        if (key == Character.Osk)
            boy.Components.Add(new LetterFlipper());
        return boy;
    }

    /// <summary>
    /// Changes the given person and returns the same object. First throws if the figure has no
    /// PersonSounds, so it must come from AdventureBoys with one.
    /// </summary>
    private static SceneObject OnGrass(SceneObject person)
    {
        person.Components.OfType<PersonSounds>().First()._steps = _steps;
        return person;
    }

    private static AppereanceCharacter Clothes(Character key, bool isWorn) =>
        new() { characterKey = key, tematic = Tematics.scouts, baseSetup = ScoutClothes.Of(key), loadOnStart = isWorn };
}
