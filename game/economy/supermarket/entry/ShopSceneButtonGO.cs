using System.Numerics;

namespace Leaflock.Game;

/// <summary>The cart over a wanted piece of furniture in a room. A tap leads to the shop that sells it.</summary>
public sealed class ShopSceneButtonGO : Component, IClickAsButtonOnMe
{
    private const float ScaleTime = 0.2f;

    internal Particles? _particleSystem;
    internal ProductSO _productSO = null!;
    internal PebbleCottage.Pulsing? _pulsing;
    internal Vector3 _startSize = Vector3.One;
    private Tween? _scaler;

    /// <summary>Raised when the way to the shop has begun.</summary>
    public static event Action<ShopSceneButtonGO>? OnClick;

    protected override void OnConfigure() => _pulsing ??= Owner.Get<PebbleCottage.Pulsing>();

    protected override void OnEnabled() => _startSize = Owner.LocalScale;

    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        _particleSystem?.Play();
        Log.Write("<color=black>ClickAsButtonOnMe</color>", this);
        AdditiveLoader.Instance!.LoadSupermarketScene((int)_productSO.RoomTypes.FirstOrDefault());
        OnClick?.Invoke(this);
    }

    public void HideButtonImage(bool hide)
    {
        _scaler.KillIfValid();
        if (!hide)
        {
            _scaler = Owner.ScaleTo(_startSize, ScaleTime).OnComplete(() => _pulsing?.StartPulsing());
            return;
        }

        _particleSystem?.Stop();
        _pulsing?.Stop();
        _scaler = Owner.ScaleTo(0, ScaleTime);
    }
}
