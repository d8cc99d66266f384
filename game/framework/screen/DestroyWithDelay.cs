namespace Leaflock.Game;

/// <summary>Removes its object some time after it was told to start.</summary>
public sealed class DestroyWithDelay : Component
{
    internal float seconds = 3;

    public void OnStart() => CoroutineHandler.StartOnScene(CoroutineHandler.InstructionCallback(Wait.Seconds(seconds), Owner.Destroy));
}
