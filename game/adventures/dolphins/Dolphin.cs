/*
 * Drives a dolphin through its visit by the starts and ends of its puppet's motions. Show plays
 * the coming up, whose end leads to idling; HappyStae and SimpleState switch the joy on and off
 * while food is carried. The right food in TryGetFood marks it complete and starts the eating,
 * whose end leads to the dive, and the end of the dive switches the object off and raises OnHide.
 * The public methods therefore only start a motion or set a flag, and HandleEnd decides what
 * follows.
 */
namespace Leaflock.Game.Dolphins;

/// <summary>Comes up with a wish, jumps when it sees what it wants, eats, and dives away content.</summary>
public sealed class Dolphin : Component
{
    private const int Body = 0, Head = 1;

    internal FoodContainer.FoodType neededFood;

    /// <summary>It has eaten.</summary>
    internal bool isComplete;

    /// <summary>Its food is in the player's hand.</summary>
    internal bool isHappy;
    internal Puppet skeleton = null!;
    internal string[] hideAnimtionNames = ["hide"], showAnimtionNames = ["show"], joyAnimationNames = ["joy"], idleAnimationNames = ["idle"], eatingAnimationNames = ["eat"];

    /// <summary>Shakes its head at the wrong food.</summary>
    internal string _refuseAnimation = "no";
    internal Particles? splashParticle;
    internal Puppet _waveSkeleton = null!;
    internal string _showAnimation = "show", _idleAnimation = "idle";
    internal SoundClip? _correctFoodReactionSound, _eatFooReactionSound, _showCloudSound, _splashSound;

    /// <summary>Asking for food, or complaining.</summary>
    internal SoundClip[] _chatter = [];
    internal DialogCloud dialogCloud = null!;
    private PlayingSound? dolphinsReactionSound;

    public event Action? OnComplete;

    /// <summary>It has dived away.</summary>
    public event Action? OnHide;

    protected override void OnEnabled()
    {
        skeleton.OnStarted += HandleStart;
        skeleton.OnEnded += HandleEnd;
        skeleton.OnEvent += HandleEvent;
    }

    protected override void OnDisabled()
    {
        skeleton.OnStarted -= HandleStart;
        skeleton.OnEnded -= HandleEnd;
        skeleton.OnEvent -= HandleEvent;
    }

    public void Show()
    {
        if (isComplete)
            return;

        // Switched on before the motion starts, because the puppet's events are heard only while
        // this is enabled.
        Owner.Active = _waveSkeleton.Owner.Active = true;
        _waveSkeleton.Play(Body, _showAnimation, fade: 0);
        _waveSkeleton.Queue(Body, _idleAnimation, loop: true);
        PlayRandomAnimation(Body, showAnimtionNames, loop: false, fade: 0);
        CloudShow();
    }

    public void Restart(FoodContainer.FoodType kind)
    {
        if (isComplete)
            return;

        // Set before Show, which looks up the picture for the cloud by this kind.
        neededFood = kind;
        Show();
    }

    /// <summary>False when it doesn't want this, or nothing more.</summary>
    public bool TryGetFood(FoodContainer.FoodType kind)
    {
        if (isComplete)
            return false;

        if (kind != neededFood)
        {
            // On the track of the head, so that the body goes on with its own motion.
            skeleton.Play(Head, _refuseAnimation);
            React(Chatter());
            return false;
        }

        // Set before the eating motion is played, because HandleStart and HandleEnd heed that
        // motion only when this is true. It also turns down a second helping.
        isComplete = true;
        OnComplete?.Invoke();
        React(_eatFooReactionSound);
        PlayRandomAnimation(Body, eatingAnimationNames, loop: false);
        return true;
    }

    public void HappyStae()
    {
        // A dolphin that is already happy is left alone, so that a second pick of the same food
        // doesn't start the joy anew.
        if (isComplete || isHappy || !Owner.Active)
            return;

        isHappy = true;
        PlayRandomAnimation(Body, joyAnimationNames, loop: false);
    }

    public void SimpleState()
    {
        // Only lowers the flag: a jump that has begun is played out, and HandleEnd then goes over
        // to idling.
        if (!isComplete)
            isHappy = false;
    }

    public void Hide() => PlayRandomAnimation(Body, hideAnimtionNames, loop: false);

    public void CloudShow()
    {
        AudioController.PlayOnce(_showCloudSound);
        // With no scene controller, or no entry for this food, the cloud comes up without a
        // picture.
        dialogCloud.Show(DolphinsSceneController.instance.Alive()?.GetFoodInfo(neededFood)?.icon);
    }

    public void CloudHide() => dialogCloud.Hide();

    public void PlayRandomAnimation(int track, string[] names, bool loop, float fade = 0.15f) => skeleton.Play(track, Utils.GetRandomElement(names), loop, fade);

    public bool ContainInArray(string[] names, string name) => Array.IndexOf(names, name) >= 0;

    private void HandleStart(int track, string motion)
    {
        if (ContainInArray(joyAnimationNames, motion))
            React(_correctFoodReactionSound);
        else if (isComplete && ContainInArray(eatingAnimationNames, motion))
            CloudHide();
    }

    private void HandleEnd(int track, string motion)
    {
        if (ContainInArray(showAnimtionNames, motion))
        {
            isHappy = false;
            React(Chatter());
            PlayRandomAnimation(Body, idleAnimationNames, loop: true);
        }
        else if (ContainInArray(joyAnimationNames, motion))
        {
            // Joy is played one round at a time, so that each end can look at the flag again.
            // Idling loops, since it has nothing to ask.
            PlayRandomAnimation(Body, isHappy ? joyAnimationNames : idleAnimationNames, loop: !isHappy);
        }
        else if (isComplete && ContainInArray(eatingAnimationNames, motion))
        {
            _waveSkeleton.Owner.Active = false;
            Hide();
        }
        else if (ContainInArray(hideAnimtionNames, motion))
        {
            // Switched off before OnHide is raised, so that a listener who counts the active
            // dolphins doesn't count this one.
            Owner.Active = false;
            OnHide?.Invoke();
        }
    }

    private void HandleEvent(string call)
    {
        if (call is not ("splash" or "splash_2"))
            return;

        splashParticle?.Play();
        AudioController.PlayOnce(_splashSound);
    }

    /// <summary>Each has one voice: the newer sound ends the last one.</summary>
    private void React(SoundClip? sound)
    {
        // The last sound is stopped even when there is no new one to play.
        dolphinsReactionSound?.Stop();
        dolphinsReactionSound = AudioController.PlayOnce(sound);
    }

    private SoundClip? Chatter() => _chatter.Length > 0 ? Utils.GetRandomElement(_chatter) : null;
}
