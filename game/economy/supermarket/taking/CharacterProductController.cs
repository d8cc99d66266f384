namespace Leaflock.Game;

/// <summary>Who shops for the family, with the list of what to get.</summary>
public sealed class CharacterProductController : Component
{
    internal List<ProductSO> _wantedProductSOs = [];

    /// <summary>One taken twice is in it twice.</summary>
    private readonly List<ProductSO> _collectedProductSOs = [];

    public Characters.Character Character { get; private set; } = null!;

    protected override void OnInitialized() => Character = Owner.Get<Characters.Character>()!;

    public void Init(List<ProductSO> wanted) => _wantedProductSOs = wanted;

    public bool IsWanted(ProductSO product) => _wantedProductSOs.Contains(product);

    public bool IsCollected(ProductSO product) => _collectedProductSOs.Contains(product);

    public void Collect(ProductSO product) => _collectedProductSOs.Add(product);

    public bool IsCollectAll() => _wantedProductSOs.TrueForAll(IsCollected);
}
