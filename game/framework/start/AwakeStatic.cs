namespace Leaflock.Game;

/// <summary>The gate that every start-up method of the framework passes first.</summary>
public static class AwakeStatic
{
    public static bool enabled = true;

    /// <exception cref="SkipAwakeStatic">The settings switch the start-up methods off.</exception>
    public static void Done(Type type)
    {
        if (!enabled)
            throw new SkipAwakeStatic();
    }

    /// <summary>Not a fault: it ends one start-up method, so it has nothing to trace.</summary>
    public sealed class SkipAwakeStatic() : Exception("by Kelmo Settings.")
    {
        public override string StackTrace => "";
        public override string? Source { get => ""; set { } }
        public override string? HelpLink { get => ""; set { } }
    }
}

/// <summary>Marks a static method that runs once before the first scene.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AwakeStaticAttribute(bool before_all = false) : Attribute
{
    public bool BeforeAll { get; } = before_all;
}
