/*
 * Lets the boys race through the room and later come back. Tavi's way also sets the pace for
 * others: its second point starts the mother's routine, and its end hides both boys. ComeBack then
 * brings them in again on their second path.
 */
using System.Collections;

namespace Leaflock.Game;

// What the boys do.
public sealed partial class CutSceneVariant
{
    private const float BoysPathDuration = 2.2f;
    private const float ComeBackDuration = 0.8f;

    private IEnumerator IeBoysRun()
    {
        yield return Wait.Seconds(0.5);
        _taviPathTween = WalkPath(Tavi, 1, BoysPathDuration, HandleTaviPassed, () => ActivateBoys(false));
        Oskolan.Character.SetSortingOrder(4);
        _oskolanPathTween = WalkPath(Oskolan, 1, BoysPathDuration);
    }

    private void HandleTaviPassed(int point)
    {
        if (point == 1)
            Tavi.Character.SetSortingOrder(3);
        else if (point == 2)
            _momAwaiter = Run(IeMom());
    }

    private IEnumerator IeBoysComeBack()
    {
        yield return Wait.Seconds(0.6);
        // CleanUp sets this flag. No handle is kept for this routine, so it must look for itself
        // after each wait that is followed by movement.
        if (_isPlayEndMoment)
            yield break;

        ComeBack(Oskolan);
        yield return Wait.Seconds(1.1);
        if (_isPlayEndMoment)
            yield break;

        Tavi.Character.SetSortingOrder(17);
        ComeBack(Tavi);
        NextShot();
        yield return Wait.Seconds(ComeBackDuration);
        SilenceSteps();
    }

    private void ComeBack(LocationPerson boy)
    {
        // He is placed while still hidden, or he would be seen for a moment where he left. The
        // second path must have at least one point.
        boy.Owner.Place = GetPathFromScenePosition(boy.Character.CharacterType, 2)![0];
        boy.Owner.Active = true;
        WalkPath(boy, 2, ComeBackDuration);
    }
}
