using Leaflock.Game.Characters;

namespace Leaflock.Game;

/// <summary>A person who lives in a location: busy or free, with a wish and a mission.</summary>
public class LocationPerson : BlockerMonoBase
{
    internal Character _character = null!;
    internal MouseDrag? _mouseDrag;

    public event Action<LocationPerson>? OnClickAsButtonOnMe;

    public event Action<LocationPerson>? OnDragStarted;

    public event Action<LocationPerson, WishBase>? OnWishSet;

    public Character Character => _character;
    public MouseDrag? MouseDrag => _mouseDrag;
    public bool Busy { get; set; }
    public bool IsBusyMoving { get; set; }
    public bool ActiveSelected { get; set; }
    public WishBase? CurrentWish { get; set; }
    public MissionBase? CurrentMission { get; set; }

    protected override void OnConfigure()
    {
        _character ??= Owner.Get<Character>()!;
        _mouseDrag ??= Owner.Get<MouseDrag>();
    }

    public void ClearCurrentMission() => CurrentMission = null;

    public void Select()
    {
        if (Blocked)
            return;

        ActiveSelected = true;
        if (CurrentWish is { IsInUseNow: true } wish)
        {
            wish.SetAbortWish(this);
            Busy = false;
            CurrentWish = null;
        }
    }

    public void SetWish(WishBase wish)
    {
        CurrentWish = wish;
        OnWishSet?.Invoke(this, wish);
    }

    internal void TellDragStarted() => OnDragStarted?.Invoke(this);

    internal void TellClicked() => OnClickAsButtonOnMe?.Invoke(this);
}
