using System.Collections;

namespace Leaflock.Game;

/// <summary>Tools that are there in the debug mode, and come back whoever has switched them off.</summary>
public sealed class PauseCanvasDebug : Component
{
    private const float Interval = 3;

    internal List<SceneObject> _gameObjects = [];

    protected override void OnFirstFrame() => Run(IeShow());

    private IEnumerator IeShow()
    {
        if (!Buffer.DebugEnabled)
            Switch(on: false);

        while (true)
        {
            yield return Wait.Seconds(Interval);
            if (Buffer.DebugEnabled)
                Switch(on: true);
        }
    }

    private void Switch(bool on)
    {
        foreach (SceneObject tool in _gameObjects)
            if (tool.IsAlive())
                tool.Active = on;
    }
}
