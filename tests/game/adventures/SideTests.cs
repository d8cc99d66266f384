/*
 * Tries small helpers on an otherwise bare stage: cheering voices and a spawner of obstacles. The
 * tests build these components themselves with short times and few items, and Put hangs them into
 * the running scene where they need one. After that they either ask the component directly or let
 * the clock run and look at what has become of the scene.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Game.TaviOsko.Pirates.IslandWay;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Small things beside the way.</summary>
public sealed class SideTests : IDisposable
{
    private readonly GameRun _run = new();

    public SideTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(BareStage.Template);
    }

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Cheers_don_t_come_in_a_row()
    {
        AmazeSoundPlayer cheers = new()
        {
            playCooldown = 2, allSounds = [new() { charKey = Character.Tavi, sounds = ["wow_Tavi-1"] }, new() { charKey = Character.Osk, sounds = ["wow_Oskolan-1"] }],
        };
        Put("Cheers", cheers);

        // Draff has no sounds of his own here and gets those of Tavi.
        Assert.Equal(["wow_Oskolan-1", "wow_Tavi-1"], new[] { Character.Osk, Character.Draff }.Select(cheers.GetSound));
        cheers.PlaySoundWithCooldown(Character.Osk);
        _run.Run(1.5f);
        Assert.False(cheers.CanPlayCooldownSound);
        cheers.PlaySoundWithCooldown(Character.Tavi);
        Assert.False(AudioController.IsSoundPlaying("wow_Tavi-1", StreamGroup.VOICE));
        _run.Run(0.6f);
        // The refused cheer must not start the wait again: 2.1 s after the first one the cooldown
        // of 2 s is over, whereas counted from the second it would last until 3.5 s.
        Assert.True(cheers.CanPlayCooldownSound);
    }

    [Fact]
    public void Nobody_cheers_twice_with_the_same_words()
    {
        AmazeSoundPlayer cheers = AdventureBoys.Cheers();
        string[] row = [.. Enumerable.Range(0, 30).Select(_ => cheers.GetSound(Character.Osk))];
        Assert.Equal(3, row.Distinct().Count());
        // Pairs each draw with the one after it, so 30 draws give 29 pairs of neighbours.
        Assert.All(row.Zip(row.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));

        // Unless there are no others.
        cheers.allSounds = [new() { charKey = Character.Osk, sounds = ["wow", "wow"] }];
        // With nothing but equal words the choice has to repeat itself rather than search on for
        // another.
        Assert.Equal(["wow", "wow"], new[] { Character.Osk, Character.Osk }.Select(cheers.GetSound));
    }

    [Fact]
    public void Something_comes_down_one_of_three_lanes_every_few_seconds()
    {
        SceneObject[] lanes = [.. Enumerable.Range(0, 3).Select(i => Put($"Lane {i}"))];
        for (int i = 0; i < 3; i++)
            lanes[i].Place = new Vector2(9, -i);
        // Order 9 fits none of the lanes, which lie at heights 0, -1 and -2. A log that never got
        // its order from a lane would therefore fail the last check.
        Template<SceneObject> log = new("Tests/Log", static () => new SceneObject("Log") { Tag = "Obstacle", Active = false, Components = { new SortingGroup { Order = 9 } } });
        SceneObject river = Put("River", new ObjectPooler { itemsToPool = [new ObjectPoolItem { objectToPool = log, amountToPool = 2 }] });

        // Added after the river is made, because the spawner needs that same river as the parent
        // of its logs.
        river.Add(new Spawner { _transforms = [.. lanes], _obstacleSpawnParent = river });
        _run.Run(9);

        List<SortingGroup> shown = river.GetAllBelow<SortingGroup>();
        Assert.Equal(2, shown.Count);
        Assert.All(shown, static log => Assert.Equal(-log.Order, log.Owner.Place.Y));
    }

    private SceneObject Put(string name, params Component[] components)
    {
        // The components are in place before the object joins the scene, so they enter it
        // together.
        SceneObject made = new(name);
        foreach (Component component in components)
            made.Components.Add(component);
        _run.Stage.Scene.Children.Add(made);
        return made;
    }
}
