using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Characters;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The family on the lawn, watching the duels. They stand in the world at the size at which the party shows them.</summary>
internal static class DuelPeople
{
    /// <summary>The party is seen from farther away than the house, so people are drawn larger.</summary>
    private const float PartySize = 1.75f;

    /// <param name="x">The feet, in world units from the middle of the lawn.</param>
    /// <param name="size">1 is a child beside the board; spectators at the back are about 0.8.</param>
    /// <param name="isForFirst">Who is cheered: true for player 1, false for player 2, none for both.</param>
    public static SceneObject Watching(
        CharacterType who, string joy, float x, float y, float size, bool isMirrored = false, bool? isForFirst = null, string rest = PersonMotions.Idle, string clothes = "Default")
    {
        SceneObject fan = Person(who, x, y, size, isMirrored, rest, clothes, DuelOrder.Family);
        fan.Add(new DuelFan { _joy = joy, _isForFirst = isForFirst });
        return fan;
    }

    /// <summary>The same for somebody who plays.</summary>
    public static SceneObject Person(
        CharacterType who, float x, float y, float size, bool isMirrored, string rest = PersonMotions.Idle, string clothes = "Default", int order = DuelOrder.Things)
    {
        Rig rig = new(People.Rig, who.ToString()) { Mirrored = isMirrored };
        rig.Dress(People.Rig.Clothes(who.ToString(), clothes));
        rig.Play(0, rest, loop: true, fade: 0);
        return new SceneObject(who.ToString(), x, y)
        {
            LocalScale = new Vector3(PartySize * size),
            Components = { new Figure { Rig = rig, Order = order }, MotionSounds.Of(who) },
        };
    }
}
