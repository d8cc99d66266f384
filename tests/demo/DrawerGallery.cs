/*
 * Builds a scene with a drawer in the world, a screen button that toggles it, and a separate table
 * canvas. The template makes the table and the PullOutElement first, because the tree and the
 * button handlers need the same instances. Drawer then fills a row with one draggable toy for each
 * entry of _toys and hands the table to each of them as its canvas.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A drawer of toys that comes in from the right. They can be taken out and go back into their row.</summary>
internal static class DrawerGallery
{
    private static readonly Thing[] _toys = [Thing.CuddleBall, Thing.HopFrog, Thing.RaceCar, Thing.BigBear];

    public static readonly Template<SceneObject> Template = new("Scenes/DrawerGallery", static () =>
    {
        SceneObject table = new("Table") { Components = { new Canvas { InWorld = true, Order = 1 } } };
        PullOutElement drawer = new();
        return new SceneObject("DrawerGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 4 } } },
                new("Rug", -1, -0.4f) { Components = { new Sprite("rug-sun") } },
                Drawer(drawer, table), table,
                new("Screen")
                {
                    Components = { new Canvas() },
                    Children = { Ui.Button("Pull", "button-drawer", Area.At(0, 0, 80, 80, 104, 110), drawer.Toogle) },
                },
            },
        };
    });

    private static SceneObject Drawer(PullOutElement drawer, SceneObject table)
    {
        // One drag component for each entry of _toys, at the same index. They are made ahead of
        // the row because the panel handle and the scroll handle below both take this array.
        DragNDropUI[] toys = [.. _toys.Select(static _ => new DragNDropUI())];
        SceneObject row = new("Row") { Components = { Area.Filling(20), new Stack { Vertical = true, Spacing = 12 } } };
        for (int i = 0; i < toys.Length; i++)
            row.Children.Add(new SceneObject(_toys[i].ToString())
            {
                Components = { Area.At(0, 0, 0, 0, 120, 120), new Image(_toys[i].ToArt()) { KeepAspect = true }, toys[i], new ReusableDragItemUI { _canvas = table } },
            });

        // This button only hides, while the one on the screen toggles. Its Button comes back
        // through the out parameter so that the drawer can be told of it.
        SceneObject close = Ui.Button("Close", "button-close", Area.At(0, 1, 6, -6, 76, 80), out Button button, drawer.Hide);
        drawer.AddButton(button);
        return new SceneObject("Drawer")
        {
            Components = { new Canvas { InWorld = true }, drawer, new DragNDropPanelHandle { _dragNDropElements = toys } },
            Children =
            {
                new("Front")
                {
                    Components = { Area.At(0.5f, 0.5f, 0, 0, 170, 580), new Image("ui/panel-honey"), new DragNDropScrollHandle { _dragNDropsElements = toys } },
                    Children = { row, close },
                },
            },
        };
    }
}
