using System.Collections;

namespace Leaflock.Game;

/// <summary>Work that a scene change must finish before the next scene is seen. Its steps are what it enumerates.</summary>
public interface ILoadable : IEnumerable, IDisposable
{
    string identifier { get; }
    bool isDone { get; }

    /// <summary>0 to 1.</summary>
    float progress { get; }

    string? GetProgressBytesString();
}
