/*
 * Gathers the components of a person or animal in one place, so that others can reach them through
 * its properties. OnConfigure fills the fields that nobody has set, OnInitialized looks up the
 * rest, and what the owner lacks stays null. Player and Cat add nothing of their own and differ
 * only by type.
 */
namespace Leaflock.Game.Characters;

/// <summary>A person: who it is, and the way to everything it can do.</summary>
public abstract class Character : Component, IEquipable
{
    internal CharacterType _characterType;
    internal CharacterGenderType _characterGenderType;
    internal CharacterAnimations _characterAnimations = null!;
    internal CharacterSkinController _characterSkinController = null!;
    internal CloudWish? _cloudWish;

    /// <summary>Only people in panels have none: they never leave their place.</summary>
    internal CharacterMovement? _characterMovement;
    internal List<ItemHolder> _itemHolders = [];
    internal CharacterMask? _characterMask;
    internal CharacterPointer? _characterPointer;
    internal InputServiceHandler? _inputServiceHandler;
    internal MissionPersonTimer? _missionPerson;
    /// <summary>
    /// This and the two below can't be set from outside; they are null until OnInitialized has run,
    /// and after it if the owner has no such component.
    /// </summary>
    private Voice? _voice;
    private SortingGroup? _sortingGroup;
    private IRoomTypeHandler? _iRoomTypeHandler;

    public CharacterType CharacterType => _characterType;
    public CharacterGenderType CharacterGenderType => _characterGenderType;
    /// <summary>
    /// The mark only quiets the compiler: for someone without movement this still returns null, so
    /// callers must know whom they ask.
    /// </summary>
    public CharacterMovement CharacterMovement => _characterMovement!;
    public CharacterAnimations CharacterAnimations => _characterAnimations;
    /// <summary>
    /// A derived class can hand out another controller, so code that reads the field directly may
    /// see a different one.
    /// </summary>
    public virtual CharacterSkinController CharacterSkinController => _characterSkinController;
    public CloudWish? CloudWish => _cloudWish;
    public MissionPersonTimer? MissionPerson => _missionPerson;
    public SortingGroup? SortingGroup => _sortingGroup;
    public Voice? Voice => _voice;
    public CharacterMask? CharacterMask => _characterMask;
    public CharacterPointer? CharacterPointer => _characterPointer;
    public InputServiceHandler? InputServiceHandler => _inputServiceHandler;
    public IRoomTypeHandler? IRoomTypeHandler => _iRoomTypeHandler;
    public BoneFollowerHolder? BoneFollowerHolder { get; set; }

    protected override void OnConfigure()
    {
        // What was set beforehand is kept, and only gaps are filled from the owner. The mark on
        // this line and the next means that these two are expected to be there.
        _characterAnimations ??= Owner.Get<CharacterAnimations>()!;
        _characterSkinController ??= Owner.Get<CharacterSkinController>()!;
        _characterMovement ??= Owner.Get<CharacterMovement>();
        // Looked for below the owner and among inactive objects too, since a cloud may be hidden
        // at this time.
        _cloudWish ??= Owner.GetBelow<CloudWish>(alsoInactive: true);
        _characterMask ??= Owner.Get<CharacterMask>();
        _characterPointer ??= Owner.Get<CharacterPointer>();
        _inputServiceHandler ??= Owner.Get<InputServiceHandler>();
        _missionPerson ??= Owner.Get<MissionPersonTimer>();
        BoneFollowerHolder ??= Owner.Get<BoneFollowerHolder>();
        // A list filled beforehand is taken as complete; nothing is added to it. Otherwise holders
        // that are switched off are found as well.
        if (_itemHolders.Count == 0)
            Owner.GetAllBelow(alsoInactive: true, _itemHolders);
    }

    protected override void OnInitialized()
    {
        _sortingGroup = Owner.Get<SortingGroup>();
        _voice = Owner.Get<Voice>();
        // Found by its interface, so any component of the owner that implements it will do.
        _iRoomTypeHandler = Owner.Get<IRoomTypeHandler>();
    }

    public void SetSortingOrder(int value)
    {
        // Without a sorting group, or before OnInitialized, the value is dropped and not
        // remembered for later.
        if (_sortingGroup is not null)
            _sortingGroup.Order = value;
    }

    /// <summary>None when the person has no such hand.</summary>
    public ItemHolder? GetItemHolder(ItemHolderType type)
    {
        // If two holders have the same type, the first in the list is returned.
        foreach (ItemHolder holder in _itemHolders)
            if (holder.ItemHolderType == type)
                return holder;
        return null;
    }

    /// <summary>
    /// Switches the whole owner, and so everything that hangs on it, not just this component.
    /// </summary>
    public void Activate(bool activate) => Owner.Active = activate;
}

/// <summary>A member of the family.</summary>
public sealed class Player : Character;

/// <summary>An animal that lives with the family.</summary>
public sealed class Cat : Character;
