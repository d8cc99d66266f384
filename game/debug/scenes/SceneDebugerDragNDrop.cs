namespace Leaflock.Game;

/// <summary>Lets testers push the jumper's button aside. It lies over the picture, so it needs no scene's camera for that.</summary>
public sealed class SceneDebugerDragNDrop : DragNDropUI;
