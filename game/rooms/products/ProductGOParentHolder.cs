namespace Leaflock.Game;

/// <summary>Marks an object to which furniture may belong.</summary>
public sealed class ProductGOParentHolder : Component;

/// <summary>Marks an object with pictures of furniture.</summary>
public sealed class ProductSpritesHolder : Component;
