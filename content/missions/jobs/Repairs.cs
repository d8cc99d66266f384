using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the two broken machines have in common.</summary>
internal static class Repairs
{
    private static readonly SoundChoice _drip = new("SFX_drip");

    /// <param name="x">The middle of the machine.</param>
    public static WishCoverRemove Repair(this JobSite site, float x, float y)
    {
        WishCoverRemove repair = new() { _wishUsePosition = site.Circle, _lookAtPosition = site.Mark("Machine", x, y) };
        site.Root.GetBelow<Leak>(alsoInactive: true)!._repair = repair;
        return repair;
    }

    /// <param name="along">Where somebody stands who repairs it, in cells from its middle along the wall, and into the room.</param>
    public static SceneObject Damage(Thing thing, string boards, float along, float before, bool sprays = false)
    {
        Cover cover = new() { _hidesProduct = false };
        SceneObject damage = Mess.Over(thing, boards, along, before, cover);
        Leak leak = new() { _damage = cover, _drip = _drip };
        damage.Add(leak);
        if (!sprays)
            return damage;

        leak._drops = Drops();
        damage.Children[0].Children.Add(new SceneObject("Drops") { Components = { leak._drops } });
        return damage;
    }

    private static Particles Drops() => new()
    {
        Order = 1, Pictures = Effects.Drawings("drop"), Loop = true, Rate = 6, Life = (0.5f, 0.8f), Speed = (1.2f, 2), Size = (0.16f, 0.26f), Direction = (130, 80),
        Start = new Vector2(-0.4f, 0.3f), From = new Vector2(0.1f, 0.3f), Force = new Vector2(0, -5), InWorldSpace = false, ColorOverLife = Effects.FadeOut(Color.White),
    };
}
