namespace Leaflock.Game;

/// <summary>Hangs a ring over each job that goes on by itself.</summary>
public sealed class AutoWishViewFactory : MonoSingleton<AutoWishViewFactory>
{
    private const string AutoWishViewPrefabPath = "AutoWishView";

    private ITemplate<AutoWishView> _prefab = null!;

    protected override void OnAwake() => _prefab = Resources.Template<AutoWishView>(AutoWishViewPrefabPath)!;

    public void CreateAutoWishView(AutoWishViewConfig config, WishBase wish)
    {
        // Beside the wish, not below it: its circle has shrunk to nothing by now.
        AutoWishView view = _prefab.Spawn();
        view.Owner.Position = wish.Owner.Position + config.RootPosition;
        view.Show(wish);
    }
}
