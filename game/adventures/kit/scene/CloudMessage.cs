using System.Numerics;

namespace Leaflock.Game;

/// <summary>A thought that rises in small clouds, one after the other, until its picture appears.</summary>
public sealed class CloudMessage : Component
{
    internal SceneObject[] _clouds = [];
    internal Image _icon = null!;
    internal List<Vector3> _defaulCloudScale = [];
    private Sequence? _running;

    protected override void OnInitialized() => _defaulCloudScale = [.. _clouds.Select(static cloud => cloud.LocalScale)];

    protected override void OnFirstFrame()
    {
        // By hand: a thought asked for in this very frame is still to come up.
        _icon.Owner.LocalScale = default;
        foreach (SceneObject cloud in _clouds)
            cloud.LocalScale = default;
    }

    public Sequence Show(Picture? sprite, float time)
    {
        _icon.Picture = sprite;
        Sequence steps = Begin();
        for (int i = 0; i < _clouds.Length; i++)
            steps.Then(_clouds[i].ScaleTo(_defaulCloudScale[i], StepOf(time)));
        return steps.Then(_icon.Owner.ScaleTo(1, StepOf(time)));
    }

    public Sequence Hide(float time)
    {
        Sequence steps = Begin().Then(_icon.Owner.ScaleTo(0, StepOf(time)));
        for (int i = _clouds.Length - 1; i >= 0; i--)
            steps.Then(_clouds[i].ScaleTo(0, StepOf(time)));
        return steps;
    }

    /// <summary>The next thought may come before the last one has gone.</summary>
    private Sequence Begin()
    {
        _running?.Kill();
        return _running = new Sequence(Owner);
    }

    private float StepOf(float time) => time / (_clouds.Length + 1);
}
