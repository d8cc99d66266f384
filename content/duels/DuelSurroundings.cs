using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What is seen above and below the duels in windows higher than 4:3.</summary>
internal static class DuelSurroundings
{
    private const int Order = DuelOrder.Family - 5;

    /// <summary>A balloon, a kite, and toys on the lawn.</summary>
    /// <param name="answers">Not where a finger anywhere leads a bat or throws.</param>
    public static SceneObject Toys(bool answers = true)
    {
        SceneObject Toy(string name, float x, float y, float size, string sound, int order = Order)
        {
            SceneObject toy = DuelPicture.At(name, x, y, size, order);
            return answers ? Lively.Answering(toy, sound) : toy;
        }

        SceneObject balloon = new("Balloon", -5.2f, 12.2f) { Children = { Toy("duel-balloon", 0, 0, 1.7f, "SFX_giggle") } };
        SceneObject kite = new("Kite", 6.4f, 12.8f) { Children = { Toy("duel-kite", 0, 0, 0.95f, "SFX_page") } };
        SceneObject blanket = Toy("picnic-blanket", 5, -12.9f, 1, "SFX_page");
        blanket.LocalScale = new Vector3(0.58f, 0.34f, 1);
        blanket.Angle = -4;
        return High("Toys", Lively.Move(balloon, 11, new Track("") { Y = Lively.Sway(0.3f, 11) }), Lively.Move(kite, 6, new Track("") { Turn = Lively.Sway(5, 6) }),
            blanket, Toy("golf-bricks", 4.8f, -12.5f, 1, "SFX_toy_blocks", Order + 1), Toy("beach-ball", 1.3f, -14.9f, 1.4f, "SFX_toy_ball"), Toy("duel-pool", -3.2f, -12.8f, 1.7f, "SFX_toy_duck"));
    }

    /// <summary>Where the golf course's creek ends; it covers the pool.</summary>
    public static SceneObject Pond()
    {
        SceneObject pond = DuelPicture.At("golf-pond", 0, 0, 1, DuelOrder.Board + 1), duckling = DuelPicture.At("golf-duckling", -3, -12.7f, 1.9f, DuelOrder.Board + 2);
        pond.Components.Add(new BoxCollider { IsTrigger = true, Offset = new Vector2(-3.2f, -12.8f), Size = new Vector2(8.6f, 5) });
        pond.Components.Add(new TouchNudge { _drawing = duckling, _sound = new SoundChoice("SFX_toy_duck") });
        return High("Pond", pond, duckling);
    }

    /// <summary>Gulls over the beach.</summary>
    public static SceneObject Gulls() => High("Gulls", Gull(-5.6f, 12.6f, 2.2f, 4.2f), Gull(-2.9f, 11.2f, 1.6f, 3.4f), Gull(6.2f, 12, 1.9f, 3.8f));

    private static SceneObject Gull(float x, float y, float size, float seconds) =>
        Lively.Picture("paper-gull", x, y, size, Order, seconds, new Track("") { Y = Lively.Sway(0.25f, seconds), Turn = Lively.Sway(4, seconds) });

    /// <summary>Scenery that no other window draws.</summary>
    public static SceneObject High(string name, params SceneObject[] scenery)
    {
        SceneObject high = new(name) { Components = { new HighScenery { Beyond = AdventureScreen.Narrowest } } };
        foreach (SceneObject one in scenery)
            high.Children.Add(one);
        return high;
    }
}
