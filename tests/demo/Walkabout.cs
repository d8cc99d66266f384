/*
 * Sends everybody in the house round six goals without end. The guide starts person i towards goal
 * i, and each arrival sends that person on to the next. It is added to a newly built house.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house in which everybody walks to and fro, to see whether feet, backs and depth are right.</summary>
internal static class Walkabout
{
    public static readonly Template<SceneObject> Template = new("Scenes/Walkabout", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        house.Components.Add(new Guide());
        return house;
    });

    private sealed class Guide : AutoAnimationLaunch
    {
        private static readonly Vector2[] _goals =
            [HousePlan.ToWorld(10.5f, 6.5f), HousePlan.ToWorld(20, 7), HousePlan.ToWorld(11, 3.5f), HousePlan.ToWorld(4, 15), HousePlan.ToWorld(17.5f, 8), HousePlan.ToWorld(13, 19)];

        protected override void StartAnimations()
        {
            for (int i = 0; i < People.All.Count; i++)
                WalkOn(LocPersonsHolder.GetAll()[i].Character.CharacterMovement, i);
        }

        private static void WalkOn(CharacterMovement movement, int goal)
        {
            movement.MoveToBySpeedByNavmesh(_goals[goal % _goals.Length]);
            // Each call has its own goal, so people count independently. Person 4 goes to goal 4,
            // then 5, then 6 % 6 = 0.
            movement.OnMovementCompleted += () => movement.MoveToBySpeedByNavmesh(_goals[++goal % _goals.Length]);
        }
    }
}
