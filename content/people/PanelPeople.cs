/*
 * Builds the six family members for UI panels, each from a template under its own People/Panel
 * path. Guest calls Build, Build finds a template by the end of its path and makes the tree, and
 * the template's lambda sets up rig, clothes and type. People.Rig is asked for inside that lambda,
 * so listing the templates does not load the skeleton.
 */
using Leaflock.Game;
using Leaflock.Game.Characters;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The family as panels show it: dressed as at home, and with nothing that only a room needs.</summary>
public static class PanelPeople
{
    public static IReadOnlyList<Template<Character>> All { get; } =
    [
        Person(CharacterType.Mama, CharacterGenderType.Other), Person(CharacterType.Papa, CharacterGenderType.Other),
        Person(CharacterType.Tavi, CharacterGenderType.Boy_8), Person(CharacterType.Oskolan, CharacterGenderType.Boy_8),
        Person(CharacterType.Welma, CharacterGenderType.Girl_8), Person(CharacterType.Brann, CharacterGenderType.Boy_8),
    ];

    /// <summary>
    /// PersonPresets takes its _uiAssetAddress from here, so a change of the path reaches both.
    /// </summary>
    public static string PathOf(CharacterType type) => $"People/Panel/{type}";

    /// <summary>Comes along with a panel and waves.</summary>
    public static SceneObject Guest(string name, Area foot, float scale, UIPanelBase panel)
    {
        // The one tree serves as child and as _content, so OnlyWhileShown is given the person and
        // not the wrapper that carries it.
        SceneObject person = Build(name, scale);
        return new SceneObject(name + " looks over")
        {
            Components = { foot, new UIPanelGuest { _panel = panel }, new OnlyWhileShown { _panel = panel, _content = person } },
            Children = { person },
        };
    }

    /// <summary>Stands on the middle of what it is put into.</summary>
    public static SceneObject Build(string name, float scale)
    {
        // Takes the bare name: "Mama" matches People/Panel/Mama. Upper and lower case must fit,
        // and First throws when no path ends so.
        SceneObject person = All.First(person => person.Path.EndsWith(name, StringComparison.Ordinal)).BuildTree();
        person.Get<FigureElement>()!.Scale = scale;
        person.LocalPlace = default;
        return person;
    }

    private static Template<Character> Person(CharacterType type, CharacterGenderType group) => new(PathOf(type), () =>
    {
        string name = type.ToString();
        Rig rig = new(People.Rig, name) { View = RigView.Front };
        rig.Play(0, PersonMotions.Idle, loop: true);
        return new SceneObject(name)
        {
            Components =
            {
                Area.At(0.5f, 0, 0, 0, 0, 0),
                new FigureElement { Rig = rig, CatchesTouches = false },
                new CharacterAnimationUI { _animSO = PersonTable.Asset },
                new UIGraphicCustomOverride(),
                new CharacterSkinController
                {
                    _characterType = type, _StartupEquipType = StartupEquipType.TryLoadOrDefault,
                    _defaultClothesParams = Wardrobe.Of(name, SuitCathegory.Default),
                },
                new Game.Characters.Player { _characterType = type, _characterGenderType = group },
                new CharacterUIFreezeController(),
            },
        };
    });
}
