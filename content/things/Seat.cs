using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Brings everybody's hips to the same place on a seat, however long the legs are.</summary>
internal static class Seat
{
    private const float Unit = 0.01f;

    /// <param name="motion">How they sit there.</param>
    public static CustomCharPositionsHolder Fitting(string motion, bool facesRight) => new()
    {
        _characterHaveFix = [.. People.All.Select(static person => person.Model.Character.CharacterType).Select(who => new CharacterPositionSitFix
        {
            character = who, fixVector = -Hips(who.ToString(), motion) * new Vector2(facesRight ? 1 : -1, 1),
        })],
    };

    /// <summary>From the floor under a person that looks to the right.</summary>
    private static Vector2 Hips(string person, string motion)
    {
        Rig rig = new(People.Rig, person);
        rig.Play(0, motion, loop: true, fade: 0);
        rig.Update(0);
        return rig.TryBone("hips", out Matrix3x2 hips) ? new Vector2(hips.M31, -hips.M32) * Unit : default;
    }
}
