using System.Numerics;

namespace Leaflock.Game;

public static partial class CustomExtensions
{
    public static SceneObject? TryGetChild(this SceneObject transform, int index) =>
        index >= 0 && index < transform.Children.Count ? transform.Children[index] : null;

    public static T GetOrAddComponent<T>(this SceneObject gameObject) where T : Component, new() => gameObject.Get<T>() ?? gameObject.Add(new T());

    /// <summary>A copy that stands on its lower left corner.</summary>
    public static Picture ToSprite(this PixelPicture texture)
    {
        PixelPicture sprite = new(texture.Width, texture.Height, pivot: Vector2.Zero);
        texture.Pixels.CopyTo(sprite.Pixels, 0);
        return sprite;
    }

    /// <summary>One of the skins, the first of which is worn by default; that one only when asked or when there is no other.</summary>
    public static string? GetRandomSkinName(this Rig skeleton, bool useDefaultSkin = false)
    {
        string[] skins = [.. skeleton.Data.SkinNames];
        return skins.Length < 2 ? skins.FirstOrDefault() : skins[Dice.Range(useDefaultSkin ? 0 : 1, skins.Length)];
    }

    public static string? GetRandomSkin(this Rig skeleton, bool useDefaultSkin = false) => skeleton.GetRandomSkinName(useDefaultSkin);

    public static void SetRandomSkin(this Rig skeleton, bool useDefaultSkin = false)
    {
        if (skeleton.GetRandomSkinName(useDefaultSkin) is { } skin)
            skeleton.Dress([skin]);
    }

    /// <summary>Starts within the animation, at a time in seconds.</summary>
    public static Rig SetAnimationAtFrame(this Rig state, int trackIndex, string animationName, bool loop, float frame)
    {
        if (state.Play(trackIndex, animationName, loop))
            state.Seek(trackIndex, Math.Clamp(frame, 0, state.Duration(animationName)));
        return state;
    }

    public static Rig SetAnimationAtRandomFrame(this Rig state, int trackIndex, string animationName, bool loop) =>
        state.SetAnimationAtFrame(trackIndex, animationName, loop, Dice.Range(0f, state.Duration(animationName)));
}
