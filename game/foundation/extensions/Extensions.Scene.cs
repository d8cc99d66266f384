using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

public static partial class Extensions
{
    public static bool IsVisible(this SceneObject transform) => Camera.Main is { } camera && transform.IsVisible(camera);

    /// <summary>Whether its place is within the picture; the edge doesn't count.</summary>
    public static bool IsVisible(this SceneObject transform, Camera camera)
    {
        Vector2 p = camera.ToViewport(transform.Place);
        return p.X is > 0 and < 1 && p.Y is > 0 and < 1 && IsBefore(camera, transform.Position.Z);
    }

    public static bool IsVisibleByPerspCam(this SceneObject transform) => transform.IsVisible();

    public static bool IsVisibleByPerspCam(this SceneObject transform, Camera camera)
    {
        bool visible = transform.IsVisible(camera);
        Log.Write($"{transform.Name} is {(visible ? "" : "not ")}visible on the screen");
        return visible;
    }

    public static bool IsHit(this Collider[] hits, SceneObject target) => Array.Exists(hits, hit => hit.Owner == target);

    /// <summary>Whether it lies topmost.</summary>
    public static bool IsZeroHit(this Collider[] hits, SceneObject target) => hits.Length > 0 && hits[0].Owner == target;

    public static void SetColorA(this Visual visual, float alpha) => visual.Tint = visual.Tint.Fade(alpha);

    public static void SetColorA(this Element element, float alpha) => element.Tint = element.Tint.Fade(alpha);

    /// <summary>A person of that kind without clothes.</summary>
    public static RandomCharParam ToEmptyCharacterParam(this CharacterParamsSO preset) => new()
    {
        index = preset._index,
        characterType = preset._characterType,
        characterGenderType = preset._characterGenderType,
        characterAssetAddress = preset._assetAddress,
    };

    /// <summary>Falls ever faster, down to a height; without one until somebody stops it.</summary>
    public static IEnumerator IeFallDown(this SceneObject _from, float _minDownValue, float _speed = 1, float _XVelocity = 0, Action? onComplete = null)
    {
        const float gravity = 9.8f;
        Vector3 velocity = _from.Position with { X = _XVelocity };
        do
        {
            yield return Wait.EndOfFrame;
            float seconds = Stage.Current.Clock.Delta;
            velocity.Y -= gravity * seconds;
            _from.Position += velocity * seconds;
        }
        while (_minDownValue == 0 || _from.Position.Y >= _minDownValue);
        onComplete?.Invoke();
    }

    /// <summary>Draws near, and ends close to the other rather than on it.</summary>
    public static IEnumerator IeLerpOverTime(this SceneObject from, SceneObject to, float duration, Action? onComplete = null)
    {
        for (float timer = 0; timer < duration; timer += Stage.Current.Clock.Delta)
        {
            from.Position = Vector3.Lerp(from.Position, to.Position, timer / duration);
            yield return null;
        }

        onComplete?.Invoke();
    }

    /// <summary>A camera without a depth of its own sees the plane in which everything stands.</summary>
    private static bool IsBefore(Camera camera, float z)
    {
        float depth = z - camera.Owner.Position.Z;
        return depth > 0 || depth == 0 && z == 0;
    }
}
