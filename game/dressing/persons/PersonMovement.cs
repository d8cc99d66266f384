using System.Numerics;

namespace Leaflock.Game;

/// <summary>Moves somebody in a dressing room, asked for by name or directly.</summary>
public sealed partial class PersonMovement : Component
{
    private const int Body = 0, Mouth = 5;

    internal PersonBase _personBase = null!;
    internal string _walkAnimationName = "walk", _idleAnimationName = "Idle+mood-happy", _jumpAnimationName = "jamp", _speakAnimationName = "talk_mix";

    /// <summary>Without one, running looks like walking.</summary>
    internal string _runAnimationName = "run";
    internal LetterFlipper? _letterFlipper;
    internal SoundClip? _walkAudio;
    private FigurePuppet _skeletonAnimation = null!;
    private PlayingSound? _steps;
    private Tween? _way;

    /// <summary>Who, where to, units a second, what then, and whether he runs.</summary>
    public static event Action<DressingUp.Character, Vector2, float, Action?, bool>? OnMoveTo;

    /// <summary>Who, along what, seconds for ten units, what then, and whether he turns round at its end.</summary>
    public static event Action<DressingUp.Character, SceneObject[], float, Action?, bool>? OnRunPath;

    public static void AskMoveTo(DressingUp.Character character, Vector2 position, float speed, Action? callback = null, bool run = false) =>
        OnMoveTo?.Invoke(character, position, speed, callback, run);

    public static void AskRunPath(DressingUp.Character character, SceneObject[] points, float speed, Action? callback = null, bool reverse = false) =>
        OnRunPath?.Invoke(character, points, speed, callback, reverse);

    public void SetAnimation(bool loop, string name, int track = Body) => _skeletonAnimation.Play(track, name, loop);

    /// <param name="delay">Seconds after what plays now.</param>
    public void AddAnimation(bool loop, string name, int track = Body, float delay = 0)
    {
        if (delay <= 0)
            _skeletonAnimation.Queue(track, name, loop);
        else
            Owner.After(delay, () => _skeletonAnimation.Queue(track, name, loop));
    }

    public void StopAnimation() => _skeletonAnimation.Clear(Body);

    /// <summary>Says a line and answers how many seconds it takes.</summary>
    public float Talk(string clip)
    {
        float length = AudioController.PlaySound(clip, StreamGroup.VOICE).Length();
        SetAnimation(loop: true, _speakAnimationName, Mouth);
        Owner.After(length, () => _skeletonAnimation.Clear(Mouth));
        return length;
    }

    /// <summary>Looks towards a place.</summary>
    public void ChangeSide(float x)
    {
        Vector3 scale = Owner.LocalScale;
        if (x > Owner.Place.X && scale.X < 0 || x < Owner.Place.X && scale.X > 0)
            Owner.LocalScale = scale with { X = -scale.X };
    }

    public void FlipLetter()
    {
        if (_personBase.GetCharacterKey == DressingUp.Character.Osk)
            _letterFlipper.Alive()?.FlipLetter(Owner.LocalScale.X >= 0 ? 1 : -1);
    }

    protected override void OnInitialized()
    {
        _personBase ??= Owner.Get<PersonBase>()!;
        _skeletonAnimation = _personBase.GetPersonAnimation;
        _letterFlipper ??= Owner.Get<LetterFlipper>();
    }

    protected override void OnEnabled()
    {
        OnMoveTo += MoveTo;
        OnRunPath += RunPath;
    }

    protected override void OnDisabled()
    {
        OnMoveTo -= MoveTo;
        OnRunPath -= RunPath;
        _steps?.Stop();
    }
}
