namespace Leaflock.Game;

/// <summary>Where one person stands when a location opens. Its object is called after it: "POS_[Mama]".</summary>
public sealed class LocPersStartupPos : Component
{
    internal CharacterType _characterType;
    internal bool _lookOnRight = true;

    public CharacterType CharacterType => _characterType;
    public bool LookOnRight => _lookOnRight;

    protected override void OnConfigure() => Owner.Name = $"POS_[{_characterType}]";
}
