using System.Numerics;

namespace Leaflock.Game;

/// <summary>Floor, lawn and trees answer a tap too: it sparkles there, and sounds of what was tapped.</summary>
public sealed class GroundTaps : Component, IClickAsButtonNotOnMe
{
    private const string Lawn = "grass", Wall = "board";

    internal Particles _sparkle = null!;

    /// <summary>By kind of floor.</summary>
    internal SoundTable _sounds = null!;

    public void ClickAsButtonNotOnMe(FingerData fingerData)
    {
        Vector2 place = fingerData.worldPos;
        SceneObject? hit = Stage.Current.Physics.At(place)?.Owner;
        if (fingerData.isPointerOverUIGameObject || fingerData.Meant is not null || hit is not null && !IsGround(hit) || IsFollowed(hit))
            return;

        _sparkle.Owner.Place = place;
        _sparkle.Play();
        RoomSounds.Instance.Play(_sounds.Find(FloorKind.At(place) ?? (hit is null ? Lawn : Wall)));
    }

    private static bool IsGround(SceneObject hit) => hit.Layer is LocationPerson.GroundLayer or GridArea.Layer;

    /// <summary>Whoever is sent there answers by itself.</summary>
    private static bool IsFollowed(SceneObject? hit)
    {
        if (hit is null)
            return false;

        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            if (person.IsAlive() && person is { ActiveSelected: true, Busy: false })
                return true;
        return false;
    }
}
