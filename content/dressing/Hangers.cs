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
        {
            ILookup<ClothTypes, ClothElementData> kinds = boy.GetClothData.ToLookup(static data => data.GetClothElement.GetClothType);
            for (int choice = 0; choice < kinds.Max(static kind => kind.Count()); choice++)
            {
                Rig rig = new(People.Rig, boy.GetCharacterKey == Character.Osk ? nameof(CharacterType.Oskolan) : nameof(CharacterType.Tavi)) { View = RigView.Front };
                rig.Dress(kinds.SelectMany(kind => kind.Skip(choice).Take(1)).SelectMany(static data => data.GetClothElement.GetSkins).Select(static skin => skin.skinName));
                wardrobe.Children.Add(new SceneObject("Hanger") { LocalScale = new Vector3(DressingFloor.Large), Components = { new Figure { Rig = rig } } });
            }
        }

        return wardrobe;
    }
}
