namespace Leaflock.Game;

/// <summary>The thought cloud over a person. Not built yet: it shows nothing.</summary>
public class CloudWish : BlockerMonoBase;
