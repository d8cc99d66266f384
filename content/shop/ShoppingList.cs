/*
 * Builds the shopping list panel and the button that opens it, each with a hidden place to the
 * left of its shown one. Build makes the list first, because Button hands that same instance to
 * the button's work. Button returns its sliding panel and gives the object around it through
 * holder. ShoppingListShower on the root then holds both panels.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the family came for, beside the button that folds it away.</summary>
internal static class ShoppingList
{
    /// <summary>
    /// Both places of a panel share one height, so it slides sideways only: the list between x -260
    /// and 126, the button between -60 and 66.
    /// </summary>
    private const float Top = 172, ListTop = -14;

    public static SceneObject Build()
    {
        SceneObject icons = new("Icons")
        {
            Components = { Area.At(0, 0.5f, 18, 2, 0, 153, new Vector2(0, 0.5f)), new Stack { Spacing = 8, FitsContent = true } },
        };
        UIPanelProducts list = new()
        {
            _parent = icons, _shownPos = new Vector2(126, ListTop), _hiddenPos = new Vector2(-260, ListTop), _ignoreHiddenWithSafeArea = true,
            _easeShow = Ease.BackOut, _tweenShowDuration = 0.5f, _tweenHideDuration = 0.35f,
        };
        SceneObject panel = Ui.Panel("Shopping list", "honey", Area.At(0, 1, 0, 0, 186, 189, new Vector2(0, 1)), list, icons);
        UIPanelButtonShowPanelShopTarget holder = Button(list, out SceneObject button);
        return new SceneObject("Shopping") { Components = { Area.Filling(), new ShoppingListShower { _list = list, _button = holder } }, Children = { panel, button } };
    }

    private static UIPanelButtonShowPanelShopTarget Button(UIPanelProducts list, out SceneObject holder)
    {
        SceneObject number = Ui.Text("Number", "0", Area.At(0.5f, 0.5f, 0, 2, 26, 26), 19, Ui.Milk);
        SceneObject badge = Ui.Picture("Badge", "badge-coral", Area.At(0.5f, 0.5f, 34, 32, 37, 40)), arriving = new("Arriving") { Components = { Area.At(0.5f, 0.5f, 0, 0, 0, 0) } };
        badge.Children.Add(number);
        // The number is the badge's child, so hiding the badge hides both.
        UIButtonShowPanelShopTarget work = new() { _uIPanelMain = list, _goImageCircleCounter = badge, _textCircleCounter = number.Get<Label>()!, _supermarketScene = true };
        SceneObject button = Ui.Button("Open shopping list", "button-list", Area.At(0.5f, 0.5f, 0, 0, 96, 102), work);
        button.Children.Add(badge);
        UIPanelButtonShowPanelShopTarget panel = new()
        {
            _button = work, _spawnPoint = arriving, _shownPos = new Vector2(66, -Top), _hiddenPos = new Vector2(-60, -Top), _ignoreHiddenWithSafeArea = true, _easeShow = Ease.BackOut,
            _tweenShowDuration = 0.5f,
        };
        // The sliding panel sits on this outer object, so the button, its badge and the arriving
        // spot move together.
        holder = new SceneObject("List button") { Components = { Area.At(0, 1, 0, 0, 96, 102), panel }, Children = { button, arriving } };
        return panel;
    }
}
