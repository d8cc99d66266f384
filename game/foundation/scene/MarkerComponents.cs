namespace Leaflock.Game;

// Scenes name these, but they have nothing to do while the game runs.

public sealed class ExtensionsSO : Component;

public sealed class CharacterIndexValidator : Component;

public sealed class DragableArea : Component;

public sealed class App;
