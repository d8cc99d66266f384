using System.Collections;
using System.Numerics;
using Leaflock.Host;
using Xunit;

namespace Leaflock.Tests;

/// <summary>What a player sees of moving things, at the moments that game code counts on.</summary>
public sealed class TweenTests
{
    private readonly Stage _stage = new(seed: 1);
    private readonly SceneObject _ball = new("Ball", 1, 0);
    private readonly List<string> _notes = [];

    public TweenTests() => _stage.Scene.Children.Add(_ball);

    public static TheoryData<string, Func<SceneObject, Tween>, float[]> Ways => new()
    {
        // The ball starts at x = 1; each tween lasts 1 s a round, looked at every half second.
        { "plain", static b => b.MoveXTo(3, 1), [2, 3, 3, 3, 3] },
        { "delayed", static b => b.MoveXTo(3, 1).Delay(0.5f), [1, 2, 3, 3, 3] },
        { "relative", static b => b.MoveXTo(4, 1).Relative(), [3, 5, 5, 5, 5] },
        { "from", static b => b.MoveXTo(3, 1).From(), [2, 1, 1, 1, 1] },
        { "again", static b => b.MoveXTo(3, 1).Loops(2), [2, 1, 2, 3, 3] },
        { "back and forth", static b => b.MoveXTo(3, 1).Loops(-1, LoopKind.BackAndForth), [2, 3, 2, 1, 2] },
        { "adding up", static b => b.MoveXTo(3, 1).Loops(2, LoopKind.Add), [2, 3, 4, 5, 5] },
        { "by speed", static b => b.MoveXTo(5, 2).BySpeed(), [2, 3, 4, 5, 5] },
        { "path", static b => b.MoveAlong([new(2, 0), new(5, 0)], 2), [2, 3, 4, 5, 5] },
        { "jump", static b => b.JumpTo(new(5, 0), 1, 2, 2), [2, 3, 4, 5, 5] },
        { "sequence", static b => new Sequence(b).Then(b.MoveXTo(2, 0.5f)).Wait(0.5f).Then(b.MoveXTo(4, 1)), [2, 2, 3.5f, 4, 4] }, // its steps keep their own ease
        { "sequence again", static b => new Sequence(b).Then(b.MoveXTo(2, 0.5f)).Then(b.MoveXTo(4, 0.5f)).Loops(2), [2, 1, 2, 4, 4] },
        { "sequence back", static b => new Sequence(b).Then(b.MoveXTo(2, 0.5f)).Then(b.MoveXTo(4, 0.5f)).Loops(2, LoopKind.BackAndForth), [2, 4, 2, 1, 1] },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void Things_are_where_they_should_be_every_half_second(string way, Func<SceneObject, Tween> start, float[] places)
    {
        start(_ball).Eased(Ease.Linear);

        foreach (float place in places)
        {
            Run(0.5f);
            Assert.True(Math.Abs(place - _ball.Place.X) < 0.01f, $"{way}: {place} expected, {_ball.Place.X} found");
        }
    }

    [Fact]
    public void No_length_shows_at_once_unless_it_has_to_wait()
    {
        _ball.MoveXTo(3, 0);
        Assert.Equal(3, _ball.Place.X);

        _ball.MoveXTo(5, 0).Delay(0.5f);
        Assert.Equal(3, _ball.Place.X);
        Run(0.5f);
        Assert.Equal(5, _ball.Place.X);

        // Whoever moves it on in the same frame has the last word.
        _ball.MoveXTo(7, 0);
        _ball.Place = new Vector2(8, 0);
        Run(0.1f);
        Assert.Equal(8, _ball.Place.X);
    }

    [Theory]
    [InlineData(350, false, -10)]
    [InlineData(190, false, -170)]
    [InlineData(720, true, 720)]
    public void Turns_take_the_shortest_way_unless_told_otherwise(float to, bool beyond, float end)
    {
        _ball.TurnTo(to, 1, beyond);
        Run(1);

        Assert.Equal(end, _ball.Angle, 0.01f);
    }

    [Fact]
    public void Sequences_call_in_order_once_a_round()
    {
        new Sequence(_ball)
            .Call(() => _notes.Add("start"))
            .Then(_ball.MoveXTo(2, 0.2f).OnComplete(() => _notes.Add("there")))
            .With(_ball.After(0.1f, () => _notes.Add("half way")))
            .Call(() => _notes.Add("end"))
            .Loops(2).OnComplete(() => _notes.Add("complete"));
        Run(1);

        Assert.Equal("start, half way, there, end, start, half way, there, end, complete", Told);
    }

    [Theory]
    [InlineData("kill", "ended, went on")]
    [InlineData("complete", "complete, ended, went on")]
    [InlineData("destroy", "ended, went on")]
    public void Whoever_waits_for_a_tween_goes_on_however_it_ends(string how, string told)
    {
        Tween tween = _ball.MoveXTo(3, 10).OnComplete(() => _notes.Add("complete")).OnEnd(() => _notes.Add("ended"));
        _stage.Scene.Add(new Waiter()).Begin(WaitFor(tween));
        Run(0.1f);

        if (how == "destroy")
            _ball.Destroy();
        else
            tween.Kill(complete: how == "complete");
        _stage.Frame(0.1);
        _stage.Frame(0.1);

        Assert.Equal(told.Split(", ").Order(), _notes.Order());
        Assert.Equal(how == "complete" ? 3 : 1, MathF.Round(_ball.Place.X));
    }

    [Fact]
    public void A_throw_in_a_callback_or_a_setter_leaves_the_other_tweens_going()
    {
        List<string> errors = [];
        void Note(LogLevel level, string text, object? about) => errors.Add(text);
        Log.OnLine += Note;
        _ball.Value(static () => 0, static _ => throw new InvalidOperationException("setter"), 1, 1);
        _ball.After(0, static () => throw new InvalidOperationException("call"));
        _ball.MoveXTo(3, 0.2f);
        Run(0.5f);
        Log.OnLine -= Note;

        Assert.Equal(2, errors.Count);
        Assert.Equal(3, _ball.Place.X);
    }

    [Theory]
    [MemberData(nameof(Eases))]
    public void Eases_begin_and_end_where_they_should(Ease ease)
    {
        Assert.Equal(0, ease.At(0), 1e-3f);
        Assert.Equal(1, ease.At(1), 1e-3f);
        Assert.Equal(0, ease.At(0.001f), 0.02f);
        Assert.Equal(1, ease.At(0.999f), 0.02f);
    }

    public static TheoryData<Ease> Eases => [.. Enum.GetValues<Ease>()];

    [Fact]
    public void Many_running_tweens_leave_no_garbage()
    {
        _ball.MoveTo(new Vector2(5, 5), 100);
        _ball.MoveAlong([new(2, 0), new(5, 0)], 100);
        _ball.PunchScale(Vector3.One, 100);
        new Sequence(_ball).Then(_ball.TurnTo(30, 1)).Then(_ball.TurnTo(-30, 1)).Loops(-1, LoopKind.BackAndForth);
        Run(3);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (int i = 0; i < 600; i++)
                _stage.Tweens.Step(_stage.Clock);
        }));
    }

    private string Told => string.Join(", ", _notes);

    private void Run(float seconds) => _stage.Frames((int)MathF.Round(seconds * 60));

    private IEnumerator WaitFor(Tween tween)
    {
        yield return tween;
        _notes.Add("went on");
    }

    private sealed class Waiter : Component
    {
        public void Begin(IEnumerator steps) => Run(steps);
    }
}
