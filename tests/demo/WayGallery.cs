/*
 * Lays a path of five corners through the house and sends the family along it, one after the
 * other. Each person has a separate walking wish, but all wishes share the one WayPath. A guide
 * beside each wish starts it after a delay that grows with the person's index.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The family walks round the living room, one after the other, each along the same way.</summary>
internal static class WayGallery
{
    private static readonly (float X, float Y)[] _corners = [(11, 12), (11, 19), (22, 19), (22, 13), (17, 12)];

    public static readonly Template<SceneObject> Template = new("Scenes/WayGallery", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree(), way = new("Way") { Components = { new WayPath() } };
        foreach ((float x, float y) in _corners)
        {
            // Corners are given in plan units and must be turned into the world's.
            Vector2 place = HousePlan.ToWorld(x, y);
            way.Children.Add(new SceneObject("Corner", place.X, place.Y) { Components = { new WayPathPoint() } });
        }

        for (int i = 0; i < People.All.Count; i++)
            way.Children.Add(new SceneObject("Walk") { Components = { new WishWalkByWay { _wayPath = way.Get<WayPath>()! }, new Guide { Who = i } } });
        house.Children.Add(way);
        return house;
    });

    private sealed class Guide : Component
    {
        private const float Between = 1.5f;

        public required int Who { get; init; }

        /// <summary>
        /// Person 0 sets out after 1, person 3 after 1 + 3 * 1.5 = 5.5. Who must be a valid index
        /// into the holder's list by then.
        /// </summary>
        protected internal override void OnFirstFrame() => this.Wait(1 + Who * Between, () =>
            Owner.Get<WishWalkByWay>()!.StartWish(LocPersonsHolder.GetAll()[Who], new WishCustomParam(WishStartType.Regular, WishExecutionType.WithPerson)));
    }
}
