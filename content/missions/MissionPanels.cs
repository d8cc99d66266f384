using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What there is to do: a panel that comes from above, the button that counts it, and the choice between several ways.</summary>
public static class MissionPanels
{
    /// <summary>For a scene's canvas.</summary>
    /// <param name="hasCounter">Where tasks come and go by themselves, nobody has to open their panel.</param>
    public static SceneObject[] Build(bool hasCounter = false)
    {
        // The cards bring their own frames. They hang a little above the picture, so that they may swing.
        UIMissionsPanel tasks = new()
        {
            _shownPos = new Vector2(134, 30), _hiddenPos = new Vector2(134, 200), _ignoreHiddenWithSafeArea = true, _easeShow = Ease.BackOut, _tweenShowDuration = 0.7f,
        };
        SceneObject panel = new("Tasks")
        {
            Components = { Area.At(0, 1, 0, 0, 0, 156, new Vector2(0, 1)), new Stack { FitsContent = true, Spacing = 8 }, tasks, new UIPanelSound() },
        };
        return hasCounter ? [panel, Counter(tasks), Ways()] : [panel, Ways()];
    }

    /// <summary>Beside the middle, where it hides neither the family nor what is to be confirmed. Only the end of its rope can be seen.</summary>
    public static SceneObject Ok()
    {
        SceneObject rope = RopeButton.Template.BuildTree();
        Area place = rope.Get<Area>()!;
        (place.AnchorMin, place.AnchorMax, place.Spot) = (Vector2.One, Vector2.One, new Vector2(-400, 90));
        return rope;
    }

    private static SceneObject Counter(UIMissionsPanel tasks)
    {
        SceneObject number = Ui.Text("Number", "0", Area.At(0.5f, 0.5f, 0, 2, 26, 26), 19, Ui.Milk);
        SceneObject badge = Ui.Picture("Badge", "badge-coral", Area.At(0.5f, 0.5f, 34, 32, 37, 40));
        badge.Children.Add(number);
        SceneObject button = Ui.Button("Open tasks", "button-list", Area.At(0.5f, 0.5f, 0, 0, 96, 102),
            new UIButtonShowMissionsPanel { _uIPanelMain = tasks, _goImageCircleCounter = badge, _textCircleCounter = number.Get<Label>()! });
        button.Children.Add(badge);
        return new SceneObject("Task counter")
        {
            Components =
            {
                Area.At(0, 1, 0, 0, 96, 102),
                new UIPanelButtonShowMissionsPanel { _uIPanelMain = tasks, _shownPos = new Vector2(66, -172), _hiddenPos = new Vector2(-60, -172), _easeShow = Ease.BackOut },
            },
            Children = { button },
        };
    }

    private static SceneObject Ways()
    {
        UIMissionVariationsPanel choice = new()
        {
            _shownPos = new Vector2(0, 24), _hiddenPos = new Vector2(0, -120), _easeShow = Ease.BackOut, _tweenShowDuration = 0.7f,
        };
        SceneObject panel = Ui.Panel("Ways", "lilac", Area.At(0.5f, 0, 0, 0, 400, 206, new Vector2(0.5f, 0)), choice);
        panel.Components.Add(new Stack { FitsContent = true, Spacing = 14, Padding = new Vector4(28, 0, 28, 0) });
        choice._buttonsPivot = panel;
        return panel;
    }
}
