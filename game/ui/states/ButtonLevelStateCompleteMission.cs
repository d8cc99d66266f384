namespace Leaflock.Game;

/// <summary>Marks the button of a state that waits for a mission.</summary>
public sealed class ButtonLevelStateCompleteMission : Component;
