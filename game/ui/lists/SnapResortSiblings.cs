/*
 * Listens to SnapScrolling.OnFocus and makes the focused item the last child of its parent, which
 * puts it on top; the index fits because both sides use the order of GetAllObjects.
 */
namespace Leaflock.Game;

/// <summary>Draws the item in the middle over its neighbours.</summary>
public sealed class SnapResortSiblings : Component
{
    internal SnapScrolling _snapScrolling = null!;
    private Area[] _rectTransforms = [];

    protected override void OnConfigure() => _snapScrolling ??= Owner.Get<SnapScrolling>()!;

    protected override void OnInitialized()
    {
        _rectTransforms = [.. _snapScrolling.GetAllObjects().Select(static item => item.Get<Area>()!)];
        // Backwards, so that item 0 ends on top: three items come to lie as 2, 1, 0.
        for (int i = _rectTransforms.Length - 1; i >= 0; i--)
            PutOnTop(i);
    }

    protected override void OnEnabled() => _snapScrolling.OnFocus += PutOnTop;

    protected override void OnDisabled() => _snapScrolling.OnFocus -= PutOnTop;

    private void PutOnTop(int index)
    {
        SceneObject item = _rectTransforms[index].Owner;
        item.Index = item.Parent!.Children.Count - 1;
    }
}
