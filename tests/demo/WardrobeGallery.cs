/*
 * Dresses each boy three times from the clothes on offer and sets the figures out in two rows.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Everything that the boys can wear at sea: the first, second and third thing of each kind, on both.</summary>
internal static class WardrobeGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/WardrobeGallery", static () =>
    {
        SceneObject scene = new("WardrobeGallery")
        {
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new System.Numerics.Vector3(0, 0, -10), Components = { new Camera { Size = 4 } } },
                new SceneObject("Sky") { Components = { new Sprite("adventures/sheet-sky") { Order = -20 } } },
            },
        };
        ClothInfo[] all = PirateClothes.Offer();
        for (int boy = 0; boy < all.Length; boy++)
            for (int set = 0; set < 3; set++)
            {
                // Counts on three things of each kind standing together in the data: set 1 takes
                // entries 1, 4, 7 and so on. Any other grouping would mix the kinds.
                string[] skins = [.. all[boy].GetClothData.Where((_, i) => i % 3 == set).SelectMany(static data => data.GetClothElement.GetSkins).Select(static skin => skin.skinName)];
                // Tavi stands at -4, 0 and 4 at height 0.4, Oskolan at -3.9, 0.1 and 4.1 at height
                // -3.5. Every offer after the first is worn by Oskolan.
                scene.Children.Add(AdventureBoys.Actor(boy == 0 ? CharacterType.Tavi : CharacterType.Oskolan, -4 + set * 4 + boy * 0.1f, 0.4f - boy * 3.9f, 1.75f, boy, skins));
            }

        return scene;
    });
}
