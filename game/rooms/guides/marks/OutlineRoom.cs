namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>A line round a room, which blinks when the room has something to say.</summary>
public sealed class OutlineRoom : Component
{
    internal RoomType roomType;
    internal SceneObject outlineGO = null!;

    /// <summary>Large, and seldom needed: its two pictures are fetched when it shows first.</summary>
    internal string _art = "";
    internal Picture? orangeSprite, greenSprite;
    internal List<Sprite> outlineSprites = [];
    internal float fadeEffect = 0.6f;

    /// <summary>From bright to pale.</summary>
    internal float fadeTime = 0.5f;
    internal int countLoops = 4;
    private readonly List<Tween> _blinking = [];

    public RoomType RoomType => roomType;

    /// <summary>It says goodbye, and then the line is gone.</summary>
    public bool IsLeaving { get; private set; }

    public void EnableGO() => outlineGO.Active = true;

    public void DisableGO() => outlineGO.Active = false;

    public void StartOrangeEffect() => Blink(orangeSprite ??= Pictures.Get(_art + "-orange"));

    public void StartGreenEffect()
    {
        Blink(greenSprite ??= Pictures.Get(_art + "-green"));
        IsLeaving = true;
        _blinking[^1].OnComplete(() =>
        {
            StopEffects();
            DisableGO();
        });
    }

    public void StopEffects()
    {
        _blinking.ForEach(static tween => tween.Kill());
        _blinking.Clear();
        IsLeaving = false;
        foreach (Sprite part in outlineSprites)
            part.Tint = Color.White;
    }

    private void Blink(Picture? picture)
    {
        foreach (Sprite part in outlineSprites)
        {
            part.Picture = picture;
            _blinking.Add(part.FadeTo(fadeEffect, fadeTime).Loops(countLoops, LoopKind.BackAndForth));
        }
    }
}
