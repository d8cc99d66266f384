namespace Leaflock.Host;

/// <summary>A configuration asset: one object shared by all who name it, built at its first use.</summary>
public sealed class Asset<T>(string path, Func<T> build) : Resource(path) where T : class
{
    private T? _value;

    public T Value => _value ??= Once(build);

    public override object Built => Value;

    public static implicit operator T(Asset<T> asset) => asset.Value;

    internal override void Forget() => _value = null;
}
