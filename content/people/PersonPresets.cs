using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Every kind of person that a scene or a panel can make. They bring their own clothes.</summary>
public static class PersonPresets
{
    public static readonly Asset<CharacterParamsHolderSO> Asset = new("Configs/CharacterParamsHolderSO", static () => new CharacterParamsHolderSO
    {
        _characterParamsSOs = [.. People.All.Select(static (person, index) => Preset(index, person.Model.Character))],
    });

    private static CharacterParamsSO Preset(int index, Game.Characters.Character person) => new()
    {
        _index = index, _characterType = person.CharacterType, _characterGenderType = person.CharacterGenderType,
        _assetAddress = $"People/{person.CharacterType}", _uiAssetAddress = PanelPeople.PathOf(person.CharacterType),
        _uICharVisibleType = UICharVisibleType.ObjectInstance,
    };
}
