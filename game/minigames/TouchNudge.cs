namespace Leaflock.Game;

/// <summary>Ducks under each finger, also when it isn't its turn: nothing on the lawn is dead.</summary>
public sealed class TouchNudge : Component, IPointerDown
{
    private const float Depth = -0.07f, Time = 0.25f;
    private const int Swings = 6;

    /// <summary>What ducks. Nobody else may scale it.</summary>
    internal SceneObject _drawing = null!;

    /// <summary>For what has nothing else to say.</summary>
    internal SoundChoice? _sound;
    private Tween? _nudge;

    public void OnPointerDown(Pointer pointer)
    {
        // To its end first: it would remember the ducked size as its own.
        _nudge.KillIfValid(complete: true);
        _nudge = _drawing.PunchScale(new System.Numerics.Vector3(Depth), Time, Swings);
        RoomSounds.Instance.Play(_sound);
    }
}
