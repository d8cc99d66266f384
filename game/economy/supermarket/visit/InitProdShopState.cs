namespace Leaflock.Game;

/// <summary>Begins a visit: the coins are shown, and nobody is carried about among the goods.</summary>
public sealed class InitProdShopState : LevelStateBase
{
    public override bool CanBeStared(out string reason)
    {
        reason = "everytime true";
        return true;
    }

    protected override void StateStartedLogic()
    {
        PanelCoinsSystem.Instance.Alive()?.Show();
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.MouseDrag?.AddBlocker(Owner, "InitProdShopState -DISABLE DRAG IN SCENE");
        SetCompleteState();
    }

    public override void EndStateLogic() { }
}
