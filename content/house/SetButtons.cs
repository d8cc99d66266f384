/*
 * Makes the buttons that choose a furniture set for a room. Make lays out one button from the name
 * of a picture, while Of builds the tree that each set of a room refers to, gives it its set
 * through Init and hands it out inactive, so the receiver has to switch it on.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Comes out beside a chosen room of the inventory: pressed, it leaves only the furniture that makes the room complete.</summary>
internal static class SetButtons
{
    /// <summary>
    /// Runs only while the result is enumerated; going through it a second time calls BuildTree and
    /// Init again for each set.
    /// </summary>
    public static IEnumerable<SceneObject> Of(RoomType room)
    {
        foreach (RoomSetSO set in RoomSets.Values.Where(set => set.RoomType == room))
        {
            SceneObject button = set.RoomSetUIGO!.BuildTree();
            button.Get<RoomSetUIGO>()!.Init(set);
            button.Active = false;
            yield return button;
        }
    }

    public static SceneObject Make(string picture)
    {
        SceneObject chosen = Ui.Picture("Chosen", "tile-frame-chosen", Area.Filling());
        Image tile = new("ui/tile-set");
        return new SceneObject("set-" + picture)
        {
            Components =
            {
                Area.At(0.5f, 0.5f, 0, 0, 80, 82), tile, new Button(), new ButtonClickSound(),
                new RoomSetUIGO { _imageMain = tile, _buttonPressedImage = chosen.Get<Image>()! },
            },
            Children = { new("Set") { Components = { Area.At(0.5f, 0.5f, 0, 2, 68, 68), new Image("set-" + picture) { KeepAspect = true, CatchesTouches = false } } }, chosen },
        };
    }
}
