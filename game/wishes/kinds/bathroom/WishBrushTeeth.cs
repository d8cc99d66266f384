using System.Collections;

namespace Leaflock.Game;

/// <summary>A person brushes its teeth. Water runs only to wet the brush and to rinse.</summary>
public sealed class WishBrushTeeth : WishActivity
{
    private const float WettingTime = 1.2f, RinsingTime = 2;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _washBasin = null!;
    internal SceneObject? _waterStream;

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);

        TimerUnPause();
        Person.SwitchWalker(false);
        Person.StandFacing(_washBasin);
        Person.Play(new AnimWishBrushTeeth(true));
        WaterStream(true);
        yield return IeWaitUntilLeft(GetLeftTime - WettingTime);
        WaterStream(false);
        yield return IeWaitUntilLeft(RinsingTime);
        WaterStream(true);
        yield return IeWaitForTimer();

        Person.Play(new AnimWishBrushTeeth(false));
        WaterStream(false);
        yield return Wait.Seconds(0.1f);
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        WaterStream(false);
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }

    private void WaterStream(bool on)
    {
        if (_waterStream is not null)
            _waterStream.Active = on;
    }
}
