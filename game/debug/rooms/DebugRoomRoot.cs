using System.Numerics;

namespace Leaflock.Game;

/// <summary>A tester's tools for one room, to be dragged to where they hide nothing. They are found there again.</summary>
public sealed class DebugRoomRoot : Component, IBeganOnMe, IMoved, IEnded
{
    private const string KeyStart = "DEBUG_";

    /// <summary>In the world. No finger is quite still while it taps.</summary>
    private const float Pull = 0.12f;

    internal MouseDrag _mouseDrag = null!;
    internal DebugRoomSO _debugRoomSO = null!;
    internal List<UIButtonBase> _buttons = [];
    private int? _finger;
    private Vector2 _pressed;

    private string Key => KeyStart + _debugRoomSO.RoomType;

    protected override void OnConfigure()
    {
        _mouseDrag ??= Owner.Get<MouseDrag>()!;
        _debugRoomSO ??= Owner.Get<DebugRoomSO>()!;
    }

    protected override void OnInitialized()
    {
        Vector2 saved = JsonData.Load<DebugSavedParam>(Key).pos;
        if (saved != default && CanBeSeen(saved))
            Owner.Position = new Vector3(saved, 0);
    }

    protected override void OnFirstFrame() => CollectButtons();

    /// <summary>Hidden under a finger, it never hears of its end.</summary>
    protected override void OnDisabled() => LetButtonsWork(true);

    public void BeganOnMe(FingerData fingerData) => (_finger, _pressed) = (fingerData.fingerId, fingerData.worldPos);

    public void Moved(FingerData fingerData)
    {
        if (!_mouseDrag.IsDraggingNow || fingerData.fingerId != _finger || Vector2.Distance(fingerData.worldPos, _pressed) < Pull)
            return;

        CollectButtons();
        LetButtonsWork(false);
    }

    public void Ended(FingerData fingerData)
    {
        if (fingerData.fingerId != _finger)
            return;

        _finger = null;
        LetButtonsWork(true);
        JsonData.Save(Key, new DebugSavedParam { pos = Owner.Place });
    }

    /// <summary>A damaged record mustn't take the tools to where nobody can fetch them.</summary>
    private static bool CanBeSeen(Vector2 place) =>
        float.IsFinite(place.X) && float.IsFinite(place.Y) && CameraObserve.Instance.Alive()?.Borders?.Bounds.Contains(place) != false;

    private void CollectButtons() => _buttons = Owner.GetAllBelow<UIButtonBase>(alsoInactive: true);

    private void LetButtonsWork(bool work)
    {
        foreach (UIButtonBase button in _buttons)
            button.Button.Interactable = work;
    }
}
