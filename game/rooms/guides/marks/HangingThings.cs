namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Windows and pictures on the walls of a room. They go pale with the wall, or they would hang in the air.</summary>
/// <param name="usual">How strong each part is before a wall of it goes pale; all walls share it, as things change their place.</param>
internal sealed class HangingThings(Dictionary<Sprite, float> usual)
{
    private readonly List<Sprite> _parts = [];
    private readonly List<Tween> _fades = [];

    /// <param name="always">Parts of the wall itself.</param>
    public void Find(RoomType room, IEnumerable<Sprite> always)
    {
        _parts.Clear();
        _parts.AddRange(always);
        foreach (ProductGO product in RoomDecorController.Instance.Alive()?.ProductGOs ?? [])
            if (product.IsAlive() && product.ProductSO is { FurnitureType: FurnitureType.Window or FurnitureType.Picture } && RoomOf(product) == room)
                product.Owner.GetAllBelow(alsoInactive: true, _parts);
        foreach (Sprite part in _parts)
            usual.TryAdd(part, part.Tint.A);
    }

    /// <param name="share">Of their usual strength.</param>
    public void Fade(float share, float seconds)
    {
        _fades.ForEach(static fade => fade.Kill());
        _fades.Clear();
        foreach (Sprite part in _parts)
            if (part.IsAlive())
                _fades.Add(part.FadeTo(usual[part] * share, seconds).Eased(Ease.Linear));
    }

    /// <summary>Windows belong to no surface when their wall has room for nothing else.</summary>
    private static RoomType RoomOf(ProductGO product) =>
        product.ProductParamSE.roomType is not RoomType.None and var room ? room : product.ProductSO!.RoomTypes.FirstOrDefault();
}
