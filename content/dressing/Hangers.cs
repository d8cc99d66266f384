using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Never seen: because of it all clothes are drawn in time, as large as the one in front wears them, and no change has to wait.</summary>
internal static class Hangers
{
    public static SceneObject Build(ClothInfo[] offer)
    {
        SceneObject wardrobe = new("Wardrobe") { Active = false };
        foreach (ClothInfo boy in offer)
            for (int choice = 0; choice < DressingRoom.Choices; choice++)
            {
                Rig rig = new(People.Rig, boy.GetCharacterKey == Character.Osk ? nameof(CharacterType.Oskolan) : nameof(CharacterType.Tavi)) { View = RigView.Front };
                rig.Dress(boy.GetClothData.Where((_, i) => i % DressingRoom.Choices == choice).SelectMany(static data => data.GetClothElement.GetSkins).Select(static skin => skin.skinName));
                wardrobe.Children.Add(new SceneObject("Hanger") { LocalScale = new Vector3(DressingFloor.Large), Components = { new Figure { Rig = rig } } });
            }

        return wardrobe;
    }
}
