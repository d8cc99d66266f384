using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class LogTests
{
    private readonly List<string> _told = [];

    [Fact]
    public void Each_kind_comes_with_the_calls_that_led_to_it()
    {
        using Listening listening = new((level, text, stack) => _told.Add($"{level}: {text}, {stack.Split('\n')[0].Contains(nameof(LogTests))}"));
        Log.Write("seen");
        Log.Assert(1 + 1 == 2, "never");
        Log.Assert(1 + 1 == 3, "wrong sum");
        new Stage().Scene.Add(new Stumbling());

        Assert.Equal(["Plain: seen, True", "Assertion: wrong sum, True", "Exception: Stumbling of : InvalidOperationException: a step, True"], _told);
    }

    [Fact]
    public void Who_writes_or_throws_while_he_listens_is_heard_by_the_others_alone()
    {
        using Listening writer = new((_, text, _) => Log.Write(text + "!"));
        using Listening thrower = new((_, _, _) => throw new InvalidOperationException("deaf"));
        using Listening notes = new((_, text, _) => _told.Add(text));
        Log.Write("hey");

        Assert.Contains("hey", _told);
        Assert.Contains("hey!", _told);
        Assert.Contains("A listener of the log: InvalidOperationException: deaf", _told);
        Assert.True(_told.Count < 10);
    }

    private sealed class Stumbling : Component
    {
        protected internal override void OnEnabled() => throw new InvalidOperationException("a step");
    }

    private sealed class Listening : IDisposable
    {
        private readonly Action<LogLevel, string, string> _listener;

        public Listening(Action<LogLevel, string, string> listener) => Log.OnTracedLine += _listener = listener;

        public void Dispose() => Log.OnTracedLine -= _listener;
    }
}
