/*
 * Puts together the feeding game: sea, jetty, two boys looking on, three dolphins and a bowl for
 * each kind of food. The parts are built first and hung into the scene, then their components go
 * to DolphinsSceneController, which is told to need as many dolphins as the array holds. Bowl
 * returns the holder component, and the scene reaches the bowl itself through its Owner.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Dolphins;
using Leaflock.Host;
using FoodType = Leaflock.Game.Dolphins.FoodContainer.FoodType;

namespace Leaflock.Content;

/// <summary>Three dolphins before a jetty, each with a wish. Whoever feeds them all sails on.</summary>
public static class Dolphins
{
    /// <summary>
    /// Drawing orders from back to front: posts at Jetty, planks one higher, boys two higher, bowls
    /// ten higher.
    /// </summary>
    private const int Jetty = SeaScenery.Wave3 + 10, Bowls = Jetty + 10;
    /// <summary>
    /// Kinds numbered 0 to 3 stand at -3.15, -1.05, 1.05 and 3.15, a row of four with its middle at
    /// 0.
    /// </summary>
    private const float FirstBowl = -3.15f, BetweenBowls = 2.1f, BowlHeight = -3.2f, InBowl = 0.35f;

    /// <summary>
    /// Bowls and food icons both follow this list, so they keep the same order. A new kind needs
    /// its own bowl and sea-food pictures, named after it.
    /// </summary>
    private static readonly FoodType[] _kinds = Enum.GetValues<FoodType>();

    public static readonly Template<SceneObject> Scene = new("Scenes/Dolphins", static () =>
    {
        // The negative size turns Oskolan to the left, so that the two face each other across the
        // jetty.
        SceneObject tavi = AdventureBoys.Watching(CharacterType.Tavi, -4.7f, -3.35f, 1.15f, Jetty + 2), oskolan = AdventureBoys.Watching(CharacterType.Oskolan, 4.7f, -3.35f, -1.15f, Jetty + 2);
        SceneObject scene = new("Dolphins")
        {
            Components = { new AwakeSceneAnalytics() },
            Children =
            {
                SeaScenery.View(),
                SeaScenery.Build(new Vector2(4.5f, 2.9f), new Vector2(1, 1.95f), [(1, -4.6f, 3, 0.75f), (2, 0.4f, 3.2f, 0.6f)], 1.2f, 0.3f, -1.85f),
                Lively.Picture("jetty-post", -5.5f, -2.5f, 1.1f, Jetty, 1), Lively.Picture("jetty-post", 5.5f, -2.5f, 1.1f, Jetty, 1),
                Planks(), tavi, oskolan,
            },
        };
        Dolphin[] dolphins = [Swimmers.Build("sky", -3.7f, -1.1f), Swimmers.Build("lagoon", -0.1f, -0.85f), Swimmers.Build("lilac", 3.5f, -1.1f)];
        ContainsFood[] bowls = [.. _kinds.Select(Bowl)];
        foreach (SceneObject added in dolphins.Select(static x => x.Owner).Concat(bowls.Select(static x => x.Owner)))
            scene.Children.Add(added);
        SceneObject hand = Hand.Carrying();
        scene.Children.Add(hand);
        scene.Children.Add(new SceneObject("Feeding")
        {
            Components =
            {
                new DolphinsSceneController
                {
                    neededDolphins = dolphins.Length, dolphins = dolphins, food = [.. bowls.Select(static bowl => bowl._food)], _containsFood = bowls,
                    avaleableFood = [.. _kinds.Select(static kind => new DolphinsSceneController.FoodInfo { foodType = kind, icon = Pictures.Get($"adventures/sea-food-{kind}") })],
                    hintCooldown = 3, hinter = hand.Get<PuzzleHinter>()!, introSound = "dolphins_intro", _speaker = oskolan.Get<Game.Oru_Tessal.Character>(),
                    _friends = [tavi.Get<ReactionCharacter>()!, oskolan.Get<ReactionCharacter>()!],
                    _seaSound = Sounds.Get("NonLanguage/SFX_sea_loop"), _takeFoodSoud = Sounds.Get("NonLanguage/SFX_fish_take"),
                },
            },
        });
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    /// <summary>Long enough for the narrowest window.</summary>
    private static SceneObject Planks()
    {
        // Stretched in height alone, for which the single size given to Lively.Picture is not
        // enough.
        SceneObject jetty = Lively.Picture("jetty", 0, -2.82f, 1, Jetty + 1, 1);
        jetty.LocalScale = new Vector3(1, 1.2f, 1);
        return jetty;
    }

    private static ContainsFood Bowl(FoodType kind)
    {
        // Hangs on the bowl and not on the food, so it stays put while the food is carried about.
        // Both start at InBowl, so the return point is exactly where the food lay.
        SceneObject home = new("Home", 0, InBowl);
        FoodContainer food = new() { foodType = kind, returnPoint = home };
        // Begins switched off, and the food below it with it, until something makes the bowl
        // active.
        SceneObject bowl = Lively.Picture($"bowl-{kind}", FirstBowl + (int)kind * BetweenBowls, BowlHeight, 1.05f, Bowls, 1);
        ContainsFood holder = new() { _foodType = kind, _food = food };
        bowl.Active = false;
        bowl.Components.Add(holder);
        bowl.Children.Add(home);
        bowl.Children.Add(new SceneObject($"Food {kind}", 0, InBowl)
        {
            Components =
            {
                new Sprite($"adventures/sea-food-{kind}") { SortingLayer = "Effects" }, food, new Body { IsKinematic = true },

                // As wide as the bowl, for small fingers.
                new BoxCollider { IsTrigger = true, Size = new Vector2(1.95f, 1.5f) },
            },
        });
        return holder;
    }
}
