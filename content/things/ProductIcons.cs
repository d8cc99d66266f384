using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The tile that stands for a piece of furniture in panels.</summary>
internal static class ProductIcons
{
    /// <summary>Laid out for lists with one every 160.</summary>
    private static readonly Vector2 _size = new(150, 153);

    /// <summary>What the player doesn't own yet: in lists of what is wished for, and in the cart. It tells its price.</summary>
    public static SceneObject Wanted(CatalogueRow row)
    {
        // Both lie in the same place; of an item's price only one is shown.
        SceneObject once = Price(out Label onceText), often = Price(out Label oftenText), shop = ShopLogo();
        SceneObject minus = Ui.Picture(UIProductCartShelfHolder.Sign, "button-minus", Area.At(1, 1, -22, -24, 50, 53));
        minus.Active = false;
        // Pale, since recommended things get the colour of their set.
        SceneObject icon = Tile(row, "tile-set", [once, often, shop], row.Price > 0 ? Area.At(0.5f, 0.5f, 0, 14, 98, 98) : Whole());
        icon.Name = $"Wanted {row.Thing}";
        icon.Components.Add(new VirtualCoinsRuleVariantUI { _goImage = once, _textMesh = onceText });
        icon.Components.Add(new ForVirualCoinsMultipleRuleVariantUI { _sprite = often.Get<Image>()!, _text = oftenText });
        icon.Get<ProductUIGO>()!._imageShopLogo = shop.Get<Image>();
        foreach (SceneObject badge in new[] { once, often, shop, minus })
            icon.Children.Add(badge);
        return icon;
    }

    /// <summary>In the inventory, where it gets the colour of its set.</summary>
    public static SceneObject Owned(CatalogueRow row)
    {
        SceneObject icon = Tile(row, RoomSets.Have(row.Thing) ? "tile-set" : "tile", [], Whole());
        icon.Components.Add(new VirtualCoinsRule());
        icon.Components.Add(new ForVirualCoinsMultipleRule());
        return icon;
    }

    /// <summary>No price needs room below it.</summary>
    private static Area Whole() => Area.At(0.5f, 0.5f, 0, 1, 114, 114);

    private static SceneObject Tile(CatalogueRow row, string tile, SceneObject[] onlyWhileWanted, Area middle)
    {
        SceneObject picture = new("Picture")
        {
            Components = { middle, new Image(row.Art) { KeepAspect = true, CatchesTouches = false } },
        };
        Particles sparks = Sparks();
        return new SceneObject(row.Thing.ToString())
        {
            Components =
            {
                Area.At(0.5f, 0.5f, 0, 0, _size.X, _size.Y), new Image("ui/" + tile), new Button(), new ButtonClickSound(),
                new Usable(), new UnlockedByDefaultRule(), new ForADSRewardedRule(), new UISelectProductByDrag(),
                new ProductUIGO
                {
                    _decorConfig = Products.Of(row.Thing), _itemImageTransform = picture.Get<Area>(), _hideOnComplete = onlyWhileWanted, _particleSystem = sparks,
                    _spriteBGDefault = Pictures.Get("ui/" + tile), _spriteBGMission = Pictures.Get("ui/tile-chosen"), _spriteBGCompleted = Pictures.Get("ui/tile-done"),
                },
            },
            Children = { picture, new("Sparks") { LocalScale = new Vector3(100), Components = { new Area(), sparks } } },
        };
    }

    private static SceneObject Price(out Label text)
    {
        SceneObject number = Ui.Text("Number", "", Area.At(0.5f, 0.5f, 18, 2, 54, 34), 28);
        text = number.Get<Label>()!;
        SceneObject tag = Ui.Picture("Price", "price-tag", Area.At(0.5f, 0, 0, 24, 104, 54));
        tag.Children.Add(number);
        return tag;
    }

    private static SceneObject ShopLogo()
    {
        SceneObject logo = Ui.Picture("Shop", "button-shop", Area.At(1, 1, -22, -24, 54, 57));
        logo.Get<Image>()!.Enabled = false;
        return logo;
    }

    /// <summary>Thrown up when it is ticked off.</summary>
    private static Particles Sparks() => new()
    {
        Pictures = Effects.Drawings("star", "sparkle"), Burst = 12, PlayOnEnable = false, Life = (0.4f, 0.8f), Speed = (0.8f, 2), Size = (0.16f, 0.34f),
        From = new Vector2(0.5f), Drag = 1,
    };
}
