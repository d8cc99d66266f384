namespace Leaflock.Game;

/// <summary>A person's table: what to set, or which motion to start, for each kind of animation.</summary>
public sealed class AnimationSO
{
    internal RigData? skeletonDataAsset;
    internal List<AnimationItemSO> _anmations = [];
    internal AnimationSO? _animationSO_EXAMPLE;
    internal List<AnimationItemSO> _anmationsSorted = [];
    private string _animationName = "";

    public IReadOnlyList<AnimationItemSO> Anims => _anmations;

    public AnimationItemSO? GetAnimationItemSO(AnimType type)
    {
        foreach (AnimationItemSO item in _anmations)
            if (item.AnimType == type)
                return item;

        Log.Error("Клип не найден! " + type);
        return null;
    }

    /// <summary>The last entry of that kind counts; without one, the answer is that of the call before.</summary>
    public string GetAnimName(AnimType type)
    {
        foreach (AnimationItemSO item in _anmations)
            if (item.AnimType == type)
                _animationName = item.AnimName;
        return _animationName;
    }

    /// <summary>A help for authors: lists the entries in the order of the example.</summary>
    public void Sort()
    {
        _anmationsSorted = [];
        foreach (AnimationItemSO example in _animationSO_EXAMPLE?._anmations ?? [])
        {
            if (_anmations.Find(item => item.AnimType == example.AnimType) is not { } own)
            {
                Log.Write($"<color=red>ОТСУТСТВУЕТ </color>{example.AnimType} name={example.AnimName}");
                return;
            }

            _anmationsSorted.Add(own);
        }

        Log.Write("<color=green>OK </color>");
    }
}

internal static class AnimationTableExtensions
{
    /// <summary>Starts an entry's motion, and answers how long one round takes.</summary>
    public static float PlayOn(this AnimationSO? table, Rig? rig, AnimType type, bool isLoop)
    {
        if (table?.GetAnimationItemSO(type) is not { } item)
            return 0;

        rig?.Play(0, item.AnimName, isLoop);
        return item.Duration;
    }
}
