/*
 * Composes two waves, two clouds and a backdrop before a camera with a lens, so that depth along Z
 * changes how large things look. Wave and Cloud each return a finished subtree with its mover
 * attached. The buttons reach the waves through an array of their ParalaxPlan components,
 * collected while the scene is built; the clouds aren't in it and drift on.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A sea of drifting planes under clouds that come nearer, seen through a lens. The buttons stop the waves and send them off again.</summary>
internal static class SeaPlanes
{
    private const float Tile = 16, Lens = 44;

    public static readonly Template<SceneObject> Template = new("Scenes/SeaPlanes", static () =>
    {
        SceneObject far = Wave("river-wave-1", 0.4f, 4, ParalaxPlan.Directions.left, -5), near = Wave("river-wave-3", -1.6f, 8, ParalaxPlan.Directions.right, -3);
        // The lookups rely on Wave attaching a ParalaxPlan to the object it returns. A further
        // wave must be added here too, or the buttons will pass it by.
        ParalaxPlan[] planes = [far.Get<ParalaxPlan>()!, near.Get<ParalaxPlan>()!];
        return new SceneObject("SeaPlanes")
        {
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Lens = Lens } } },
                Lively.Picture("sheet-sky", 0, 0, 1.4f, -20, 1), Lively.Picture("open-sea", 0, 0.6f, 1.4f, -10, 1), far, near,
                Cloud("Cloud 1", 1, -3, 2.6f, false), Cloud("Cloud 2", 2, 2.6f, 2.2f, true),
                new SceneObject("Screen")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        Ui.Button("Stop", "button-pause", Area.At(0.5f, 0, -65, 80, 104, 110), () => Array.ForEach(planes, static plane => plane.ProccesStop(0.5f))),
                        Ui.Button("Go", "button-play", Area.At(0.5f, 0, 65, 80, 104, 110), () => Array.ForEach(planes, static plane => plane.SetRelativeSpeed(1))),
                    },
                },
            },
        };
    });

    private static SceneObject Wave(string picture, float y, float speed, ParalaxPlan.Directions direction, int order)
    {
        SceneObject wave = new(picture, 0, y) { Components = { new ParalaxPlan { speed = speed, direction = direction } } };
        // Lays three pictures edge to edge at X = -16, 0 and 16 below the moving object, so that
        // they travel as one.
        for (int i = -1; i <= 1; i++)
            wave.Children.Add(Lively.Picture(picture, i * Tile, 0, 1, order, 1));
        return wave;
    }

    private static SceneObject Cloud(string name, int picture, float x, float y, bool grows)
    {
        // The camera stands at Z = -10, so the way from 12 to -4 shortens the distance from 22 to
        // 6 and the cloud seems to grow.
        SceneObject start = new("Start") { LocalPosition = new Vector3(x, y, 12) }, end = new("End") { LocalPosition = new Vector3(x, y, -4) };
        SceneObject cloud = Lively.Picture($"cotton-cloud-{picture}", x, y, 1, -15, 1);
        cloud.Name = name;
        // Sets the depth, which the call above doesn't take: 4 is halfway between the two ends.
        cloud.LocalPosition = new Vector3(x, y, 4);
        cloud.Components.Add(new CloudMover { startPoint = start, targetPoint = end, speed = 2, scaleOnStart = grows });
        // The ends are siblings of the cloud, not its children, or they would move along with it.
        return new SceneObject("Way of " + name) { Children = { start, end, cloud } };
    }
}
