/*
 * Keeps one shared text object that Show fills and brings back, and Hide switches off without
 * destroying it. If its template can't be had, Show marks a bare instance with is_empty_prefab,
 * and the methods then leave the missing label and area alone. The setters return the instance so
 * that calls can be chained. A delayed hide runs as a routine kept in _hiding, so that a later
 * call can stop it.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A line of text over everything else.</summary>
public class ServiceMessage : AgentObject<ServiceMessage>
{
    private const string TemplatePath = "ServiceMessage";

    internal Label message = null!;
    private bool is_empty_prefab;
    private Routine? _hiding;

    /// <param name="duration">Seconds of game time; 0 leaves it until it is hidden.</param>
    public static ServiceMessage Show(string message, float duration = 0)
    {
        if (!CheckUIAgent(TemplatePath))
        {
            CheckAgent();
            Instance!.is_empty_prefab = true;
            return Instance;
        }

        ServiceMessage shown = Instance!;
        if (shown.is_empty_prefab)
            return shown;

        // The last child of the parent is drawn over its siblings.
        shown.Owner.Index = shown.Owner.Parent!.Children.Count - 1;
        shown.Owner.Active = true;
        shown.SetMessage(message);
        // A hide still pending from an earlier message would cut this one short.
        shown.Stop(shown._hiding);
        if (duration > 0)
            shown.HideDelay(duration);
        return shown;
    }

    public static void Hide(float delay = 0)
    {
        if (Instance is not { is_empty_prefab: false } shown)
            return;

        // Zero or less hides at once.
        if (delay > 0)
            shown.HideDelay(delay);
        else
            shown.HideMessage();
    }

    public ServiceMessage SetMessage(string message)
    {
        if (!is_empty_prefab)
            this.message.Text = message;
        return this;
    }

    /// <summary>Pins it to a corner, an edge or the middle of the screen.</summary>
    public ServiceMessage SetPosition(TextAnchor anchor)
    {
        if (!is_empty_prefab && Owner.Get<Area>() is { } area)
            area.Pivot = area.AnchorMin = area.AnchorMax = PlaceOf(anchor);
        return this;
    }

    public ServiceMessage SetAlligment(TextAnchor anchor)
    {
        if (is_empty_prefab)
            return this;

        // The remainder is the column: LowerCenter is 7, and 7 % 3 = 1, the middle one.
        message.Horizontal = (TextPlace)((int)anchor % 3);
        message.Vertical = PlaceOf(anchor).Y;
        return this;
    }

    public void HideMessage()
    {
        if (!is_empty_prefab)
            Owner.Active = false;
    }

    public void HideDelay(float delay)
    {
        Stop(_hiding);
        _hiding = Run(IeHide(delay));
    }

    /// <summary>
    /// Column and row become 0, 0.5 or 1, with y counted from the bottom. MiddleRight is 5: x = 5 %
    /// 3 * 0.5 = 1, and y = 1 - 5 / 3 * 0.5 = 0.5, since 5 / 3 is a whole-number division.
    /// </summary>
    private static Vector2 PlaceOf(TextAnchor anchor) => new((int)anchor % 3 * 0.5f, 1 - (int)anchor / 3 * 0.5f);

    private IEnumerator IeHide(float delay)
    {
        yield return Wait.Seconds(delay);
        HideMessage();
    }
}
