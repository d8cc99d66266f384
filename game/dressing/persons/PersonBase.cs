/*
 * Gathers the parts of one person and passes on taps on him. Drawing order is asked for through a
 * static event: AskOrder reaches every enabled person, and only the one whose key matches changes
 * his order.
 */
namespace Leaflock.Game;

/// <summary>Somebody in a dressing room: figure, clothes and how he moves, under one name.</summary>
public class PersonBase : Component, IPointerDown
{
    internal BoxCollider? _boxCollider;
    internal FigurePuppet _skeletonAnimation = null!;
    internal AppereanceCharacter? _appereanceCharacter;
    internal Oru_Tessal.Character _character = null!;
    internal DressingUp.Character _characterKey;
    internal Visual _meshRenderer = null!;

    /// <summary>Who shall be drawn before or behind the others.</summary>
    public static event Action<int, DressingUp.Character>? OnChangeOrder;

    public event Action<PersonBase>? OnMouseBDown;

    public FigurePuppet GetPersonAnimation => _skeletonAnimation;

    public AppereanceCharacter? GetAppereanceCharacter => _appereanceCharacter;

    public Oru_Tessal.Character GetCharacter => _character;

    /// <summary>
    /// The key of the clothes wins; the person's own field counts only where there are none.
    /// </summary>
    public DressingUp.Character GetCharacterKey => _appereanceCharacter?.GetCharacterKey ?? _characterKey;

    public static void AskOrder(int order, DressingUp.Character character) => OnChangeOrder?.Invoke(order, character);

    public void ChangeOrder(int order, DressingUp.Character character)
    {
        if (character == GetCharacterKey)
            _meshRenderer.Order = order;
    }

    public void OnPointerDown(Pointer pointer) => OnMouseBDown?.Invoke(this);

    protected override void OnConfigure()
    {
        // Only what is still null is looked up, so parts set beforehand stay. Those below the
        // owner are found even while switched off.
        _boxCollider ??= Owner.Get<BoxCollider>();
        _skeletonAnimation ??= Owner.GetBelow<FigurePuppet>(alsoInactive: true)!;
        _appereanceCharacter ??= Owner.GetBelow<AppereanceCharacter>(alsoInactive: true);
        _character ??= Owner.GetBelow<Oru_Tessal.Character>(alsoInactive: true)!;
        _meshRenderer ??= Owner.GetBelow<Figure>(alsoInactive: true)!;
    }

    protected override void OnEnabled()
    {
        // Copies the key in use into the field, so that both agree from here on.
        _characterKey = GetCharacterKey;
        OnChangeOrder += ChangeOrder;
    }

    /// <summary>
    /// The event is static and would otherwise keep calling, and holding on to, a disabled person.
    /// </summary>
    protected override void OnDisabled() => OnChangeOrder -= ChangeOrder;
}
