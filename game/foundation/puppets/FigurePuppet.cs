/*
 * Plays the motions of a Puppet on the Rig of a Figure. The base class keeps track of what plays
 * and what waits, and calls Begin, End and IsOver here, which pass it on to the rig. Events of the
 * rig reach listeners through Tell, and Hear sees to it that only one rig is listened to at a
 * time. Become changes the rig while the motions go on.
 */
namespace Leaflock.Game;

/// <summary>One of the family. A motion of the body may bring its face along: "joy-cheer+mood-happy".</summary>
public sealed class FigurePuppet : Puppet
{
    private const int Body = 0, Mood = 2;

    internal Figure _figure = null!;

    /// <summary>Played from the beginning, over and over.</summary>
    internal string _first = "Idle";
    private Rig? _heard;

    public Figure Figure => _figure;

    public Rig Rig => _figure.Rig!;

    /// <summary>Somebody else of the same kind takes the place, in the middle of the same motions.</summary>
    public void Become(string person)
    {
        _figure.Rig = new Rig(Rig.Data, person);
        Hear(Rig);
        // Begin is used rather than Play, so waiting motions stay and OnStarted isn't raised. Body
        // comes before Mood, so a motion of Mood's own wins over the face the body brings.
        for (int track = 0; track < TrackCount; track++)
            if (Playing(track) is { } motion)
                Begin(track, motion, loop: true, fade: 0);
    }

    public override float Duration(string motion) => Rig.Duration(OfBody(motion));

    /// <summary>
    /// Asks the rig and not the base class, which doesn't know of a face brought along by the body.
    /// A share of 0.5 in a motion of 2 seconds seeks to 1.
    /// </summary>
    public override void Seek(int track, float share) => Rig.Seek(track, share * Rig.Duration(Rig.Playing(track) ?? ""));

    public override void SetSpeed(int track, float speed) => Rig.SetSpeed(track, speed);

    public override void SetSkin(params IEnumerable<string> skins)
    {
        Rig.ResetParts();
        if (!Rig.Dress(skins))
            Log.Warn($"{Owner.Name} doesn't own all of {string.Join(", ", skins)}", this);
    }

    protected override void OnConfigure() => _figure ??= Owner.GetBelow<Figure>(alsoInactive: true)!;

    protected override void OnInitialized()
    {
        // A motion that was started earlier is left alone.
        if (Playing(Body) is null)
            Play(Body, _first, loop: true, fade: 0);
    }

    protected override void OnEnabled() => Hear(Rig);

    protected override void OnDisabled() => Hear(null);

    protected override bool Begin(int track, string motion, bool loop, float fade)
    {
        if (!Rig.Play(track, OfBody(motion), loop, fade))
            return false;

        // For "joy-cheer+mood-happy" the body part has 9 characters, so the face begins at 10. A
        // body motion without a face clears the one before.
        if (track == Body && motion.Length > OfBody(motion).Length)
            Rig.Play(Mood, motion[(OfBody(motion).Length + 1)..], loop: true, fade);
        else if (track == Body)
            Rig.Clear(Mood, fade);
        return true;
    }

    protected override void End(int track, float fade) => Rig.Clear(track, fade);

    protected override bool IsOver(int track) => Rig.Ended(track);

    /// <summary>
    /// A plus at the very beginning doesn't divide: the whole name then goes to the body.
    /// </summary>
    private static string OfBody(string motion) => motion.IndexOf('+') is > 0 and int end ? motion[..end] : motion;

    private void Hear(Rig? rig)
    {
        if (_heard is not null)
            _heard.OnEvent -= Tell;
        _heard = rig;
        if (_heard is not null)
            _heard.OnEvent += Tell;
    }
}
