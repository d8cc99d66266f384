namespace Leaflock.Game.PingPong;

public sealed class PingPongState_EndGame : RacketEndState;
