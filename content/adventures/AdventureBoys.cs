using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The family as it plays in the adventures: moved by the scene's own script, in the clothes chosen for it.</summary>
internal static class AdventureBoys
{
    public const string Idle = "Idle+mood-happy";

    private const string Ready = "joy-fist+mood-happy";

    /// <summary>One of the two heroes, in what he wears at sea.</summary>
    /// <param name="size">1 as the adventures' drawings want him; less than 0 looks to the left.</param>
    public static SceneObject Pirate(CharacterType who, float x, float y, float size = 1, int order = 0)
    {
        bool isOskolan = who == CharacterType.Oskolan;
        Character key = isOskolan ? Character.Osk : Character.Tavi;
        SceneObject boy = Actor(who, x, y, size, order);
        boy.Components.Add(new AppereanceCharacter { characterKey = key, tematic = Tematics.pirates, baseSetup = PirateClothes.Of(key), loadOnStart = true });
        if (isOskolan)
            boy.Components.Add(new LetterFlipper());
        return boy;
    }

    /// <summary>Without his sabre, where his hands or his face are needed.</summary>
    public static SceneObject Unarmed(CharacterType who, float x, float y, float size = 1, int order = 0)
    {
        SceneObject boy = Pirate(who, x, y, size, order);
        boy.Components.Add(new EmptyHands());
        return boy;
    }

    /// <summary>Looks on beside the game, and giggles when a finger tickles him.</summary>
    public static SceneObject Watching(CharacterType who, float x, float y, float size, int order)
    {
        SceneObject boy = Unarmed(who, x, y, size, order);
        boy.Components.Add(new BoxCollider { IsTrigger = true, Size = new Vector2(1.1f, 1.9f), Offset = new Vector2(0, 0.95f) });
        boy.Components.Add(new TouchNudge { _drawing = boy, _sound = new SoundChoice("SFX_giggle") });
        return boy;
    }

    /// <summary>Anybody, in the given skins or, without any, as at home.</summary>
    public static SceneObject Actor(CharacterType who, float x, float y, float size = 1, int order = 0, params string[] skins)
    {
        SceneObject actor = Look(who, x, y, size, order, skins);
        actor.Components.Add(new Game.Oru_Tessal.Character { _idleAnimation = Idle });
        actor.Components.Add(new ReactionCharacter
        {
            idleAnimation = Idle, readyAnimations = [Ready], happyAnimations = ["joy-cheer+mood-happy", "joy-jump+mood-happy"], sadAnimations = ["fail"],
        });
        return actor;
    }

    /// <summary>Only the figure, with all that is heard of it. Somebody else moves it.</summary>
    public static SceneObject Look(CharacterType who, float x, float y, float size = 1, int order = 0, params string[] skins)
    {
        Rig rig = new(People.Rig, who.ToString());
        if (skins.Length > 0)
            rig.Dress(skins);
        Figure figure = new() { Rig = rig, Order = order };
        PersonSounds sounds = MotionSounds.Of(who);
        sounds._steps = [];
        return new SceneObject(who.ToString(), x, y)
        {
            LocalScale = new Vector3(size, Math.Abs(size), 1),
            Components = { figure, new FigurePuppet { _figure = figure, _first = Idle }, sounds },
        };
    }

    /// <summary>"Wow!" in both voices.</summary>
    public static AmazeSoundPlayer Cheers()
    {
        static AmazeSoundPlayer.SoundsSource Of(Character who, CharacterType voice) =>
            new() { charKey = who, sounds = [.. Enumerable.Range(1, 3).Select(i => $"wow_{voice}-{i}")] };
        return new AmazeSoundPlayer { allSounds = [Of(Character.Tavi, CharacterType.Tavi), Of(Character.Osk, CharacterType.Oskolan)] };
    }
}
