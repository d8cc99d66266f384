using System.Collections;

namespace Leaflock.Game;

/// <summary>An icon that lies over its neighbours while a finger has it, and goes back to its place when it is let go.</summary>
public sealed class MoveUIWithSorting : MoveUIItem
{
    private static readonly Wait WaitForTransformChildSetIndexCompleted = Wait.EndOfFrame;

    /// <summary>Hidden for a moment while the row is sorted anew.</summary>
    internal Image? _imageOfObject;
    private int _startIndexInParent;
    private Pointer? _finger;
    private Routine? _sorting;

    private bool _hasBeenInterracted => _finger is not null;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _imageOfObject ??= Owner.Get<Image>();
    }

    protected override void OnDisabled()
    {
        // Its panel may close in the middle of a press: no finger would ever let go of it.
        if (_hasBeenInterracted)
        {
            Owner.Index = _startIndexInParent;
            ReturnInStartPosFast();
        }

        _finger = null;
        Show(true);
    }

    public override void OnPointerDown(Pointer pointer)
    {
        if (!IsDragEnable || _hasBeenInterracted)
            return;

        _finger = pointer;
        _startIndexInParent = Owner.Index;
        base.OnPointerDown(pointer);
        if (!_hasBeenInterracted) // a listener has closed the panel
            return;

        Sort((Owner.Parent?.Children.Count ?? 1) - 1, pointer);
    }

    public override void OnPointerBeginDrag(Pointer pointer)
    {
        if (pointer == _finger)
            base.OnPointerBeginDrag(pointer);
    }

    public override void OnPointerDrag(Pointer pointer)
    {
        if (pointer == _finger)
            base.OnPointerDrag(pointer);
    }

    public override void OnPointerUp(Pointer pointer)
    {
        if (pointer != _finger)
            return;

        Sort(_startIndexInParent, null);
        MoveToStartPos();
        _finger = null;
        base.OnPointerUp(pointer);
    }

    private void Sort(int index, Pointer? pressed)
    {
        Stop(_sorting);
        Owner.Index = index;
        Show(false);
        _sorting = Run(IeShowSorted(pressed));
    }

    private IEnumerator IeShowSorted(Pointer? pressed)
    {
        yield return WaitForTransformChildSetIndexCompleted;
        if (pressed is not null)
            OnPointerDrag(pressed);
        Show(true);
    }

    private void Show(bool visible)
    {
        if (_imageOfObject.IsAlive())
            _imageOfObject.Enabled = visible;
    }
}
