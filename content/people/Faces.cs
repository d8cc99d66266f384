/*
 * Builds a framed portrait for each of six family members, to hang over a job's circle. Face lays
 * a back, a clipped window and a frame in a canvas; Figure puts the dressed, idling person into
 * the window and shifts it until the head shows. All pairs the finished templates with their
 * characters for the circles to share.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Everybody's face in a small frame, dressed as in the room.</summary>
internal static class Faces
{
    private const float Frame = 100, Room = 84;

    /// <summary>From the frame's middle down to the head's joint, in the person's own size.</summary>
    private const float Neck = 26;

    /// <summary>Over a circle, whose near half stays free.</summary>
    private static readonly Vector2 _place = new(0, 0.55f);

    /// <summary>
    /// Has to stand before All, which runs through it while the static fields are being set. All
    /// reads the person from the end of each path, "People/Face/Mama" giving Mama, so the path must
    /// end in the enum's name.
    /// </summary>
    public static readonly Template<SceneObject>[] Templates =
    [
        Face(CharacterType.Mama, 0.76f), Face(CharacterType.Papa, 0.74f), Face(CharacterType.Tavi, 0.7f),
        Face(CharacterType.Oskolan, 0.74f), Face(CharacterType.Welma, 0.76f), Face(CharacterType.Brann, 0.9f),
    ];

    /// <summary>One list for all circles.</summary>
    public static readonly List<FamilyFaces> All =
    [
        .. Templates.Select(static face => new FamilyFaces { characterType = Enum.Parse<CharacterType>(face.Path[(face.Path.LastIndexOf('/') + 1)..]), faceSprite = face }),
    ];

    private static Template<SceneObject> Face(CharacterType who, float size) => new($"People/Face/{who}", () => new SceneObject("Face", _place.X, _place.Y)
    {
        Components = { new Canvas { InWorld = true, SortingLayer = "Effects", Order = 4, Reference = new Vector2(Frame), CatchesTouches = false } },
        Children =
        {
            Ui.Picture("Back", "tile", Filling(Frame)),
            new("Window") { Components = { Filling(Room), new Clip() }, Children = { Figure(who, size) } },
            Ui.Picture("Frame", "tile-frame", Filling(Frame)),
        },
    });

    private static Area Filling(float size) => Area.At(0.5f, 0.5f, 0, 0, size, size);

    private static SceneObject Figure(CharacterType who, float size)
    {
        string name = who.ToString();
        Rig rig = new(People.Rig, name) { View = RigView.Front };
        rig.Play(0, PersonMotions.Idle, loop: true);
        rig.Play(1, "mood-happy", loop: true);
        // Puts the bones into the idle pose without letting time pass; the head's place is read
        // from that pose next.
        rig.Update(0);
        // The head's height decides how far the feet, the area's pivot, go down. With an M32 of
        // -150 and a size of 0.76 they lie at (-150 - 26) * 0.76, about -134, which leaves the
        // joint 26 * 0.76 below the middle.
        rig.TryBone("head", out Matrix3x2 head);
        return new SceneObject(name)
        {
            Components =
            {
                Area.At(0.5f, 0.5f, 0, (head.M32 - Neck) * size, Room, Frame, new Vector2(0.5f, 0)),
                new FigureElement { Rig = rig, Scale = size, CatchesTouches = false },
                new CharacterSkinController
                {
                    _characterType = who, _StartupEquipType = StartupEquipType.TryLoadOrDefault,
                    _defaultClothesParams = Wardrobe.Of(name, SuitCathegory.Default),
                },
            },
        };
    }
}
