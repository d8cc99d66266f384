/*
 * Makes people from templates found by address, for a scene or for a panel. A factory call looks
 * up the template, spawns an object, takes the wanted component from it and, where the person can
 * be dressed, puts the default clothes on. Calls that also take a saved look put it on afterwards,
 * on top of the defaults. A missing template or component ends in an InvalidOperationException
 * that names the address. The coroutines wait one step first and then do their work in one go.
 */
using System.Collections;
using Leaflock.Game.PhotoMakerCamera;

namespace Leaflock.Game;

/// <summary>How a kind of person shows in a panel.</summary>
public enum UICharVisibleType { ObjectInstance, Image, ImageFromCollection }

/// <summary>All kinds of person that a scene can make.</summary>
public sealed class CharacterParamsHolderSO
{
    internal List<CharacterParamsSO> _characterParamsSOs = [];

    public IReadOnlyList<CharacterParamsSO> CharacterParamsSOs => _characterParamsSOs;
}

/// <summary>How to make one kind of person.</summary>
public sealed class CharacterParamsSO
{
    internal int _index;
    internal CharacterType _characterType;
    internal CharacterGenderType _characterGenderType;
    internal string _assetAddress = "";
    internal List<ClothesParams> _defaultClothes = [];
    internal UsableParams? _usableParams;
    internal UICharVisibleType _uICharVisibleType;
    /// <summary>
    /// What GetUISprite answers for kinds other than Mama, Mama2 included. It may be null.
    /// </summary>
    internal Picture? _uiSprite;
    internal string _uiAssetAddress = "";

    public int Index => _index;
    public CharacterType CharacterType => _characterType;
    public CharacterGenderType CharacterGenderType => _characterGenderType;
    public string AssetAddress => _assetAddress;
    public UICharVisibleType UICharVisibleType => _uICharVisibleType;
    public Picture? UISprite => _uiSprite;
    public string UiAssetAddress => _uiAssetAddress;

    public UsableParams? GetParams() => _usableParams;

    public void Equip(IEquipable person)
    {
        foreach (ClothesParams item in _defaultClothes)
            person.CharacterSkinController.Equip(item);
    }

    public T GetCharacterInstance<T>() where T : class => Make<T>(_assetAddress);

    public T GetCharacterInstanceFullyEquipped<T>(RandomCharParam look) where T : class => Dressed(GetCharacterInstance<T>(), look);

    public T GetCharacterUIInstance<T>() where T : class => Make<T>(_uiAssetAddress);

    public T GetCharacterUIInstance<T>(RandomCharParam look) where T : class => Dressed(GetCharacterUIInstance<T>(), look);

    /// <summary>Makes the person even when nobody asks for it.</summary>
    public IEnumerator GetIeGetCharacterInstaneAsync<T>(Action<T>? onLoaded) where T : class
    {
        yield return null;
        T person = GetCharacterInstance<T>();
        onLoaded?.Invoke(person);
    }

    /// <summary>Gives the template's own component, not a living person.</summary>
    public IEnumerator IeGetCharacterSrcAsync<T>(Action<T>? onLoaded) where T : class
    {
        yield return null;
        // Nothing is spawned or dressed here, so a change to what the callback gets is a change to
        // the template. Without a callback the template isn't even looked up.
        onLoaded?.Invoke(Part<T>((Find(_assetAddress).Model as Component)!.Owner, _assetAddress));
    }

    public IEnumerator IeGetCharacterUIInstance<T>(Action<T>? onLoaded) where T : class
    {
        yield return null;
        // The person is an argument of the conditional call, so without a callback none is made,
        // unlike in GetIeGetCharacterInstaneAsync.
        onLoaded?.Invoke(GetCharacterUIInstance<T>());
    }

    /// <summary>Mothers were photographed when they were made.</summary>
    public Picture? GetUISprite(RandomCharParam look) => look.characterType == CharacterType.Mama
        ? SpritesRepository.GetFromRepository(CollectionType.Characters, look.index.ToString(System.Globalization.CultureInfo.InvariantCulture))
        : _uiSprite;

    public void TestSpawn() => GetCharacterInstance<Characters.Character>();

    private T Make<T>(string address) where T : class
    {
        T person = Part<T>(Find(address).SpawnObject(), address);
        if (Equipable(person) is { } equipable)
            Equip(equipable);
        return person;
    }

    // By object: a person's template is made for whoever lives with it, callers want its looks or its voice.
    private static ITemplate<object> Find(string address) =>
        Resources.Template<object>(address) ?? throw new InvalidOperationException($"There is no person {address}");

    private static T Part<T>(SceneObject person, string address) where T : class =>
        person.Get<T>() ?? throw new InvalidOperationException($"{address} has no {typeof(T).Name}");

    /// <summary>
    /// The wanted part may be equipable itself; if it isn't, its owner is searched. That way a
    /// person gets dressed even when T is some other component. Null means that there is nothing to
    /// dress, which callers accept silently.
    /// </summary>
    private static IEquipable? Equipable(object person) => person as IEquipable ?? (person as Component)?.Owner.Get<IEquipable>();

    private static T Dressed<T>(T person, RandomCharParam look) where T : class
    {
        // Runs after Make has put on the defaults; the other order would put the defaults over the
        // saved look.
        Equipable(person)?.CharacterSkinController.Equip(look);
        return person;
    }
}
