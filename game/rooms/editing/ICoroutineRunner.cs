using System.Collections;

namespace Leaflock.Game;

/// <summary>Runs routines for those that are no components.</summary>
public interface ICoroutineRunner
{
    Routine? Run(IEnumerator steps);

    void Stop(Routine? routine);
}
