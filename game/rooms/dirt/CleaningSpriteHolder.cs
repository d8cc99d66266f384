/*
 * Passes clean and dirty on to a list of spots, either the whole list or those of one type. The
 * list is gathered from below the owner only if none was set beforehand. The animated ways run
 * IeClean, which starts the spots one by one with a short wait between them and doesn't wait for
 * their effects to end.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The dirty spots of a room.</summary>
public sealed class CleaningSpriteHolder : Component
{
    internal CleaningSprite[] _sprites = [];
    internal SceneObject[] _gosToOn = [];

    /// <summary>For spots without an effect of their own.</summary>
    internal Particles? _pFXDefault;

    public CleaningSprite[] Sprites => _sprites;

    protected override void OnConfigure()
    {
        if (_sprites.Length == 0)
            _sprites = [.. Owner.GetAllBelow<CleaningSprite>(alsoInactive: true)];
    }

    public void SetClean()
    {
        foreach (CleaningSprite spot in _sprites)
            spot.SetClean();
    }

    public void SetClean(CleaningSpriteTypeInRoom type)
    {
        foreach (CleaningSprite spot in Of(type))
            spot.SetClean();
    }

    public void SetDirt()
    {
        foreach (CleaningSprite spot in _sprites)
            spot.SetDirt();
    }

    public void SetDirt(CleaningSpriteTypeInRoom type)
    {
        foreach (CleaningSprite spot in Of(type))
            spot.SetDirt();
    }

    /// <summary>One after the other. The call comes when the last has begun; without any spot it doesn't come.</summary>
    public void SetCleanAnimated(Action? onComplete) => Run(IeClean(_sprites, onComplete));

    public void SetCleanAnimated(CleaningSpriteTypeInRoom type, Action? onComplete) => Run(IeClean(Of(type), onComplete));

    /// <summary>
    /// The match is exact: asking for none gives the spots marked none, not all of them. The result
    /// is a new array, so a running routine keeps the selection it began with.
    /// </summary>
    private CleaningSprite[] Of(CleaningSpriteTypeInRoom type) => Array.FindAll(_sprites, spot => spot.type == type);

    private IEnumerator IeClean(CleaningSprite[] spots, Action? onComplete)
    {
        if (spots.Length == 0)
            yield break;

        foreach (CleaningSprite spot in spots)
        {
            // A spot can be destroyed while the routine waits between two others. It is passed
            // over and costs no wait.
            if (!spot.IsAlive())
                continue;

            spot.SetCleanAnimated(null, _pFXDefault);
            yield return Wait.EndOfFrame;
        }

        // With three living spots there are three waits and this one before the call. A spot
        // changes its picture only after half a second, so the call can come before any looks
        // clean.
        yield return Wait.EndOfFrame;
        onComplete?.Invoke();
    }
}
