namespace Leaflock.Game;

/// <summary>The thought cloud over a person.</summary>
public class CloudWish : BlockerMonoBase;
