/*
 * Polls the drag's touch id each frame and rewrites the label only when the id has changed.
 */
using System.Globalization;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Shows which finger holds a thing.</summary>
public sealed class DemoMouseDrag : Component
{
    internal Label _text = null!;
    internal MouseDrag _mouseDrag = null!;
    /// <summary>
    /// Null until the first write, so that any first id, even 0, counts as a change.
    /// </summary>
    private int? _shown;

    protected override void OnConfigure() => _mouseDrag ??= Owner.Get<MouseDrag>()!;

    protected override void OnFrame()
    {
        if (_shown == _mouseDrag.TouchId)
            return;

        _shown = _mouseDrag.TouchId;
        _text.Text = _mouseDrag.TouchId.ToString(CultureInfo.InvariantCulture);
    }
}
