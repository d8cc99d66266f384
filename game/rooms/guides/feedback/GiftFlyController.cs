using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>A gift flies off the panel of a room.</summary>
public sealed class GiftFlyController : Component
{
    public const string Trigger = "isPlayTrigger";
    private const string SFX_GIFT_FLY = "SFX_gift_fly";
    private const float LeaveTime = 0.3f;

    internal SceneObject giftMainGO = null!;
    internal Animator animatorGift = null!;
    internal Area endPosGift = null!;
    internal Area startPosGift = null!;
    internal float speedFly = 0.7f;

    public static GiftFlyController? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    /// <summary>The gift of a panel shrinks, and flies off from there.</summary>
    internal static void Leave(SceneObject gift, Area place) =>
        gift.ScaleTo(0, LeaveTime).OnComplete(() => Instance.Alive()?.PlayAnimation(place));

    public void PlayAnimation(Area start)
    {
        giftMainGO.KillTweens();
        giftMainGO.Place = AtEdge(start.Owner.Place);
        animatorGift.SetTrigger(Trigger);

        // Two rooms may be done at the same moment: one gift is seen, and heard once.
        AudioControllerBase.Play([SFX_GIFT_FLY]).AllowDuplicate(false).Group(StreamGroup.FX).Start();
        giftMainGO.MoveTo(endPosGift.Owner.Place, speedFly).Eased(Ease.QuadInOut);
    }

    public void TEST_PlayAnimation() => PlayAnimation(startPosGift);

    /// <summary>The panel may be away, and far away: the flight would be over before anybody saw it.</summary>
    private Vector2 AtEdge(Vector2 place)
    {
        Rect screen = Owner.ToWorld(Owner.Get<Area>()!.Bounds);
        return Vector2.Clamp(place, screen.Min, screen.Max);
    }
}
