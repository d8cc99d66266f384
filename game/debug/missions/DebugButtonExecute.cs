namespace Leaflock.Game;

/// <summary>Lets a tester have a mission done at once. Then it rests, since most take a moment to end.</summary>
public sealed class DebugButtonExecute : UIButtonBase, IDebugMissionInit
{
    private const float Rest = 3;

    internal MissionBase? _missionBase;
    private double _restsUntil;

    public void Init(MissionBase missionBase, DebugItemMission debugItemMission) => _missionBase = missionBase;

    public override void ButtonPressed()
    {
        Log.Write("<color=blue>ForceExecute DebugButtonExecute</color>", _missionBase);

        // What is done already would pay once more.
        if (_missionBase.Alive() is { } mission and not { IsCompleteMission: true, Busy: false })
            mission.ForceExecute();
        _button.Interactable = false;
        _restsUntil = Clock.Now + Rest;
    }

    /// <summary>Counted here: a wait would end with a look at another page, and the button would rest for ever.</summary>
    protected override void OnFrame()
    {
        if (!_button.Interactable && Clock.Now >= _restsUntil)
            _button.Interactable = true;
    }
}
