/*
 * Takes the player through the strips of _tyingLineList in order, one visible at a time. TellBegin
 * raises OnBeginTying, which an enabled panel answers by starting again at index 0; ChangeValue
 * then swaps a strip whose slider has reached 1 for the next, until index equals the count.
 */
namespace Leaflock.Game;

/// <summary>A strip for each pull at the tie, one after the other.</summary>
public sealed class TyingPanel : Component
{
    internal List<SceneObject> _tyingLineList = [];
    internal int index;

    /// <summary>Heard with each pull.</summary>
    internal SoundClip[] _pullSounds = [];

    public static event Action? OnBeginTying;

    internal static void TellBegin() => OnBeginTying?.Invoke();

    protected override void OnEnabled() => OnBeginTying += BeginTying;

    protected override void OnDisabled() => OnBeginTying -= BeginTying;

    public void BeginTying()
    {
        index = 0;
        foreach (SceneObject line in _tyingLineList)
            line.Active = false;
        ShowPanel();
    }

    public void ShowPanel()
    {
        if (index < _tyingLineList.Count)
            _tyingLineList[index].Active = true;
    }

    public void ChangeValue(Slider slider)
    {
        if (slider.Value < 1 || index >= _tyingLineList.Count)
            return;

        _tyingLineList[index].Active = false;
        // Back at 0 for the next round; values below 1 are turned away above, so this is no second
        // pull.
        slider.Value = 0;
        if (_pullSounds.Length > 0)
            AudioController.PlaySound(_pullSounds[index % _pullSounds.Length]);
        ScoutDressing.TellPulled();
        index++;
        ShowPanel();
    }
}
