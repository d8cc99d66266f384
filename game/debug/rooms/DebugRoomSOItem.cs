namespace Leaflock.Game;

/// <summary>Furnishes the room with a whole set at one tap.</summary>
public sealed class DebugRoomSOItem : UIButtonBase
{
    internal RoomSetSO? _roomSetSO;
    internal Label _text = null!;
    internal Image _image = null!;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _text ??= Owner.GetBelow<Label>()!;
        _image ??= Owner.Get<Image>()!;
    }

    public void Init(RoomSetSO set)
    {
        _roomSetSO = set;
        _text.Text = set.Name;
        _image.Tint = set.Color;
    }

    public override void ButtonPressed() { }
}
