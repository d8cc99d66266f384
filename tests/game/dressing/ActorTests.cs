/*
 * Moves one character of the adventure gallery and checks the times its methods return against
 * where it stands and what it plays. The returned time is what a caller waits for, so the tests
 * run the game for that long and then look at the result. Body motions are read from track 0,
 * mixed talking from track 5.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game.Oru_Tessal;

namespace Leaflock.Tests;

public sealed class ActorTests : IDisposable
{
    private readonly GameRun _run = new();
    private readonly Character _actor;

    public ActorTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(AdventureGallery.Template);
        _run.Run(0.2f);
        _actor = _run.Find<Character>("Tavi");
        // Starting at the origin makes each target equal to the distance travelled.
        _actor.Owner.Place = default;
    }

    private string? Motion => _actor._skeletonAnimation.Playing(0);

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_run_takes_the_time_it_tells_and_ends_looking_the_same_way()
    {
        // 6.7 units in 2 seconds make a running speed of 3.35. The goal lies to the left, so the
        // figure is mirrored on the way and turned back at the end.
        float time = _actor.Run(new Vector2(-6.7f, 0));

        Assert.Equal(2, time, 0.001f);
        Assert.Equal("run", Motion);
        Assert.True(_actor.Owner.LocalScale.X < 0);

        _run.Run(time + 0.1f);
        Assert.Equal(-6.7f, _actor.Owner.Place.X, 0.001f);
        Assert.True(_actor.Owner.LocalScale.X > 0);
        Assert.Equal(_actor._idleAnimation, Motion);
    }

    [Fact]
    public void A_path_is_walked_point_by_point_and_an_empty_one_not_at_all()
    {
        Assert.Equal(0, _actor.Walk(Array.Empty<Vector2>()));
        // An empty run still tells 0.05 seconds, unlike an empty walk, yet neither may change the
        // motion.
        Assert.Equal(0.05f, _actor.Run(Array.Empty<Vector2>()), 0.001f);
        Assert.Equal(_actor._idleAnimation, Motion);

        // Two legs of 1.34 units take 2 seconds, so after 1.1 the corner is passed and X stays
        // near 1.34 while the second leg is under way.
        float time = _actor.Walk([new Vector2(1.34f, 0), new Vector2(1.34f, 1.34f)]);
        Assert.Equal(2, time, 0.001f);
        _run.Run(1.1f);
        Assert.Equal(1.34f, _actor.Owner.Place.X, 0.05f);
        _actor.StopMove();
        Vector2 stopped = _actor.Owner.Place;
        _run.Run(1);
        Assert.Equal(stopped, _actor.Owner.Place);
    }

    [Fact]
    public void A_jump_leaves_the_ground_and_lands()
    {
        // The depth of 5 has no part in the landing place. With the delay the actor still stands
        // at 0.1 seconds and is in the air at 0.4.
        float time = _actor.Jump(new Vector3(2, 0, 5), 1, delay: true);

        _run.Run(0.1f);
        Assert.Equal(default, _actor.Owner.Place);
        _run.Run(0.3f);
        Assert.True(_actor.Owner.Place.Y > 0.7f);
        _run.Run(time);
        Assert.Equal(new Vector2(2, 0), _actor.Owner.Place);
    }

    [Fact]
    public void Talking_goes_on_beside_what_the_body_does()
    {
        string? before = Motion;
        float time = _actor.Talk(["wow_Tavi-1", "wow_Tavi-2"], 0.5f, mix: true);
        _run.Run(0.2f);
        Assert.Equal("talk_mix", _actor._skeletonAnimation.Playing(5));
        Assert.Equal(before, Motion);

        _run.Run(time + 0.3f);
        Assert.Null(_actor._skeletonAnimation.Playing(5));

        // Without mixing, talking takes over the body's own track, so stopping must bring back the
        // idle motion.
        _actor.Talk("wow_Tavi-1");
        Assert.Equal("talk", Motion);
        _actor.StopTalk();
        Assert.Equal(_actor._idleAnimation, Motion);
    }
}
