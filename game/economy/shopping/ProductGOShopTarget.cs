using System.Numerics;

namespace Leaflock.Game;

/// <summary>The pale ghost of something that is to be bought. A tap on it lets its cart jump up.</summary>
public sealed class ProductGOShopTarget : Component, IClickAsButtonOnMe
{
    private const float GhostAlpha = 0.5f;

    /// <summary>Nearer than all furniture, so that the cart gets the touch.</summary>
    private const float CartDepth = -1;

    internal ProductGO _productGO = null!;
    internal Sprite _mainImg = null!;
    internal Sprite? _ShopImage;
    internal ShopSceneButtonGO _shopSceneButtonGO = null!;
    internal InputListener _inputListener = null!;
    internal Collider _collider = null!;

    public ProductGO ProductGO => _productGO;

    protected override void OnConfigure()
    {
        _productGO ??= Owner.Get<ProductGO>()!;
        _shopSceneButtonGO ??= Owner.GetBelow<ShopSceneButtonGO>(alsoInactive: true)!;
        _inputListener ??= Owner.Get<InputListener>()!;
        _collider ??= Owner.Get<Collider>()!;
        foreach (Sprite picture in Owner.GetAllBelow<Sprite>(alsoInactive: true))
            Prepare(picture);

        // Nobody can use what isn't there yet.
        if (Owner.GetBelow<WishBase>(alsoInactive: true) is { } wish)
            wish.Owner.Active = false;
    }

    protected override void OnFirstFrame()
    {
        _inputListener.Enabled = true;
        _mainImg.SetColorA(GhostAlpha);
        SceneObject cart = _shopSceneButtonGO.Owner;
        cart.SetParent(null);
        cart.Position = new Vector3(cart.Place, CartDepth);
    }

    protected override void OnDestroyed()
    {
        StopAll();

        // It stands by itself, but leads nowhere without its ghost.
        if (_shopSceneButtonGO.IsAlive())
            _shopSceneButtonGO.Owner.Destroy();
    }

    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        ButtonClickSound.Play();
        _shopSceneButtonGO.HideButtonImage(false);
        _inputListener.Enabled = false;
        _collider.Enabled = false;
    }

    private void Prepare(Sprite picture)
    {
        if (picture.Owner.Name == "MainImg")
            (_mainImg ??= picture).SetColorA(GhostAlpha);
        else if (picture.Owner.Name == "Shadow")
            picture.SetColorA(0);
        else if (picture.Owner.Name == "ShopImage")
            _ShopImage = picture;
    }
}
