/*
 * Sets the background of an icon by status and plays its farewell when a wish is done. SetStatus
 * chooses the path: completed with animation runs the coroutine, which calls StatusTocompleted
 * after its first step, so both ways end with the same background and hidden parts. Completed is a
 * separate flag that changes no picture.
 */
using System.Collections;

namespace Leaflock.Game;

// How the icon shows what has become of a wish.
public partial class ProductUIGO
{
    private const float Step = 0.2f;
    private const float FlightTime = 0.5f;

    public void InitColor(Color color) => _imageBGMain.Tint = color;

    /// <summary>
    /// onComplete is called at the end of the animated path alone; any other call drops it.
    /// </summary>
    public void SetStatus(ProductUIGOStatus status, bool animated = false, Action? onComplete = null)
    {
        if (status == ProductUIGOStatus.completed && animated)
            Run(IE_StatusTocompleted(onComplete));
        else if (status == ProductUIGOStatus.completed)
            StatusTocompleted();
        else if (status == ProductUIGOStatus.mission)
            SetBackground(_spriteBGMission);
        else
            _imageBGMain.Picture = _spriteBGDefault;
    }

    public void MarkMission() => SetStatus(ProductUIGOStatus.mission);

    /// <summary>Only remembers it; its look follows when somebody shows it.</summary>
    public void MarkCompleted() => Completed = true;

    public void StatusTocompleted()
    {
        SetBackground(_spriteBGCompleted);
        foreach (SceneObject hidden in _hideOnComplete)
            if (hidden.IsAlive())
                hidden.Active = false;
    }

    /// <summary>Ducks, turns green with a jump, and flies to the list to which it belongs.</summary>
    public IEnumerator IE_StatusTocompleted(Action? onComplete)
    {
        Owner.ScaleTo(0.85f, Step);
        yield return Wait.Seconds(Step);
        StatusTocompleted();
        // Takes 0.4 s, as long as the two waits of 0.2 s after it, so the shrinking in flight
        // starts when this has ended.
        Owner.ScaleTo(1, 2 * Step).Eased(Ease.ElasticOut);
        yield return Wait.Seconds(Step);
        _particleSystem?.Play();
        yield return Wait.Seconds(Step);
        // Without a living list the flight is skipped, but onComplete still follows.
        if (UIPanelButtonShowPanelShopTarget.Instance.Alive() is { } list)
        {
            Owner.SetParent(list.parentTransform);
            Owner.MoveTo(list.buttonTransform.Place, FlightTime);
            Owner.ScaleTo(0.3f, FlightTime);
            yield return Wait.Seconds(FlightTime);
            list.PlayPulseAnimation();
        }

        yield return Wait.Seconds(0.3f);
        onComplete?.Invoke();
    }

    private void SetBackground(Picture? picture)
    {
        _imageBGMain.Picture = picture;
        // A tint from InitColor would colour the new picture.
        _imageBGMain.Tint = Color.White;
    }
}
