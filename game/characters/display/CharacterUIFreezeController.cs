using System.Collections;

namespace Leaflock.Game;

/// <summary>Holds a person in a panel still, as for a photo.</summary>
public sealed class CharacterUIFreezeController : Component
{
    internal FigureElement? _skeleton;
    internal Characters.Character? _character;

    public Characters.Character? Character => _character;

    protected override void OnConfigure()
    {
        _skeleton ??= Owner.GetBelow<FigureElement>(alsoInactive: true);
        _character ??= Owner.GetBelow<Characters.Character>(alsoInactive: true);
    }

    /// <summary>The pose of this frame is still taken.</summary>
    public void FreezeNextFrame()
    {
        if (Owner.IsActive)
            Run(IeFreeze());
        else
            SetSpeed(0);
    }

    public void UnFreeze() => SetSpeed(1);

    private IEnumerator IeFreeze()
    {
        yield return Wait.EndOfFrame;
        SetSpeed(0);
    }

    private void SetSpeed(float speed)
    {
        if (_skeleton.IsAlive())
            _skeleton.Speed = speed;
    }
}
