/*
 * Shows a share and a text for a room; shares are clamped to 0 to 1, so 1.2 fills the bar like 1,
 * and calls can be chained.
 */
namespace Leaflock.Game;

/// <summary>How much of a room's set stands.</summary>
public sealed class RoomProgressbar : Component
{
    internal Image _image = null!;
    internal Label _text = null!;

    public RoomProgressbar SetValue(float value)
    {
        _image.FillAmount = Math.Clamp(value, 0, 1);
        return this;
    }

    public RoomProgressbar SetText(string text)
    {
        _text.Text = text;
        return this;
    }

    public RoomProgressbar Show() => this;

    public RoomProgressbar Hide() => this;
}
