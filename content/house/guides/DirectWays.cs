using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Buttons that lead straight to the other places, in the variant that leads to furniture.</summary>
internal static class DirectWays
{
    private const float Left = 66, First = -278, Step = 102;

    /// <summary>Beside the usual panel, which they take the place of.</summary>
    public static SceneObject Build(ChangingLogicPanelsABTest work, SceneObject usual, params SceneObject[] buttons)
    {
        SceneObject ways = new("Direct ways") { Components = { Area.Filling(), work } };
        work.locationsPanel = usual;
        for (int i = 0; i < buttons.Length; i++)
        {
            Area place = buttons[i].Get<Area>()!;
            (place.AnchorMin, place.AnchorMax, place.Spot) = (new Vector2(0, 1), new Vector2(0, 1), new Vector2(Left, First - i * Step));
            buttons[i].Name = "Way " + buttons[i].Name.ToLowerInvariant();
            buttons[i].Active = false;
            buttons[i].Components.Add(new ComesWithFreePlay());
            work.UIButtons.Add(buttons[i].Get<UILocationButton>()!);
            ways.Children.Add(buttons[i]);
        }

        return ways;
    }
}
