namespace Leaflock.Game;

/// <summary>Something that nobody uses: it only answers a tap.</summary>
public abstract class ClickableWish : WishBase, IClickWishLaucher
{
    protected SceneObject Thing => (ProductHolder?.ProductGO).Alive()?.Owner ?? Owner;

    public abstract void StartOnClick();

    protected override void StartWishLogic() { }

    protected override void EndWishLogic() { }

    protected override void UpdateLogic() { }

    protected override void AbortWishLogic(LocationPerson? aborter) { }

    /// <summary>By the thing's own voice.</summary>
    protected void Sound(string call = "play") => Thing.Get<ThingSounds>()?.Call(call);
}
