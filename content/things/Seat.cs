using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Brings everybody's hips to the same place on a seat, however long the legs are.</summary>
internal static class Seat
{
    private const float Unit = 0.01f;

    /// <summary>Measured once for each motion: there are many chairs.</summary>
    private static Dictionary<string, CharacterPositionSitFix[]>? _known;

    public static CharacterType[] Boys => [CharacterType.Tavi, CharacterType.Oskolan];

    /// <param name="motion">How they sit there.</param>
    public static CustomCharPositionsHolder Fitting(string motion)
    {
        _known ??= [];
        if (!_known.TryGetValue(motion, out CharacterPositionSitFix[]? fixes))
            _known[motion] = fixes = [.. People.All.Select(static person => person.Model.Character.CharacterType).Select(who => Measure(who, motion))];
        return new CustomCharPositionsHolder { _characterHaveFix = fixes };
    }

    /// <summary>Only the boys get onto it. The others stay on the floor, so far from the seat.</summary>
    public static CustomCharPositionsHolder ForBoys(CustomCharPositionsHolder everybody, Vector2 floor)
    {
        IEnumerable<CharacterPositionSitFix> boys = everybody._characterHaveFix.Where(static fix => fix.character is CharacterType.Tavi or CharacterType.Oskolan);
        CharacterType[] others = [CharacterType.Mama, CharacterType.Papa, CharacterType.Welma, CharacterType.Brann];
        everybody._characterHaveFix = [.. boys, .. others.Select(who => new CharacterPositionSitFix { character = who, fixVector = floor })];
        return everybody;
    }

    /// <summary>These use the thing so far from where everybody else does: on a step, at its side.</summary>
    public static CustomCharPositionsHolder Aside(Vector2 shift, params CharacterType[] who) => new()
    {
        _characterHaveFix = [.. who.Select(person => new CharacterPositionSitFix { character = person, fixVector = shift })],
    };

    /// <summary>On a seat that looks to the left, as all furniture is made.</summary>
    private static CharacterPositionSitFix Measure(CharacterType who, string motion)
    {
        Rig rig = new(People.Rig, who.ToString());
        rig.Play(0, motion, loop: true, fade: 0);
        rig.Update(0);
        Vector2 hips = rig.TryBone("hips", out Matrix3x2 bone) ? new Vector2(bone.M31, -bone.M32) * Unit : default;
        return new CharacterPositionSitFix { character = who, fixVector = hips with { Y = -hips.Y } };
    }
}
