namespace Leaflock.Game;

/// <summary>Keeps a person busy with nothing until somebody breaks it off.</summary>
public sealed class WishComeInCenter : WishBase
{
    protected override void StartWishLogic() { }

    protected override void EndWishLogic() { }

    protected override void UpdateLogic() { }

    protected override void AbortWishLogic(LocationPerson? aborter) { }
}
