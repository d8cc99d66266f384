namespace Leaflock.Host;

/// <summary>Cuts everything below it to its rectangle.</summary>
public sealed class Clip : Component
{
    internal Area Area => Owner.Area ?? Owner.Add(new Area());

    protected internal override void OnConfigure() => _ = Area;
}
