/*
 * Sets out furniture on a lawn and plays one effect at each piece on the first frame. The number
 * of a piece ties it all together: it is the index in _furniture, the input of PlaceOf and part of
 * the name by which Show finds the sorting group again.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>All short effects at once, each on a piece of furniture, with somebody beside it to compare sizes.</summary>
internal static class EffectTable
{
    /// <summary>
    /// Show picks its effects by index, so another order would put the cut leaves of number 5, for
    /// example, on something other than the bush.
    /// </summary>
    private static readonly string[] _furniture =
        ["box-large", "fridge-mint", "sofa-lagoon", "bath-white", "sofa-berry", "bush-berry", "armchair-coral", "washing-machine", "stove"];

    public static readonly Template<SceneObject> Template = new("Scenes/EffectTable", static () =>
    {
        SceneObject scene = new("EffectTable")
        {
            Components = { new Show() },
            Children = { new SceneObject("Camera", 0, 0.6f) { Components = { new Camera { Size = 5.2f } } }, Effects.Player() },
        };
        scene.Children.Add(new SceneObject("Lawn") { Components = { new Sprite("lawn") { SortingLayer = "Ground", Size = new Vector2(30, 20), Tiled = true } } });
        for (int i = 0; i < _furniture.Length; i++)
        {
            Vector2 place = PlaceOf(i);
            scene.Children.Add(new SceneObject($"Thing {i}", place.X, place.Y) { Components = { new Sprite(_furniture[i]), new SortingGroup { Order = 10 } } });
        }

        scene.Children.Add(Crowd.Person(0, new Vector2(0.2f, -3.9f)));
        return scene;
    });

    /// <summary>
    /// Five stand in the upper row and the rest in the lower one, which is shifted by half a step
    /// of 3.2. Number 0 is at (-6.4, 2.2), 4 at (6.4, 2.2), 5 at (-4.8, -2.4) and 8 at (4.8, -2.4).
    /// </summary>
    private static Vector2 PlaceOf(int number) => new((number % 5 - 2) * 3.2f + (number < 5 ? 0 : 1.6f), number < 5 ? 2.2f : -2.4f);

    private sealed class Show : Component
    {
        protected internal override void OnFirstFrame()
        {
            ParticlePlayer player = ParticlePlayer.Instance!;
            player.PlayUnpackingBoxParticle(At(0));
            player.PlayBaseRepairPfx(At(1), Group(1), Vector3.One);
            player.PlayDragZoneParticleAsClosest(At(2), Vector3.One, null, tutorial: false);
            player.PlayWellDoneParticle(At(3) + Vector3.UnitY);
            player.PlayDragZoneParticleAsClosest(At(4), Vector3.One, null, tutorial: true);
            player.PlayCutLeaves(At(5));
            player.PlayRemoveCoverDust(At(6), Group(6), Vector3.One);
            player.PlayVacuumCleaner(At(7), 11);
            player.PlayRepairTools(At(8), Group(8), Vector3.One);
        }

        private static Vector3 At(int number) => new(PlaceOf(number), 0);

        /// <summary>
        /// First throws if no child has this name, so it must match the one given in the template.
        /// </summary>
        private SortingGroup Group(int number) => Owner.Children.First(x => x.Name == $"Thing {number}").Get<SortingGroup>()!;
    }
}
