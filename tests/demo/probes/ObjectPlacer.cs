using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Knows the scene's first surface. A click is only noticed.</summary>
public sealed class ObjectPlacer : Component, IPointerClick
{
    internal float size;
    private GridArea? _grid;

    protected override void OnFirstFrame() => _grid = Stage.Current.Find<GridArea>();

    public void OnPointerClick(Pointer pointer) { }
}
