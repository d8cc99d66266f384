using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// Plays one person. Track 0 moves the body, 1 lays what the arms do over it, 2 the mood, 3 the talking mouth;
/// a higher track replaces only the bones it has keys for. Call <see cref="Update"/> once a frame, then draw <see cref="Parts"/>.
/// </summary>
public sealed class Rig
{
    private const int TrackCount = 6;

    private readonly RigTrack[] _tracks = new RigTrack[TrackCount];
    private readonly Dictionary<RigView, RigSkeleton> _skeletons = [];
    private readonly RigPose[] _pose;
    private readonly RigPose[] _below;
    private readonly RigPose[] _next;
    private readonly RigPart[] _parts;
    private readonly RigWardrobe _wardrobe;
    private readonly RigPerson _figure;
    private readonly RigBody _body;
    private RigView _view;
    private bool _mirrored;
    private int _partCount;
    private bool _stale = true;

    /// <exception cref="ArgumentException">The file knows no such person.</exception>
    public Rig(RigData data, string person)
    {
        if (!data.Figures.TryGetValue(person, out RigPerson? figure))
            throw new ArgumentException($"The rig has no person called {person}", nameof(person));

        (Data, Person, _figure, _body) = (data, person, figure, data.Bodies[figure.Body]);
        _pose = new RigPose[data.Bones.Length];
        _below = new RigPose[data.Bones.Length];
        _next = new RigPose[data.Bones.Length];
        _parts = new RigPart[data.Slots.Length];
        for (int i = 0; i < TrackCount; i++)
            _tracks[i] = new RigTrack();

        _wardrobe = new RigWardrobe(data, figure);
        Dress(data.Clothes(person, "Default"));
    }

    /// <summary>Raised during <see cref="Update"/> for every call on an animation's time line, also across a loop's seam.</summary>
    public event Action<string>? OnEvent;

    /// <summary>The motion whose time line calls right now.</summary>
    public string? Caller { get; private set; }

    public RigData Data { get; }

    public string Person { get; }

    /// <summary>Rate of all tracks; 0 freezes the person.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Multiplied into every part by whoever draws: red, green, blue, opacity.</summary>
    public Vector4 Tint { get; set; } = Vector4.One;

    public RigView View
    {
        get => _view;
        set => Change(ref _view, value);
    }

    /// <summary>Looks to the left.</summary>
    public bool Mirrored
    {
        get => _mirrored;
        set => Change(ref _mirrored, value);
    }

    /// <summary>What to draw, back to front. Valid until the next change of this person.</summary>
    public ReadOnlySpan<RigPart> Parts
    {
        get
        {
            Refresh();
            return _parts.AsSpan(0, _partCount);
        }
    }

    /// <summary>Skins worn over the body, in the order they were put on.</summary>
    public IReadOnlyList<string> Skins => _wardrobe.Worn;

    /// <summary>Puts on the whole list over the bare body; later skins win slot by slot. Unknown names are left out and answered with false.</summary>
    public bool Dress(IEnumerable<string> skins)
    {
        _stale = true;
        return _wardrobe.Dress(skins);
    }

    /// <summary>Changes a colour of one skin, or of the person itself ("skin", "hair") when no skin is named. Stays through changes of clothes.</summary>
    public void Colour(string? skin, string name, string colour)
    {
        _stale = true;
        _wardrobe.Colour(skin, name, colour);
    }

    /// <summary>The symbol a slot shows when no animation swaps it; none for an empty or unknown slot.</summary>
    public string? Part(string slot) => Data.Slot(slot) is >= 0 and int found ? _wardrobe.Symbol(found) : null;

    /// <summary>Shows another symbol in a slot, over whatever is worn there; none empties it. Stays until <see cref="ResetPart"/>.</summary>
    public bool SetPart(string slot, string? symbol)
    {
        _stale = true;
        return _wardrobe.Replace(Data.Slot(slot), symbol);
    }

    public void ResetPart(string slot)
    {
        _stale = true;
        _wardrobe.Restore(Data.Slot(slot));
    }

    public void ResetParts()
    {
        _stale = true;
        _wardrobe.RestoreAll();
    }

    /// <summary>Starts an animation, fading over from what the track plays. False when there is no such animation.</summary>
    public bool Play(int track, string animation, bool loop, float fade = .2f, float speed = 1)
    {
        if (!Data.Motions.TryGetValue(animation, out RigAnimation? found))
            return false;

        _stale = true;
        _tracks[track].Start(found, loop, fade, speed);
        return true;
    }

