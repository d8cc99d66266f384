namespace Leaflock.Host;

/// <summary>Moves all tweens of a stage on. They run whether their object is switched on or not.</summary>
public sealed class Tweens
{
    private readonly List<Tween> _all = [];

    internal void Add(Tween tween)
    {
        if (tween.IsListed)
            return;

        tween.IsListed = true;
        _all.Add(tween);
    }

    internal void Step(Clock clock)
    {
        // Those made on the way follow in the next frame, but keep their place.
        int count = _all.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            Tween tween = _all[i];
            if (Step(tween, clock))
                _all[kept++] = tween;
            else
                tween.IsListed = false;
        }

        _all.RemoveRange(kept, count - kept);
    }

    internal int Kill(SceneObject target, bool complete)
    {
        int killed = 0;
        for (int i = _all.Count - 1; i >= 0; i--)
        {
            Tween tween = _all[i];
            if (tween.Target != target || tween.Sequence is not null || !tween.IsGoing)
                continue;

            tween.Kill(complete);
            killed++;
        }

        return killed;
    }

    private static bool Step(Tween tween, Clock clock)
    {
        try
        {
            return tween.Step(clock);
        }
        catch (Exception error)
        {
            Log.Caught(error, $"Tween of {tween.Target.Name}", tween.Target);
            tween.Kill();
            return false;
        }
    }
}
