/*
 * Polls two inputs each frame, one for each character. Q plays testAnimJumpIntoWater, which asks
 * the animator for its Leap state; a LeapingGraph answers that with its own sequence. A click
 * sends the second character to its place.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Host;

namespace Leaflock.Game.Scripts.DEMO;

/// <summary>Key Q: one leaps into the water. The other walks to each click.</summary>
public sealed class testRootMotion : Component
{
    internal Characters.Character _character = null!;
    internal Characters.Character _character2 = null!;

    protected override void OnFrame()
    {
        if (Stage.Current.Input.Pressed(Key.Q))
        {
            Log.Write("<color=black>KeyCode.Q</color>", this);
            _character.CharacterAnimations.Play(new testAnimJumpIntoWater());
        }

        if (Clicks.Began(Clicks.Primary, out Vector2 place))
            _character2.CharacterMovement.MoveToBySpeed(place, 1);
    }
}