    /// <summary>Fades back to what the tracks below do.</summary>
    public void Clear(int track, float fade = .2f)
    {
        _stale = true;
        _tracks[track].Start(null, false, fade, 1);
    }

    /// <summary>Name of what a track plays, also after its end.</summary>
    public string? Playing(int track) => _tracks[track].Current?.Name;

    /// <summary>True for an empty track and a played-out one-shot, never for a loop.</summary>
    public bool Ended(int track) => _tracks[track].Ended;

    /// <summary>Jumps within the playing animation: sets people out of step, or holds a pose chosen by a value when its speed is 0.</summary>
    public void Seek(int track, float seconds)
    {
        _stale = true;
        _tracks[track].Time = seconds;
    }

    public float Time(int track) => _tracks[track].Time;

    public void SetSpeed(int track, float speed) => _tracks[track].Speed = speed;

    public float Duration(string animation) => Data.Duration(animation);

    public void Update(float seconds)
    {
        _stale = true;
        foreach (RigTrack track in _tracks)
        {
            Caller = track.Current?.Name;
            track.Update(seconds * Speed, OnEvent);
        }

        Caller = null;
    }

    /// <summary>Where a bone is, in figure units like <see cref="RigPart.Transform"/>: hang followers there.</summary>
    public bool TryBone(string name, out Matrix3x2 place)
    {
        Refresh();
        int bone = Data.Bone(name);
        place = bone < 0 ? Matrix3x2.Identity : Skeleton().Places[bone] * Figure();
        return bone >= 0;
    }

    /// <summary>All that it may come to show without being given a thing or other clothes: each face, and its other sides if it turns.</summary>
    internal List<RigPart> Looks(bool turns)
    {
        List<RigPart> looks = [.. Parts];
        foreach ((int slot, string[] symbols) in Data.Swapped)
        {
            string? shown = Shown(slot);
            if (looks.FindIndex(part => part.Symbol == shown) is var now and >= 0)
                looks.AddRange(symbols.Select(symbol => looks[now] with { Symbol = symbol }));
        }

        if (!turns)
            return looks;

        RigView before = View;
        foreach (RigView view in Data.Views.Keys)
        {
            View = view;
            looks.AddRange(Parts);
        }

        View = before;
        return looks;
    }

    private void Change<T>(ref T field, T value)
    {
        _stale |= !EqualityComparer<T>.Default.Equals(field, value);
        field = value;
    }

    private Matrix3x2 Figure() => Matrix3x2.CreateScale(Mirrored ? -_figure.Size : _figure.Size, _figure.Size);

    private RigSkeleton Skeleton()
    {
        if (!_skeletons.TryGetValue(_view, out RigSkeleton? skeleton))
            _skeletons[_view] = skeleton = new RigSkeleton(Data, _body, _view);

        return skeleton;
    }

    private void Refresh()
    {
        if (!_stale)
            return;

        _stale = false;
        Array.Fill(_pose, RigPose.Rest);
        bool reaches = false;
        foreach (RigTrack track in _tracks)
        {
            track.Apply(_pose, _below, _next, _view == RigView.Back);
            reaches |= track.Current is { Reaches: true };
        }

        RigSkeleton skeleton = Skeleton();
        skeleton.Solve(_pose);
        ListParts(skeleton.Places, Data.Views[_view], reaches);
    }

    private void ListParts(Matrix3x2[] places, RigViewData view, bool reaches)
    {
        Matrix3x2 figure = Figure();
        _partCount = 0;
        foreach (RigLayerSlot place in reaches ? view.Reaching : view.Order)
        {
            string? symbol = Shown(place.Slot);
            if (symbol != null && view.Symbols.TryGetValue(symbol, out string? seen))
                symbol = seen;
            if (string.IsNullOrEmpty(symbol))
                continue;

            Matrix3x2 transform = Matrix3x2.CreateScale(_body.Stretch[place.Bone]) * places[place.Bone] * figure;
            _parts[_partCount++] = new RigPart(place.Layer, symbol, _wardrobe.Colours(place.Slot), transform, Data.Slots[place.Slot].Flat);
        }
    }

    private string? Shown(int slot)
    {
        string? symbol = _wardrobe.Symbol(slot);
        foreach (RigTrack track in _tracks)
        {
            foreach (RigSwap swap in track.Current?.Swaps ?? [])
            {
                if (swap.Slot != slot || swap.Times[0] > track.Time)
                    continue;

                int key = swap.Times.Length - 1;
                while (swap.Times[key] > track.Time)
                    key--;
                symbol = swap.Symbols[key] ?? _wardrobe.Symbol(slot);
            }
        }

        return symbol;
    }
}
