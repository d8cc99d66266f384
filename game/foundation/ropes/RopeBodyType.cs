namespace Leaflock.Game.Pallumera;

/// <summary>Whether a rope swings, only follows what moves it, or hangs still.</summary>
public enum RopeBodyType { Dynamic, Kinematic, Static }
