/*
 * Builds the cart panel around a ProductColumn, whose item holder and list are handed to
 * UIProductCartPanel. ShopVisit.Screen puts the tree on its canvas and returns the panel, which
 * the states for paying and for going home then share.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the family takes home from the shop. A tap gives a piece back.</summary>
public static class Cart
{
    private const float Top = 124;

    public static SceneObject Build()
    {
        ProductColumn column = new("apricot", Top, "sign-shop");
        column.Root.Children.Add(Ui.Picture("Cart", "button-shop", Area.At(0.5f, 0, 0, 2, 78, 83)));
        return new SceneObject("Cart")
        {
            Components =
            {
                Area.Filling(), new UIPanelSound(),
                new UIProductCartPanel
                {
                    _parent = column.Items, _scrollRect = column.List, _hiddenPos = new Vector2(240, 0), _ignoreHiddenWithSafeArea = true,
                    _easeShow = Ease.BackOut, _tweenShowDuration = 0.5f, _tweenHideDuration = 0.35f,
                },
            },
            Children = { column.Root },
        };
    }
}
