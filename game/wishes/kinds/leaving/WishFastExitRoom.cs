using System.Collections;

namespace Leaflock.Game;

/// <summary>A person hurries out of a room, to a spot of its own.</summary>
public sealed class WishFastExitRoom : WishActivity
{
    internal SceneObject _outPos = null!;
    internal float _range = 1;

    /// <summary>Times the usual one.</summary>
    internal float _speed = 2.5f;

    protected override IEnumerator IeLogic()
    {
        // It was only called for, not given to him. Now whatever takes him, a finger too, ends it first, and nothing else begins on the way.
        Person.CurrentWish = this;
        Person.Busy = true;
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_outPos.Place, _speed);

        Movement.StopMovement();
        SetCompleteWish();
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);
}
