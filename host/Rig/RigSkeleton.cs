/*
 * Computes a matrix for each bone from a pose, for one body seen from one view. The constructor
 * finds the limbs, measures them and solves the rest pose once to note where the bones lie. Solve
 * adds up the turns, then walks the bones in array order, so a parent must stand before its
 * children. Where a hand has a goal, Reach replaces the turns of its limb just before they are
 * used. Places is overwritten by each Solve; angles are in degrees.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Turns poses into places: bones hang on each other, hands and feet bend their limb towards their goals.</summary>
internal sealed class RigSkeleton
{
    private readonly RigBone[] _bones;
    private readonly RigBody _body;
    private readonly RigShift[] _shifts;
    /// <summary>
    /// Indexed by a limb's upper bone: the index of its hand, or -1 where no limb begins.
    /// </summary>
    private readonly int[] _handOf;
    private readonly float[] _reach;
    private readonly float[] _turns;
    private readonly Vector2[] _restPlaces;
    private readonly bool[] _trunk;

    public RigSkeleton(RigData data, RigBody body, RigView view)
    {
        _bones = data.Bones;
        _body = body;
        _shifts = data.Views[view].Shifts;
        Places = new Matrix3x2[_bones.Length];
        _turns = new float[_bones.Length];
        _reach = new float[_bones.Length];
        _restPlaces = new Vector2[_bones.Length];
        _handOf = new int[_bones.Length];
        _trunk = new bool[_bones.Length];
        Array.Fill(_handOf, -1);

        for (int hand = 0; hand < _bones.Length; hand++)
        {
            int middle = _bones[hand].Parent;
            // A parent with a Bend is the middle joint of a limb, which makes this bone its hand
            // and the grandparent its upper bone.
            if (middle < 0 || _bones[middle].Bend == 0)
                continue;

            int upper = _bones[middle].Parent;
            _handOf[upper] = hand;
            for (int i = _bones[upper].Parent; i >= 0; i = _bones[i].Parent)
                _trunk[i] = true;

            // This body's limb length over that of the rig data: 6 + 6 against 5 + 5 gives 1.2.
            _reach[hand] = (body.At[middle].Length() + body.At[hand].Length()) / (_bones[middle].At.Length() + _bones[hand].At.Length());
        }

        RigPose[] rest = new RigPose[_bones.Length];
        Array.Fill(rest, RigPose.Rest);
        // Has to come after the arrays above are filled, because Solve reads them.
        Solve(rest);
        for (int i = 0; i < _bones.Length; i++)
            _restPlaces[i] = Places[i].Translation;
    }

    /// <summary>From each bone's own space to figure units of a person of size 1.</summary>
    public Matrix3x2[] Places { get; }

    public void Solve(RigPose[] pose)
    {
        // A pass of its own, since Reach later changes the turn of the middle bone, which the
        // second loop has not come to yet.
        for (int i = 0; i < _bones.Length; i++)
            _turns[i] = _bones[i].Rot + _shifts[i].Rot + pose[i].Rot;

        for (int i = 0; i < _bones.Length; i++)
        {
            int parent = _bones[i].Parent;
            Matrix3x2 on = parent < 0 ? Matrix3x2.Identity : Places[parent];
            Vector2 at = (_shifts[i].Mirror ? _body.At[i] * new Vector2(-1, 1) : _body.At[i]) + _shifts[i].Move + new Vector2(pose[i].X, pose[i].Y);
            if (_handOf[i] >= 0 && pose[_handOf[i]].Goals[0].Weight > 0)
                Reach(i, _handOf[i], at, on, pose[_handOf[i]].Goals);

            float turn = _turns[i];
            // Takes out the turn inherited from the parents but keeps the root's: with the parent
            // at 30 and the root at 10, 20 is taken off.
            if (_bones[i].Level)
                turn += TurnOf(Places[0]) - TurnOf(on);

            Vector2 size = _shifts[i].Size * _body.Size[i] * new Vector2(pose[i].SizeX, pose[i].SizeY);
            (float sin, float cos) = MathF.SinCos(turn * MathF.PI / 180);
            // Scales, turns, moves, then applies the parent, so children inherit size as well as
            // turn.
            Places[i] = new Matrix3x2(cos * size.X, sin * size.X, -sin * size.Y, cos * size.Y, at.X, at.Y) * on;
        }
    }

    private static float TurnOf(in Matrix3x2 place) => MathF.Atan2(place.M12, place.M11) * 180 / MathF.PI;

    /// <summary>Bends arm and forearm so that the wrist comes to the goals' middle; what weight they lack is left to the animated turn.</summary>
    private void Reach(int upper, int hand, Vector2 shoulder, in Matrix3x2 on, in RigGoals goals)
    {
        Vector2 target = default;
        float weight = 0;
        for (int i = 0; i < RigGoals.Count && goals[i].Weight > 0; i++)
        {
            // X and Y are stored already multiplied by the weight, hence the division.
            RigGoal goal = goals[i];
            // Longer arms reach farther before the same chest, but not past the same mouth or broom.
            Vector2 offset = new Vector2(goal.X, goal.Y) / goal.Weight * (goal.To < 0 || _trunk[goal.To] ? _reach[hand] : 1);
            // Without a bone to go to, the offset counts from the hand's rest place and moves with
            // the root; otherwise it lies in that bone's space.
            target += goal.Weight * (goal.To < 0 ? Vector2.Transform(_restPlaces[hand] + offset, Places[0]) : Vector2.Transform(offset, Places[goal.To]));
            weight += goal.Weight;
        }

        Matrix3x2.Invert(on, out Matrix3x2 back);
        int middle = _bones[hand].Parent;
        Vector2 way = Vector2.Transform(target / weight, back) - shoulder;
        float first = _body.At[middle].Length(), second = _body.At[hand].Length();
        // Keeps the triangle possible: lengths 3 and 2 allow 1.01 to 4.99, so a goal out of reach
        // only stretches the limb towards it.
        float far = Math.Clamp(way.Length(), MathF.Abs(first - second) + .01f, first + second - .01f);
        float atShoulder = Corner(first, far, second), atHand = Corner(second, far, first);
        float bend = Elbow(_bones[middle].Bend * _shifts[middle].Bend, way / far);

        // A limb at turn 0 points along +Y, so a way of (1, 0) gives -90.
        float straight = MathF.Atan2(-way.X, way.Y) * 180 / MathF.PI;
        _turns[upper] = Towards(_turns[upper], straight - (bend * atShoulder), weight);
        _turns[middle] = Towards(_turns[middle], bend * (atShoulder + atHand), weight);
    }

    /// <summary>A hand lifted at the person's own side turns the elbow outwards, so that no arm lies across the face.</summary>
    private static float Elbow(float bend, Vector2 way)
    {
        // With bend 1, a way of (0.2, 0) gives -1 and (0, 1) leaves 1. In between the value passes
        // through 0, so the elbow swings over instead of jumping.
        float up = Math.Clamp((-way.Y * 3) + 1.2f, 0, 1), outwards = Math.Clamp((way.X * bend * 4) + .2f, 0, 1);
        return bend * (1 - (2 * up * outwards));
    }

    private static float Corner(float side, float otherSide, float opposite) =>
        MathF.Acos(Math.Clamp(((side * side) + (otherSide * otherSide) - (opposite * opposite)) / (2 * side * otherSide), -1, 1)) * 180 / MathF.PI;

    /// <summary>
    /// Goes the shorter way round: from 170 to -170 with share 0.5 gives 180. Weights may add up to
    /// more than 1, so the share is capped.
    /// </summary>
    private static float Towards(float from, float to, float share) => from + (MathF.IEEERemainder(to - from, 360) * Math.Min(share, 1));
}
