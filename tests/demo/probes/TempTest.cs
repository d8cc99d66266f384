using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Ways to walk beside one another: straight on, round what stands in the way, and carried by the motion itself. Key A
/// starts all three, Z the first two; S and X send people to their third marks.
/// </summary>
public sealed class TempTest : Component
{
    internal CharacterMovement _character = null!, _character2 = null!, _character3 = null!;
    internal SceneObject _pos1 = null!, _pos2 = null!, _pos3 = null!;
    internal SceneObject _posa1 = null!, _posa2 = null!, _posa3 = null!;
    internal SceneObject _posb1 = null!, _posb2 = null!, _posb3 = null!;
    internal float _speed = 1;

    protected override void OnFrame()
    {
        Input input = Stage.Current.Input;
        if (input.Pressed(Key.A))
        {
            Begin(_character3, _posb1);
            StartTwo(_pos2, _posa2);
            _character3.MoveToByRoot(_posb2.Place);
        }
        else if (input.Pressed(Key.Z))
        {
            StartTwo(_pos2, _posa2);
        }
        else if (input.Pressed(Key.S))
        {
            Begin(_character, _pos1);
            _character.MoveTo(_pos3, _speed);
            WriteKey();
        }
        else if (input.Pressed(Key.X))
        {
            StartTwo(_pos3, _posa3);
        }
    }

    private void StartTwo(SceneObject first, SceneObject second)
    {
        Begin(_character, _pos1);
        Begin(_character2, _posa1);
        _character.MoveToBySpeed(first, _speed);
        _character2.MoveToBySpeedByNavmesh(second.Place, _speed);
        WriteKey();
    }

    private static void Begin(CharacterMovement walker, SceneObject start)
    {
        walker.StopMovement();
        walker.Owner.Place = start.Place;
    }

    /// <summary>The same line whichever key it was.</summary>
    private void WriteKey() => Log.Write("<color=black>KeyCode.A)</color>", this);
}
