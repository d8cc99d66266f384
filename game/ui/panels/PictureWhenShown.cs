namespace Leaflock.Game;

/// <summary>Fetches an element's picture when somebody sees it for the first time; until then it costs nothing.</summary>
public sealed class PictureWhenShown : Component
{
    internal string _art = "";
    internal Image _image = null!;

    /// <summary>The game may have given it another one before.</summary>
    protected override void OnEnabled() => _image.Picture ??= Pictures.Get(_art);
}
