using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Ghosts of furniture over their cells. The sofa is there too: carry it anywhere, and it flies onto its ghost.</summary>
internal static class GhostGallery
{
    private static readonly Template<ProductGO> _rug = new("Demo/Rug", static () => HouseInside.Piece(FurniturePlan.Stand(Thing.RugHeart, 9, 18)));
    private static readonly Template<ProductGO> _picture = new("Demo/Picture", static () => HouseInside.Piece(FurniturePlan.Stand(Thing.SeaPicture, 0, 0)));

    public static readonly Template<SceneObject> Template = new("Scenes/Ghosts", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        house.Children.Add(MovingDay.Sofa.BuildTree());
        house.Children.Add(new SceneObject("Ghosts") { Components = { new Appearing() } });
        return house;
    });

    private sealed class Appearing : Component
    {
        protected internal override void OnFirstFrame() => Run(IeShow());

        private static System.Collections.IEnumerator IeShow()
        {
            // The surfaces know their markers only after their own first frame.
            yield return null;
            MovingDay.ShowGhost(MovingDay.Sofa, 12, 15).InitProductGO(Stage.Current.Scene.Find("SofaBerry")!.Get<ProductGO>()!);
            MovingDay.ShowGhost(_rug, 18, 6.5f);
            MovingDay.ShowGhost(_picture, 18, 0);
        }
    }
}
