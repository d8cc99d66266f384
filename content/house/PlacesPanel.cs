/*
 * Builds a panel of location buttons stacked under one switch: the given places first, the shop
 * last. The switch is created early and shared by the panel, the opening button and, where the
 * shop leads to a choice of shops, that choice as well. The shop object becomes a child of the
 * panel, and it must carry a UILocationButton and an Area.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The way to the other places, behind one button at the left edge.</summary>
public static class PlacesPanel
{
    private const float Step = 102;
    private const float First = 102;

    public static SceneObject Build(SceneObject shop, params (Scenes Scene, string Picture)[] places)
    {
        SceneObject[] buttons = [.. places.Select(static place => Button(place.Scene, place.Picture)), shop];
        SwitchButton open = new();
        Image plate = new("ui/plate") { CatchesTouches = false };
        // Grows with the number of buttons: two of them give 68 + 2 * 102 = 272. The pivot at the
        // top lets it extend downwards only.
        SceneObject back = new("Plate") { Components = { Area.At(0.5f, 0.5f, 0, -2, 104, 68 + Step * buttons.Length, new Vector2(0.5f, 1)), plate } };
        SceneObject panel = new("Places")
        {
            Components =
            {
                Area.At(0, 1, 66, -278, 104, 104),
                new ChangeLocationPanel
                {
                    _panelImage = plate, _switchButton = open, _locationButtons = [.. buttons.Select(static button => button.Get<UILocationButton>()!)],
                    _buttonsRectTransform = back.Get<Area>()!,
                },
                new ComesWithFreePlay(),
            },
            Children = { back },
        };
        for (int i = 0; i < buttons.Length; i++)
        {
            // Offsets from the panel's own button: -102 for the first, -204 for the second.
            buttons[i].Get<Area>()!.Spot = new Vector2(0, -First - Step * i);
            panel.Children.Add(buttons[i]);
        }

        // Opened again only when the choice of shops has gone.
        if (shop.Get<UILocationButton>() is { _shopPanel: SupermarketPanel choice } way)
            (choice._switchButton, way._changeLocationPanel) = (open, panel.Get<ChangeLocationPanel>());
        panel.Children.Add(Ui.Button("Open places", "button-places", Area.At(0.5f, 0.5f, 0, 0, 96, 102), open));
        return panel;
    }

    public static SceneObject Button(Scenes scene, string picture)
    {
        SceneObject button = Ui.Button($"To {scene}", "button-" + picture, Area.At(0.5f, 0.5f, 0, 0, 88, 93), out _);
        button.Components.Add(new UILocationButton { Scene = scene });
        return button;
    }
}
