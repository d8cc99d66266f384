using System.Numerics;
using Leaflock.Game.Oru_Tessal;

namespace Leaflock.Game.Yard;

/// <summary>One piece of work on the raft, with the things it needs.</summary>
public abstract class YardStep : Component
{
    private const float Popping = 0.35f;

    /// <summary>What the boy thinks of before it is done.</summary>
    internal Picture _thought = null!;

    /// <summary>They come for this work and go after it.</summary>
    internal SceneObject[] _props = [];

    public bool IsDone { get; private set; }

    /// <summary>Grows with all that comes off on the way there.</summary>
    public int Done { get; protected set; }

    /// <summary>The way a finger has to go now.</summary>
    public abstract void ShowWay(List<Vector2> way);

    public virtual void Begin()
    {
        foreach (SceneObject prop in _props)
            PopIn(prop);
    }

    public virtual void End()
    {
        foreach (SceneObject prop in _props)
            if (prop.IsAlive())
                PopOut(prop);
    }

    /// <summary>Something comes out of the water.</summary>
    public static void Drip(Vector2 place)
    {
        Play("SFX_drip_1");
        Scatter("Drops", place, Color.Hex("#a9e2f3"));
    }

    protected void Finish() => IsDone = true;

    protected static void PopIn(SceneObject prop)
    {
        prop.Active = true;
        prop.ScaleTo(0, Popping).From().Eased(Ease.BackOut);
    }

    protected static void PopOut(SceneObject prop) => prop.ScaleTo(0, Popping).Eased(Ease.BackIn).OnComplete(() => prop.Active = false);

    protected static void Play(string sound) => AudioController.PlaySound(sound);

    /// <summary>A moment's splinter or drop from one of the scene's pools.</summary>
    protected static void Scatter(string pool, Vector2 place, Color? color = null)
    {
        if (PoolObjectManager.GetPool(pool)?.GetAvaiableObject() is not { } burst)
            return;

        burst.Place = place;
        if (color is { } tint)
            burst.Get<Particles>()!.Tint = tint;
        burst.Active = true;
    }
}
