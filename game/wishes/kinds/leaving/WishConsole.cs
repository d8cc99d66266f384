namespace Leaflock.Game;

/// <summary>Whoever is put down before a console is in its game at once.</summary>
public sealed class WishConsole : WishBase
{
    internal Scenes scene;

    internal override bool TakesTime => false;

    public void SetSceneMiniGame(Scenes sceneMiniGame) => scene = sceneMiniGame;

    /// <summary>The same way as to the garden, so that everybody is found again where he was.</summary>
    protected override void StartWishLogic()
    {
        if (SceneLoaderBase.IsLoadingLevel())
            return;

        if (ProductHolder?.ProductGO is { } console)
        {
            LocationPerson?.StandFacing(console.Owner);
            console.Owner.Get<ThingSounds>()?.Call("begin");
        }

        AdditiveLoader.Instance!.LoadScene((int)scene);
    }

    protected override void EndWishLogic() { }

    protected override void UpdateLogic() { }

    protected override void AbortWishLogic(LocationPerson? aborter) { }
}
