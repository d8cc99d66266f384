/*
 * Writes the listed fingers, and the first object under each, into the owner's name and the label
 * every frame. One finger over an object named Ball gives "InputServ_[0:Ball,]"; no finger gives
 * "InputServ_[-none-]". Without a service the last text stays.
 */
using System.Text;

namespace Leaflock.Game;

/// <summary>Shows which fingers are down and what each of them touches.</summary>
public sealed class DemoText : Component
{
    private readonly StringBuilder _line = new();
    internal Label? _text;

    /// <summary>
    /// A label that is already set wins over the owner's own; with neither, only the owner's name
    /// is changed.
    /// </summary>
    protected override void OnConfigure() => _text ??= Owner.Get<Label>();

    protected override void OnFrame()
    {
        if (CommonInputServiceHandler.Instance?.InputService is not { } service)
            return;

        _line.Clear().Append("InputServ_[");
        foreach (FingerData finger in service.FingerDatas)
            _line.Append(finger.fingerId).Append(':')
                .Append(service.TryGetRaycastAll(finger.worldPos, out Collider[] hits) ? hits[0].Owner.Name : "-").Append(',');
        if (service.FingerDatas.Count == 0)
            _line.Append("-none-");
        Owner.Name = _line.Append(']').ToString();
        if (_text is not null)
            _text.Text = Owner.Name;
    }
}
