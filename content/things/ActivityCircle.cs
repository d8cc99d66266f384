using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The green circle beside a thing. Who is put down there uses the thing.</summary>
internal static class ActivityCircle
{
    /// <summary>On the carpets, below everything that stands.</summary>
    private const int Order = 5;

    public static void Draw(SceneObject circle, WishBase wish)
    {
        Sprite near = Lying(), far = Lying();
        near.Enabled = false;
        circle.Children.Add(new SceneObject("Far") { Components = { far } });
        circle.Children.Add(new SceneObject("Near") { Components = { near } });
        circle.Add(new WishDragZone
        {
            _wish = wish, _spriteFar = far, _spriteClothest = near,
            _dragZoneTypeParams =
            [
                new DragZoneTypeParams
                {
                    dragZoneType = DragZoneType.Regular,
                    spriteFar = Pictures.Get("ui/activity-circle"), spriteClothest = Pictures.Get("ui/activity-circle-near"),
                },
            ],
        });
        circle.Add(new WishDragZoneRegistrator());
    }

    private static Sprite Lying() => new() { SortingLayer = "Floor", Order = Order };
}
