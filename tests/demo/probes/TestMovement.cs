using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Key A: somebody walks from one mark to the other.</summary>
public sealed class TestMovement : Component
{
    internal SceneObject _transform1 = null!;
    internal SceneObject _transform2 = null!;
    internal CharacterMovement _character = null!;
    internal float _durat = 2;

    /// <summary>From mark to mark, for whoever wants to reckon the pace.</summary>
    internal float dist;

    protected override void OnFrame()
    {
        if (!Stage.Current.Input.Pressed(Key.A))
            return;

        Log.Write("<color=black>KeyCode.A)</color>", this);
        _character.Owner.Place = _transform1.Place;
        _character.MoveTo(_transform2, _durat);
        dist = Vector2.Distance(_transform1.Place, _transform2.Place);
    }
}
