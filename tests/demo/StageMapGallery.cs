/*
 * Builds four progress maps over a cabin backdrop and gives each a button that plays its result.
 * The maps are built with the scene, and each button keeps hold of its own. A tap runs IeShow as a
 * coroutine on the map's ProgressMap, which first shows the result and then opens a stop.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.MinigamesMap;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Maps of the adventures at the end of a step: after the cabin, after the sea battle, after the scouts' ties, and one with photos. Afterwards the next
/// stop can be tapped.
/// </summary>
internal static class StageMapGallery
{
    /// <summary>
    /// Only the last stop names a scene; the other two have just a picture and a photo.
    /// </summary>
    private static readonly StageStop[] _photos =
        [new("ticket", Photo: "adventures/camp-gate"), new("clothes", Photo: "adventures/camp-tent"), new("tent", Scenes.HouseInside, "adventures/camp-fire")];

    public static readonly Template<SceneObject> Template = new("Scenes/StageMapGallery", static () =>
    {
        SceneObject clothes = StageMap.Pirates(1), battle = StageMap.Pirates(4),
            ties = StageMap.Scouts(3, Scout()), photos = StageMap.Build(Board.Forest, _photos, 2, Scout());
        SceneObject scene = new("StageMapGallery")
        {
            Children =
            {
                AdventureScreen.View(Ui.Ink, AdventureScreen.Half, default),
                new SceneObject("Cabin") { Components = { new Sprite("adventures/ship-cabin") { Order = -20 } } }, clothes, battle, ties, photos,
                new SceneObject("Screen")
                {
                    Components = { new Canvas() },
                    Children = { Show("Clothes", "clothes", -195, clothes), Show("Battle", "star", -65, battle), Show("Ties", "person", 65, ties), Show("Photos", "camera", 195, photos) },
                },
            },
        };
        // Comes last, when the scene already has all its children.
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    private static SceneObject Scout() => AdventureBoys.Actor(CharacterType.Tavi, 0, 0, 0.78f, 0, "body-scout", "boots-walk", "hat-scout", "tie-1");

    private static SceneObject Show(string name, string picture, float x, SceneObject map)
    {
        SceneObject button = Ui.Button(name, "button-" + picture, Area.At(0.5f, 0, x, 80, 104, 110), out Button tap);
        tap.OnClick += () =>
        {
            // Looked up on the tap and also used to run the coroutine, so the coroutine belongs to
            // the map and not to the button.
            ProgressMap progress = map.Get<ProgressMap>()!;
            progress.Run(IeShow(progress));
        };
        return button;
    }

    private static IEnumerator IeShow(ProgressMap map)
    {
        yield return map.ShowResult();
        // The index is read only after ShowResult has ended, so a change it makes to the progress
        // is taken into account. Before that, this line leaves the stop untouched.
        map._mainPoints[map._currentProgressIndex].IsInteractible = true;
    }
}
