namespace Leaflock.Game;

/// <summary>Sorts a text that hangs in the world among the things there.</summary>
public sealed class TextMeshOrder : Component
{
    internal Label? _textMesh;
    internal Canvas? _renderer;
    internal int _order;

    protected override void OnConfigure()
    {
        _textMesh ??= Owner.GetBelow<Label>(alsoInactive: true);
        _renderer ??= _textMesh?.Area.Canvas;
        Apply();
    }

    protected override void OnInitialized() => Apply();

    private void Apply()
    {
        if (_renderer is not null)
            _renderer.Order = _order;
    }
}
