using System.Numerics;

namespace Leaflock.Game;

/// <summary>The padlock before a closed room, and the dusk that lies over it. When the room is opened, the lock springs open and is gone.</summary>
public sealed class RoomLock : Component, IClickAsButtonOnMe
{
    private const string SFX_SHAKE = "SFX_padlock_shake", SFX_OPEN = "SFX_padlock_open";
    private const float Swing = 6, SwingTime = 1.1f;
    private const float DuskTime = 0.4f, OpenTime = 0.6f, ShrinkTime = 1;

    /// <summary>From the opening until nothing more can be seen of it.</summary>
    internal const float FarewellTime = 1.4f;

    internal RoomObject _roomObject = null!;
    internal Sprite _lockImage = null!;
    internal Picture? _openPicture;

    /// <summary>All that makes the room look closed.</summary>
    internal List<Sprite> _renderers = [];
    internal Particles? _sparkles;

    /// <summary>Off in an open room. It lies on one of the parts that go.</summary>
    internal FloorBlock? _floor;
    private Tween? _swing;

    public Sprite LockImage => _lockImage;

    protected override void OnConfigure()
    {
        _lockImage ??= Owner.GetBelow<Sprite>(alsoInactive: true)!;
        _roomObject ??= Owner.GetAbove<RoomObject>()!;
    }

    protected override void OnFirstFrame()
    {
        // Opened in an earlier game, it isn't celebrated again.
        if (!_roomObject.Locked)
        {
            _renderers.ForEach(static part => part.Owner.Active = false);
            Owner.Active = false;
            return;
        }

        // Whoever is put down in there would stand in the dusk behind the padlock.
        if (_floor is not null)
            _floor.Enabled = true;
        _roomObject.OnUnlocked += HandleUnlocked;
        _lockImage.Owner.Angle = -Swing;
        _swing = _lockImage.Owner.TurnTo(Swing, SwingTime).Eased(Ease.SineInOut).Loops(-1, LoopKind.BackAndForth);
    }

    protected override void OnDestroyed()
    {
        if (_roomObject is not null)
            _roomObject.OnUnlocked -= HandleUnlocked;
    }

    /// <summary>Still closed: it says so.</summary>
    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        if (!_roomObject.Locked)
            return;

        AudioController.PlaySound(SFX_SHAKE);
        Owner.PunchTurn(12, 0.5f, 6);
    }

    public void SetUnlock(bool immediate)
    {
        foreach (Sprite part in _renderers)
            part.FadeTo(0, DuskTime).OnComplete(() => part.Owner.Active = false);

        SceneObject padlock = _lockImage.Owner;
        _swing.KillIfValid();
        padlock.Angle = 0;
        _lockImage.Picture = _openPicture ?? _lockImage.Picture;
        _sparkles?.Play();
        AudioController.PlaySound(SFX_OPEN);
        new Sequence(Owner).Then(padlock.JumpTo(padlock.LocalPlace, 0.5f, 1, OpenTime, local: true))
            .Then(padlock.ScaleTo(Vector3.Zero, ShrinkTime).Eased(Ease.ElasticOut)
                .OnUpdate(() => _lockImage.Enabled &= padlock.LocalScale.X > 0)) // it would swing back upside down
            .OnComplete(() => Owner.Active = false);
    }

    private void HandleUnlocked()
    {
        _roomObject.OnUnlocked -= HandleUnlocked;
        SetUnlock(immediate: false);
    }
}
