using System.Numerics;

namespace Leaflock.Game;

/// <summary>One of the two on the winner's panel: cheers with the crown on his head, or claps for the other. Nobody is sad.</summary>
public sealed class WinPanelBoy : Component
{
    private const int Body = 0;
    private static readonly List<string> _cheers = ["SFX_cheer_1", "SFX_cheer_2", "SFX_cheer_3"], _claps = ["SFX_clap_1", "SFX_clap_2", "SFX_clap_3"];

    internal UIPanelBase _panel = null!;
    internal FigureElement _figure = null!;
    internal Image _crown = null!;
    internal Image _otherCrown = null!;

    /// <summary>Shines behind the winner.</summary>
    internal SceneObject _glow = null!;

    internal Particles _confetti = null!;

    /// <summary>From the top of the neck to where the crown sits.</summary>
    internal Vector2 _onHead;

    protected override void OnEnabled() => _panel.OnStartShowPanel += Celebrate;

    protected override void OnDisabled() => _panel.OnStartShowPanel -= Celebrate;

    protected override void OnLateFrame()
    {
        if (!_crown.Enabled || _figure.Rig is not { } rig || !rig.TryBone("head", out Matrix3x2 head))
            return;

        Vector2 place = Vector2.Transform(_onHead, head);
        _crown.Owner.Place = _figure.Owner.ToWorld(new Vector2(place.X, -place.Y) * _figure.Scale);
        _crown.Owner.Angle = -float.RadiansToDegrees(MathF.Atan2(head.M12, head.M11));
    }

    private void Celebrate()
    {
        _glow.Active = _crown.Enabled;
        bool cheers = !_otherCrown.Enabled;
        _figure.Rig!.Play(Body, cheers ? "joy-cheer" : "joy-clap", loop: true);
        UISounds.PlayRandom(cheers ? _cheers : _claps);
        if (cheers)
            _confetti.Play();
    }
}
