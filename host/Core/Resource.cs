namespace Leaflock.Host;

/// <summary>A piece of content that can be found by its path.</summary>
public abstract class Resource(string path)
{
    private bool _isBuilding;

    public string Path { get; } = path;

    /// <summary>The asset, or the template's model: lets a check look through all that was authored.</summary>
    public abstract object Built { get; }

    /// <summary>Drops what was built, so that the next use starts afresh.</summary>
    internal abstract void Forget();

    /// <summary>Assets that name each other in a circle get a message instead of an endless loop.</summary>
    protected T Once<T>(Func<T> build)
    {
        if (_isBuilding)
            throw new InvalidOperationException($"{Path} needs itself while it is built; let one side name a template");

        _isBuilding = true;
        try
        {
            return build();
        }
        finally
        {
            _isBuilding = false;
        }
    }
}
