/*
 * Adds nothing to RacketEndState; the whole behaviour of this state is inherited.
 */
namespace Leaflock.Game.Volleyball;

public sealed class VolleyballState_End : RacketEndState;
