namespace Leaflock.Host;

/// <summary>Fades, blocks or lets through everything below it.</summary>
public sealed class ElementGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
    public bool CatchesTouches { get; set; } = true;

    /// <summary>Whether no group above an object forbids it to react.</summary>
    internal static bool Allows(SceneObject? from)
    {
        for (SceneObject? at = from; at is not null; at = at.Parent)
            if (at.Get<ElementGroup>() is { Interactable: false, Enabled: true })
                return false;
        return true;
    }
}
