/*
 * Defines the arrow that the spawner of the duel throws: a sprite, the Arrow component that moves
 * it, and two bursts on a child. Arrow holds both bursts, one for a hit and one for a failure, and
 * neither plays by itself.
 */
using System.Numerics;
using Leaflock.Game.ArrowWheel;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>An arrow, the same for both sides. Its cup is what arrives.</summary>
internal static class FlyingArrow
{
    public static readonly Template<Arrow> Template = new("MiniGames/ArrowThrower/Arrow", static () =>
    {
        // Rings for a hit spread slowly, puffs for a failure faster.
        Particles hit = Burst("ring", 4, (0, 0.6f), (0.6f, 1.3f)), fail = Burst("puff", 3, (0.5f, 1.5f), (0.6f, 0.9f));
        return new SceneObject("Arrow")
        {
            LocalScale = new Vector3(0.9f),

            // Behind the rim, into which the cup presses itself.
            Components = { new Sprite("cup-arrow") { Order = DuelOrder.Board - 1 }, new Arrow { _speed = 26, angleSize = 7, _pfxOnHit = hit, _pfxOnFail = fail } },
            Children = { new("Effects") { Components = { hit, fail } } },
        };
    });

    /// <summary>
    /// Both kinds start at 0.3 of their size, a ring of 1.3 at 0.39, and fade within half a second.
    /// They are drawn in front, though the arrow itself lies behind the wheel.
    /// </summary>
    private static Particles Burst(string picture, int count, (float, float) speed, (float, float) size) => new()
    {
        Order = DuelOrder.Front, Pictures = Effects.Drawings(picture), Burst = count, Life = (0.25f, 0.5f), Speed = speed, Size = size, PlayOnEnable = false,
        SizeOverLife = Curve.Linear(0, 0.3f, 1, 1), ColorOverLife = Effects.FadeOut(Color.White),
    };
}
