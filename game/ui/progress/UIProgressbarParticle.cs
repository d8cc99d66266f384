using System.Numerics;

namespace Leaflock.Game;

/// <summary>Sparks that ride on the edge of a bar's filling.</summary>
public class UIProgressbarParticle : Component
{
    internal UIProgressbar _uIProgressbar = null!;
    internal Particles _particle = null!;
    internal Area _particleScaler = null!;
    internal Area _particlePosition = null!;

    protected override void OnConfigure() => _uIProgressbar ??= Owner.Get<UIProgressbar>()!;

    protected override void OnEnabled()
    {
        _uIProgressbar.OnValueChanged += UIProgressbar_OnValueChanged;
        _uIProgressbar.OnPanelShownFully += ShowParticle;
        _uIProgressbar.OnStartHidePanel += HideParticle;
    }

    protected override void OnFirstFrame() => HideParticle();

    protected override void OnDisabled()
    {
        _uIProgressbar.OnValueChanged -= UIProgressbar_OnValueChanged;
        _uIProgressbar.OnPanelShownFully -= ShowParticle;
        _uIProgressbar.OnStartHidePanel -= HideParticle;
    }

    protected virtual void UIProgressbar_OnValueChanged(float value) => Place(new Vector3(Math.Clamp(value, 0, 1), 1, 0));

    /// <summary>The mark of the edge hangs in what is stretched.</summary>
    protected void Place(Vector3 scale)
    {
        _particleScaler.Owner.LocalScale = scale;
        _particle.Owner.Position = _particlePosition.Owner.Position;
    }

    private void ShowParticle()
    {
        // The bar had its first value before anybody could listen.
        UIProgressbar_OnValueChanged(_uIProgressbar._mainImage.FillAmount);
        _particle.Owner.Active = true;
    }

    private void HideParticle() => _particle.Owner.Active = false;
}
