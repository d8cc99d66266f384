/*
 * Sets up two independent ways of sorting in one scene, each with a sorter on the root and
 * matching elements on the objects. Things carry an IsoLayerElement and two pivots; balloons carry
 * a LayerElement and change their own depth when tapped. The measuring button runs AutoBake and
 * makes the state of the helper colliders visible.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Things that can be pushed about and cover one another by where they stand; balloons of which the tapped one comes to the
/// front; and a button that lets the helping shapes under the things appear for the moment in which a floor is measured.
/// </summary>
internal static class SorterGallery
{
    private static readonly (string Art, float X, float Y)[] _things =
        [("box-large", -2.4f, 0.6f), ("sofa-lagoon", 0.2f, 0.2f), ("box-large", -1.3f, -0.4f), ("armchair-coral", 2.6f, -0.6f), ("box-large", 0.6f, -1.4f)];

    public static readonly Template<SceneObject> Template = new("Scenes/SorterGallery", static () =>
    {
        AutoBakeController measuring = new();
        SceneObject scene = new("SorterGallery")
        {
            Components = { new IsoLayerSorter(), new LayerSorter(), measuring },
            Children =
            {
                new SceneObject("Camera") { Components = { new Camera { Size = 3.6f } } }, SceneParts.Touches(), SceneParts.Lawn(default),
                new SceneObject("Screen")
                {
                    Components = { new Canvas() }, Children = { Ui.Button("Measure", "button-hammer", Area.At(0, 0, 80, 80, 104, 110), () => Measure(measuring)) },
                },
            },
        };
        for (int i = 0; i < _things.Length; i++)
            scene.Children.Add(Thing(i));
        for (int i = 1; i <= 5; i++)
            scene.Children.Add(Balloon(i));
        return scene;
    });

    /// <summary>
    /// Shows the helpers twice: right after AutoBake has been called, and 0.2 later, to catch the
    /// state the colliders have by then. Nothing updates the marks in between.
    /// </summary>
    private static void Measure(AutoBakeController measuring)
    {
        measuring.AutoBake();
        Show();
        measuring.Owner.After(0.2f, Show);

        void Show()
        {
            // The mark simply copies whether its collider is enabled. This needs each helper to
            // have a Sprite on the same object and its collider set, as Thing provides.
            foreach (AutoBakeElement helper in measuring._elements)
                helper.Owner.Get<Sprite>()!.Enabled = helper.collider!.Enabled;
        }
    }

    private static SceneObject Thing(int number)
    {
        (string art, float x, float y) = _things[number];
        // Drawn over the picture, but disabled until Show finds its collider enabled.
        Sprite picture = new(art), mark = new("cell-floor") { Order = 1, Enabled = false, Tint = Color.Hex("#ff6f61") };
        Rect bounds = picture.LocalBounds;
        // As wide as the picture but only 0.4 high, and off from the start. It is separate from
        // the collider on the thing itself, which covers 80 percent of the picture and serves the
        // dragging.
        BoxCollider helper = new() { Size = new Vector2(bounds.Width, 0.4f), IsTrigger = true, Enabled = false };
        return new SceneObject("Thing " + number, x, y)
        {
            Components =
            {
                new SortingGroup(), new IsoLayerElement(), new MouseDrag { isStay = true, dragDelta = default, isCastOnlyUpperCollider = true },
                new BoxCollider { Size = bounds.Size * 0.8f, Offset = bounds.Center, IsTrigger = true },
            },
            Children =
            {
                new SceneObject("Picture") { Components = { picture } },
                new SceneObject("Helper") { Components = { helper, new AutoBakeElement { collider = helper }, mark } },
                new SceneObject("_pivotLeft", bounds.Min.X), new SceneObject("_pivotRight", bounds.Max.X),
            },
        };
    }

    private static SceneObject Balloon(int number)
    {
        // Numbers 1 to 5 give X from -0.9 to 1.1 in steps of 0.5, close enough to overlap, and a
        // depth Z equal to the number.
        SceneObject balloon = new("Balloon " + number)
        {
            LocalPosition = new Vector3(-1.4f + number * 0.5f, 2.6f, number),
            Components = { new SortingGroup(), new LayerElement(), new CircleCollider { Radius = 0.5f, IsTrigger = true } },
            Children = { new SceneObject("Picture") { Components = { new Sprite("adventures/balloon-" + number) } } },
        };
        InputListener touch = new();
        // Five is the number of balloons, so a first tap brings any of them to 0 or less: number 5
        // goes from 5 to 0, ahead of number 1 at depth 1. With more balloons the step would have
        // to grow.
        touch.OnClickAsButtonOnMe += _ => balloon.Position -= new Vector3(0, 0, 5);
        balloon.Components.Add(touch);
        return balloon;
    }
}
