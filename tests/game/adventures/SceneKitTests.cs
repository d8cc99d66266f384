/*
 * Tries small scene parts one by one on a bare stage: thought clouds, star hints, buttons, a
 * covering transition and an object pool. Each test builds its objects by hand, adds them to the
 * running scene through Put, and then advances time to look at states in the middle and at the
 * end. Nothing starts before a frame has run, so values read right after Put are still those given
 * at construction.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Oru_Tessal;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>The small things of which scenes are put together.</summary>
public sealed class SceneKitTests : IDisposable
{
    private readonly GameRun _run = new();

    public SceneKitTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(BareStage.Template);
    }

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_thought_rises_from_the_smallest_cloud_and_the_next_one_takes_its_place()
    {
        SceneObject small = new("Small") { LocalScale = new Vector3(0.5f) }, large = new("Large") { LocalScale = new Vector3(2) };
        Image icon = new();
        SceneObject picture = new("Icon") { Components = { icon } };
        CloudMessage thought = new() { _clouds = [small, large], _icon = icon };
        Put(new SceneObject("Thought") { Components = { thought, new Canvas() }, Children = { small, large, picture } });
        Assert.Equal([0.5f, 2, 1], Sizes());
        // The first frame hides all three, so the sizes they were built with must be remembered
        // before that and restored by Show.
        _run.Player.Frames(1);
        Assert.Equal([0, 0, 0], Sizes());

        thought.Show(Pictures.Get("adventures/raft"), 0.9f);
        _run.Run(0.5f);
        // At 0.5 of 0.9 the small cloud is full, the large one is still growing and the icon has
        // not begun, which shows the order.
        Assert.True(Sizes() is [0.5f, > 0 and < 2, 0]);
        _run.Run(0.5f);
        Assert.Equal([0.5f, 2, 1], Sizes());

        thought.Hide(0.9f);
        _run.Run(0.4f);
        // Show cuts into a Hide that is not yet finished. The parts must grow to their own sizes,
        // not to the shrunken ones they had at that moment.
        thought.Show(Pictures.Get("adventures/raft-sail"), 0.3f);
        _run.Run(1);
        Assert.Equal([0.5f, 2, 1], Sizes());

        thought.Hide(0);
        _run.Player.Frames(1);
        Assert.Equal([0, 0, 0], Sizes());

        // Rounding to three decimals lets animated sizes be compared with exact numbers.
        float[] Sizes() => [.. new[] { small, large, picture }.Select(static x => MathF.Round(x.LocalScale.X, 3))];
    }

    [Fact]
    public void A_star_shows_every_place_with_a_whole_turn()
    {
        StarTip star = new();
        SceneObject thing = Put(new SceneObject("Star") { Components = { star } });
        for (int i = 0; i < 3; i++)
        {
            // The last hint interrupts the one before.
            star.PointTo(new Vector2(i, 1), 2, 0.5f);
            _run.Run(0.5f);
            Assert.Equal(new Vector2(i, 1), thing.Place);
            Assert.Equal(2, thing.LocalScale.X, 0.1f);
            // The same range holds for all three hints, so a hint that interrupts another may not
            // carry over its angle.
            Assert.InRange(thing.Angle, 180, 350);
            // The first hint gets 1.1 in all and can finish. The second gets 0.6, so the third
            // cuts it short. The third again gets 1.1 and must end at size zero.
            _run.Run(i == 0 ? 0.6f : 0.1f);
        }

        _run.Run(0.5f);
        Assert.Equal(0, thing.LocalScale.X, 0.001f);
    }

    [Fact]
    public void A_thing_is_pressed_once_and_only_while_it_may_be()
    {
        ButtonCollider often = Pressable(-2), once = Pressable(2);
        once._oneClick = true;
        ButtonColliderDeactivator both = new() { _buttons = [often, once] };
        Put(new SceneObject("Both") { Components = { both } });
        string heard = "";
        often.OnClick += () => heard += "o";
        once.OnClick += () => heard += "1";

        // Round by round this gives nothing, "o1", "o" and nothing. In the third round the
        // one-click button stays silent, so activating it again doesn't renew its click.
        foreach (bool isActive in new[] { false, true, true, false })
        {
            both.Activate(isActive);
            Press(often);
            Press(once);
        }

        Assert.Equal("o1o", heard);
    }

    [Fact]
    public void Things_change_behind_a_cover_that_hides_all()
    {
        Image cover = new() { Tint = Color.White.Fade(0) };
        Transition transition = new() { _image = cover };
        Put(new SceneObject("Cover") { Components = { transition, cover, new Canvas() } });
        // No alpha can be -1, so this value means that the callback hasn't run yet.
        float seen = -1;

        // The callback belongs in the middle of the time: not yet at 0.45, done by 0.55, and with
        // the cover fully opaque.
        transition.MakeTransition(1, () => seen = cover.Tint.A);
        _run.Run(0.45f);
        Assert.Equal(-1, seen);
        _run.Run(0.1f);
        Assert.Equal(1, seen);
        _run.Run(0.5f);
        Assert.Equal(0, cover.Tint.A);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_pool_lends_what_has_rested_longest(bool isExtendable)
    {
        Template<SceneObject> splinter = new("Tests/Splinter", static () => new SceneObject("Splinter"));
        PoolObjects pool = new() { _poolName = "splinters", objectToPool = splinter, countToSpawn = 3, isExtendable = isExtendable };
        SceneObject owner = Put(new SceneObject("Pools") { Components = { pool, new PoolObjectManager { poolObjects = [pool] } } });
        // Pool names are matched with their case.
        Assert.Null(PoolObjectManager.GetPool("Splinters"));
        Assert.Same(pool, PoolObjectManager.GetPool("splinters"));

        // Neither object is made active, yet the second call gives the next one. The pool moves on
        // with each request, so the loop below starts at Splinter_2.
        Assert.Equal(["Splinter_0", "Splinter_1"], new[] { pool.GetAvaiableObject()!.Name, pool.GetAvaiableObject()!.Name });
        List<SceneObject> lent = [];
        for (int i = 0; i < 3; i++)
        {
            lent.Add(pool.GetAvaiableObject()!);
            lent[i].Active = true;
        }

        Assert.Equal(["Splinter_2", "Splinter_0", "Splinter_1"], lent.Select(static x => x.Name));
        SceneObject? fourth = pool.GetAvaiableObject();
        // With all three in use, an extendable pool makes a fourth, inactive child, while a fixed
        // one gives null and stays at three.
        Assert.Equal((isExtendable, isExtendable ? 4 : 3), (fourth is { Active: false }, owner.Children.Count));

        // This frees Splinter_0 and Splinter_1, while Splinter_2 stays in use. A fourth is made
        // active so that it can't be chosen, and both kinds of pool must give Splinter_0.
        lent[1].Active = false;
        lent[2].Active = false;
        if (fourth is not null)
            fourth.Active = true;
        Assert.Equal("Splinter_0", pool.GetAvaiableObject()!.Name);
    }

    private void Press(ButtonCollider thing)
    {
        Vector2 at = Camera.Main!.ToScreen(thing.Owner.Place);
        _run.Stage.Input.PutFinger(0, TouchPhase.Began, at);
        _run.Player.Frames(2);
        _run.Stage.Input.PutFinger(0, TouchPhase.Ended, at);
        _run.Player.Frames(2);
    }

    private ButtonCollider Pressable(float x)
    {
        ButtonCollider button = new();
        // The buttons stand at -2 and 2, far enough apart for a press to meet one of them.
        Put(new SceneObject("Thing", x) { Components = { button, new BoxCollider { IsTrigger = true } } });
        return button;
    }

    private SceneObject Put(SceneObject made)
    {
        _run.Stage.Scene.Children.Add(made);
        return made;
    }
}
