namespace Leaflock.Game;

/// <summary>Draws a row of things one over the other.</summary>
public sealed class MeshRenderersView : Component
{
    internal Visual[] _meshRenderers = [];
    internal int _step;

    public void SetSortingOrder(int order)
    {
        for (int i = 0; i < _meshRenderers.Length; i++)
            if (_meshRenderers[i].IsAlive())
                _meshRenderers[i].Order = order + i * _step;
    }
}
