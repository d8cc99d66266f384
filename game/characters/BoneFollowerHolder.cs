/*
 * Hangs things onto followers of a body's bones and tells where head and body are. The three
 * followers have to be set from outside before a method uses them, as nothing here creates or
 * checks them. AdjustToHooverBone switches the tool's follower on, and DisableDrillPropsFollower
 * switches it off again.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Places on a moving body to which other things can be hung.</summary>
public sealed class BoneFollowerHolder : Component
{
    /// <summary>
    /// Measured from the follower, not from the scene, since it is set after the tool has its new
    /// parent.
    /// </summary>
    internal Vector3 _papaHooverOffset = new(1.58f, 2.17f, 0);
    internal Vector3 _mamaHooverOffset = new(2.59f, 1.9f, 0);

    /// <summary>Off until a tool hangs there.</summary>
    public BoneFollower DrillPropsFollower { get; set; } = null!;

    public BoneFollower HeadBoneFollower { get; set; } = null!;

    public BoneFollower BodyBoneFollower { get; set; } = null!;

    public void AdjustToHooverBone(SceneObject adjustment, CharacterType characterType)
    {
        DrillPropsFollower.Owner.Active = true;
        adjustment.SetParent(DrillPropsFollower.Owner);
        // Any other type gets no offset and keeps the place that SetParent leaves it with.
        if (characterType == CharacterType.Papa)
            adjustment.LocalPosition = _papaHooverOffset;
        else if (characterType == CharacterType.Mama)
            adjustment.LocalPosition = _mamaHooverOffset;
    }

    public void DisableDrillPropsFollower() => DrillPropsFollower.Owner.Active = false;

    public void EnableHeadBoneFollower(bool enable) => HeadBoneFollower.Owner.Active = enable;

    public void EnableBodyBoneFollower(bool enable) => BodyBoneFollower.Owner.Active = enable;

    public Vector3 GetPositionOfHeadBoneFollower() => HeadBoneFollower.Owner.Position;

    public Vector3 GetPositionOfBodyBoneFollower() => BodyBoneFollower.Owner.Position;
}
