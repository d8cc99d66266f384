using System.Collections;

namespace Leaflock.Game;

/// <summary>Cheers of the heroes: "Wow!"</summary>
public sealed class AmazeSoundPlayer : Component
{
    internal SoundsSource[] allSounds = [];
    internal float playCooldown = 4;
    internal bool canPlayCooldownSound = true;
    private Routine? _cooldown;
    private string _last = "";

    public bool CanPlayCooldownSound => canPlayCooldownSound;

    /// <summary>Not again and again: too soon after another one, there is none.</summary>
    public void PlaySoundWithCooldown(DressingUp.Character character)
    {
        if (!canPlayCooldownSound)
            return;

        canPlayCooldownSound = false;
        PlayAmazeSound(character);
        Stop(_cooldown);
        _cooldown = Run(IeCooldown());
    }

    public void PlayAmazeSound(DressingUp.Character character) => AudioControllerBase.Play([GetSound(character)]).LikeVoice().Start();

    /// <summary>Gives the seconds it takes.</summary>
    public float SayAmazeSound(Oru_Tessal.Character actor, DressingUp.Character character) => actor.Talk(GetSound(character));

    /// <summary>Never the same twice in a row, if he has others. One of somebody else when the hero has none.</summary>
    public string GetSound(DressingUp.Character character)
    {
        string[] sounds = (Array.Find(allSounds, source => source.GetKey == character) ?? allSounds[0]).sounds;
        string[] others = [.. sounds.Where(name => name != _last)];
        return _last = Utils.GetRandomElement(others.Length > 0 ? others : sounds);
    }

    private IEnumerator IeCooldown()
    {
        yield return Wait.Seconds(playCooldown);
        canPlayCooldownSound = true;
    }

    /// <summary>The cheers of one hero.</summary>
    public sealed class SoundsSource
    {
        internal DressingUp.Character charKey;
        internal string[] sounds = [];

        public DressingUp.Character GetKey => charKey;
    }
}
