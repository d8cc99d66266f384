namespace Leaflock.Game;

/// <summary>A job for the family. Not built yet: nothing starts or ends it.</summary>
public abstract class MissionBase : BlockerMonoBase;

/// <summary>Cleaning, as one person wants to do it. Not built yet.</summary>
public class MisForCharClearDirt : MissionBase;
