namespace Leaflock.Game;

/// <summary>The missions that go on at a piece of furniture. Not built yet: there are none.</summary>
public sealed class ProductMissionsHolder : Component;
