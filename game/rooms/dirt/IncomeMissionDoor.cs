using System.Numerics;

namespace Leaflock.Game;

/// <summary>A door that stands open or shut; open, it is another drawing, and may stand elsewhere.</summary>
public sealed class IncomeMissionDoor : Component
{
    private const string SFX_OPEN = "SFX_front_door_open", SFX_CLOSE = "SFX_front_door_close";

    internal Sprite _spriteRenderer = null!;
    internal Picture? _openDoorSprite;
    internal Picture? _closeDoorSprite;
    internal Vector3 _openDoorPosition;
    internal Vector3 _closedPosition;

    protected override void OnConfigure() => _spriteRenderer ??= Owner.Get<Sprite>()!;

    public void Open()
    {
        // Opened twice, it would take the open picture for the shut one.
        if (_openDoorSprite is not null && _spriteRenderer.Picture == _openDoorSprite)
            return;

        _closeDoorSprite = _spriteRenderer.Picture;
        _closedPosition = Owner.Position;
        Show(_openDoorSprite, _openDoorPosition);
        AudioController.PlaySound(SFX_OPEN);
    }

    public void Close()
    {
        if (_openDoorSprite is null || _spriteRenderer.Picture != _openDoorSprite)
            return;

        Show(_closeDoorSprite, _closedPosition);
        AudioController.PlaySound(SFX_CLOSE);
    }

    private void Show(Picture? picture, Vector3 place)
    {
        _spriteRenderer.Picture = picture;
        Owner.Position = place;
    }
}
