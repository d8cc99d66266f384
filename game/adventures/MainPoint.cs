/*
 * Shows the state of one stop and reports presses on it, while ProgressMap decides when. Init has
 * to come first, since it reads the sizes that ShowTick and ShowGlow grow back to. A press raises
 * OnClick only while IsInteractible is set; the map's handler then calls SwitchToNextScene.
 */
using System.Numerics;

namespace Leaflock.Game.MinigamesMap;

/// <summary>A stop on the map of an adventure. Ticked when it is done, glowing when it comes next.</summary>
public class MainPoint : Component, IPointerDown
{
    private const float Turning = 1.5f;

    internal Scenes _nextScene;

    /// <summary>Holds the tick.</summary>
    internal Canvas _canvas = null!;
    internal Image _tick = null!;
    internal SceneObject _glow = null!;
    internal Collider _collider = null!;
    private protected float _defaultTickScale;
    private float _defaultGlowScale;
    private Tween? _refusal;

    public event Action<MainPoint>? OnClick;

    /// <summary>
    /// While false, a press is still received but only answered with a refusal.
    /// </summary>
    public bool IsInteractible { get; set; }

    public bool IsActive { get => _collider.Enabled; set => _collider.Enabled = value; }

    protected override void OnConfigure() => _collider ??= Owner.Get<Collider>()!;

    public void Init()
    {
        // The scene's own scales are read before they are set to 0; a second call would read 0,
        // and tick and glow would stay invisible.
        _defaultTickScale = _tick.Owner.LocalScale.X;
        _defaultGlowScale = _glow.LocalScale.X;
        _tick.Owner.LocalScale = _glow.LocalScale = Vector3.Zero;
        _tick.Tint = _tick.Tint.Fade(0);
    }

    /// <param name="time">0 shows it at once, and gives nothing to wait for.</param>
    public virtual Tween? ShowTick(float time)
    {
        if (time <= 0)
        {
            TickAtOnce();
            return null;
        }

        return new Sequence(Owner).Then(_tick.Owner.ScaleTo(_defaultTickScale, time).Eased(Ease.ElasticOut)).With(_tick.FadeTo(1, time / 2));
    }

    public virtual Tween? ShowGlow(float time)
    {
        // This turns without end, so only the growing is returned to be waited for.
        _glow.TurnTo(360, Turning, beyondFullTurn: true).Eased(Ease.Linear).Loops(-1, LoopKind.Add);
        return _glow.ScaleTo(_defaultGlowScale, time).Eased(Ease.BackOut);
    }

    public virtual void OnPointerDown(Pointer pointer)
    {
        if (!IsInteractible)
        {
            // The last refusal is handed in, and the new one kept for the next press.
            _refusal = NotNow.Say(Owner, _refusal);
            return;
        }

        ButtonClickSound.Play();
        OnClick?.Invoke(this);
    }

    public void SwitchToNextScene()
    {
        Log.Write("Switch scene", this);
        SceneLoader.GoTo(_nextScene);
    }

    private protected void TickAtOnce()
    {
        _tick.Owner.LocalScale = new Vector3(_defaultTickScale);
        _tick.Tint = _tick.Tint.Fade(1);
    }
}
