namespace Leaflock.Game;

/// <summary>A job for the family.</summary>
public abstract class MissionBase : BlockerMonoBase;

/// <summary>Cleaning, as one person wants to do it.</summary>
public class MisForCharClearDirt : MissionBase;
