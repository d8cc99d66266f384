using System.Runtime.CompilerServices;

namespace Leaflock.Host;

/// <summary>How far one bone is from its rest, and the points its hand or foot reaches for.</summary>
internal struct RigPose
{
    public static readonly RigPose Rest = new() { SizeX = 1, SizeY = 1 };

    public float Rot, X, Y, SizeX, SizeY;
    public RigGoals Goals;

    public static RigPose At(RigChannel channel, float time)
    {
        RigPose pose = Rest;
        pose.Rot = channel.Rot?.At(time) ?? 0;
        if (channel.Move is { } move)
            (pose.X, pose.Y) = (move.At(time), move.At(time, 1));
        if (channel.Size is { } size)
            (pose.SizeX, pose.SizeY) = (size.At(time), size.At(time, 1));
        if (channel.Goal is { } goal)
            pose.Goals[0] = new RigGoal { To = channel.To, Weight = 1, X = goal.At(time), Y = goal.At(time, 1) };

        return pose;
    }

    public static RigPose Mix(in RigPose from, in RigPose to, float share)
    {
        RigPose mixed = new()
        {
            Rot = from.Rot + ((to.Rot - from.Rot) * share),
            X = from.X + ((to.X - from.X) * share),
            Y = from.Y + ((to.Y - from.Y) * share),
            SizeX = from.SizeX + ((to.SizeX - from.SizeX) * share),
            SizeY = from.SizeY + ((to.SizeY - from.SizeY) * share),
        };
        mixed.Goals.Add(from.Goals, 1 - share);
        mixed.Goals.Add(to.Goals, share);
        return mixed;
    }
}

/// <summary>A point to reach, already multiplied by its weight so that goals simply add up while animations mix.</summary>
internal struct RigGoal
{
    public int To;
    public float Weight, X, Y;
}

/// <summary>Up to four goals with different anchors; more never mix within one fade.</summary>
[InlineArray(Count)]
internal struct RigGoals
{
    public const int Count = 4;

    private RigGoal _first;

    public void Add(in RigGoals others, float share)
    {
        for (int i = 0; i < Count && others[i].Weight > 0; i++)
        {
            if (share > 0)
                Add(others[i], share);
        }
    }

    private void Add(in RigGoal goal, float share)
    {
        int place = 0;
        while (place < Count - 1 && this[place].Weight > 0 && this[place].To != goal.To)
            place++;

        ref RigGoal sum = ref this[place];
        sum.To = goal.To;
        sum.Weight += goal.Weight * share;
        sum.X += goal.X * share;
        sum.Y += goal.Y * share;
    }
}
