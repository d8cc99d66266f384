/*
 * Holds what the character's other actions share: the puppet, clips, motion names and paces,
 * together with idling, merriment, facing and size. The body track carries one main motion at a
 * time, so whatever plays there replaces the last, and SetIdleState is the way back to rest.
 * Facing lies in the sign of the owner's X scale, which Flip changes and Scale preserves.
 * OnConfigure must have found the puppet before any motion is played.
 */
using System.Numerics;

namespace Leaflock.Game.Oru_Tessal;

/// <summary>
/// One who plays in a scene as its script says: walks, jumps, talks, is merry. Each call tells how many seconds it takes;
/// the script waits that long before it goes on.
/// </summary>
public sealed partial class Character : Component
{
    private const int BodyTrack = 0;
    private const int TALK_MIX_TRACK_INDEX = 5;

    internal bool randomizeStartAnimation = true;
    internal Puppet _skeletonAnimation = null!;
    internal LetterFlipper? _letterFlipper;
    internal Visual? _mesh;
    internal float moveSpeed = 1.34f;
    internal SoundClip? walkAudioClip;
    internal string _moveAnimation = "walk";
    internal float runSpeed = 3.35f;
    internal SoundClip? runAudioClip;
    internal string _runAnimation = "run";
    internal SoundClip? _jumpAudioClip;
    internal string _jumpAnimation = "jamp";
    internal string _idleAnimation = "Idle";
    internal string _funAnimation = "";
    internal string _speakAnimation = "talk";
    internal string _speakMixAnimation = "talk_mix";
    private PlayingSound? _funSound;

    public float PlayFunAnimation(bool isIdle, string funSound = "")
    {
        // Here isIdle means that the motion loops, and the sound with it.
        _skeletonAnimation.Play(BodyTrack, _funAnimation, isIdle);
        if (funSound != "")
            _funSound = AudioController.PlaySound(funSound, StreamGroup.FX, 1, isIdle);
        // A looping motion has no end after which idle could follow; StopFunAnimation ends it. The
        // time given back is that of one pass.
        if (!isIdle)
            _skeletonAnimation.Queue(BodyTrack, _idleAnimation, loop: true);
        return _skeletonAnimation.Duration(_funAnimation);
    }

    public void StopFunAnimation()
    {
        if (_funSound?.IsPlaying() == true)
            _funSound.Stop();
        SetIdleState(Dice.Share());
    }

    /// <param name="time">Where in the motion to begin, 0 to 1.</param>
    public void SetIdleState(float time)
    {
        // Idle that is already playing goes on undisturbed instead of jumping to another point.
        if (_skeletonAnimation.Playing(BodyTrack) == _idleAnimation)
            return;

        _skeletonAnimation.Play(BodyTrack, _idleAnimation, loop: true);
        _skeletonAnimation.Seek(BodyTrack, time);
    }

    /// <param name="side">Less than 0 is to the left.</param>
    public void Flip(int side)
    {
        Vector3 scale = Owner.LocalScale;
        bool looksLeft = Owner.WorldScale.X < 0;
        // Whether to mirror is judged by the world scale, but the local one is changed. With a
        // scale of -0.8 and no mirrored parent, side 1 gives 0.8 and side -1 leaves -0.8.
        float width = (side >= 0, looksLeft) switch
        {
            (true, true) or (false, false) => -scale.X,
            (true, false) => Math.Abs(scale.X),
            (false, true) => -Math.Abs(scale.X),
        };
        Owner.LocalScale = scale with { X = width };
        _letterFlipper.Alive()?.FlipLetter(side);
    }

    /// <summary>Grows or shrinks, and goes on looking where it looks.</summary>
    public Tween Scale(float value, float time, int flip = 1)
    {
        Vector3 scale = Owner.LocalScale;
        // With an X scale of -1, a value of 1.2 and a flip of 1, X goes to -1.2 and he still looks
        // left; a flip of -1 would turn him.
        return Owner.ScaleTo(new Vector3(Sign(scale.X) * flip * value, Sign(scale.Y) * value, value), time);
    }

    public void SetSortingOrder(int order)
    {
        if (_mesh is not null)
            _mesh.Order = order;
    }

    protected override void OnConfigure()
    {
        _skeletonAnimation ??= Owner.GetBelow<Puppet>(alsoInactive: true)!;
        _mesh ??= Owner.GetBelow<Figure>(alsoInactive: true);
    }

    protected override void OnInitialized() => _letterFlipper ??= Owner.Get<LetterFlipper>();

    protected override void OnFirstFrame()
    {
        // Only the badge has to be matched to the scale he starts with, so Flip isn't needed.
        _letterFlipper.Alive()?.FlipLetter(Sign(Owner.LocalScale.X));
        if (randomizeStartAnimation)
            _skeletonAnimation.Seek(BodyTrack, Dice.Share());
    }

    protected override void OnDisabled()
    {
        _moveSound?.Stop();
        _jumpSound?.Stop();
    }

    /// <summary>
    /// Zero counts as positive, unlike in Math.Sign, so a scale of 0 can't wipe out the product in
    /// Scale.
    /// </summary>
    private static int Sign(float value) => value >= 0 ? 1 : -1;
}
