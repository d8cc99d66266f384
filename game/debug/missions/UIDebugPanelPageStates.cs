/*
 * Builds a row for each level state of the scene's InitState on the first frame; without an
 * InitState it builds none. After that the rows follow their steps by themselves.
 */
namespace Leaflock.Game;

/// <summary>The steps of the scene on its way to free play, and what their start tests say.</summary>
public sealed class UIDebugPanelPageStates : UIDebugPanelPage
{
    internal ITemplate<UIDebugPanelPageStatesItem> _src = null!;
    internal SceneObject _parent = null!;
    internal List<UIDebugPanelPageStatesItem> _uIDebugPanelPageStatesItems = [];

    protected override void OnFirstFrame()
    {
        IReadOnlyList<LevelStateBase> steps = Stage.Current.Find<InitState>()?.LevelStates ?? [];
        // With five steps and the third active this is 2, so rows 0 and 1 turn grey. With none
        // active it equals the number of steps, and no row does.
        int active = steps.TakeWhile(static step => !step.IsActiveNow).Count();
        for (int i = 0; i < steps.Count; i++)
        {
            Add(steps[i], i);
            if (i < active && active < steps.Count)
                _uIDebugPanelPageStatesItems[^1].ShowCompleted(steps[i]);
        }
    }

    public void Add(LevelStateBase levelStateBase, int number)
    {
        UIDebugPanelPageStatesItem item = _src.Spawn(_parent);
        item.Owner.Active = true;
        item.Init(levelStateBase, number);
        _uIDebugPanelPageStatesItems.Add(item);
    }
}
