namespace Leaflock.Game;

/// <summary>Calls that give their object back, to be chained.</summary>
public static class FunctionalExtensions
{
    public static T Do<T>(this T obj, Action<T> action) => obj.Do(action, when: true);

    public static T Do<T>(this T obj, Action<T> action, bool when)
    {
        if (when)
            action(obj);
        return obj;
    }

    public static T With<T>(this T self, Action<T> set)
    {
        set(self);
        return self;
    }

    /// <summary>The condition is asked even when there is nothing to do.</summary>
    public static T With<T>(this T self, Action<T>? apply, Func<bool> when) => self.With(apply, when());

    public static T With<T>(this T self, Action<T>? apply, bool when)
    {
        if (when)
            apply?.Invoke(self);
        return self;
    }
}
