/*
 * Two routines bring a boy into the tent and out again, each waiting as long as Run and Jump say
 * they take; CutSceneDressing starts them on the boy himself.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>His ways into the tent and out of it.</summary>
public sealed partial class PersonDressing
{
    private const int InTheRoom = 5;

    internal string _happyAnimation = "joy-cheer+mood-happy";

    public IEnumerator MoveToDressing(Vector2 runTo, Vector2 jumpTo)
    {
        yield return Wait.Seconds(_character.Run(runTo));
        yield return Wait.Seconds(_character.Jump(new Vector3(jumpTo, 0), 1, delay: true));
        _meshRenderer.Order = InTheRoom;
        // Told only after the landing: CutSceneDressing.AddKid counts these calls and opens the
        // dressing interface at the last one.
        DressingUp.CutSceneDressing.TellArrived();
    }

    public IEnumerator MoveAfterCutScene(Vector2 jumpTo)
    {
        _appereanceCharacter!.SaveAppereance();
        _skeletonAnimation.Figure.Tint = Color.White;
        yield return Wait.Seconds(_character.Jump(new Vector3(jumpTo, 0), 1, delay: true));
        _skeletonAnimation.Play(Body, _happyAnimation, loop: true);
    }
}
