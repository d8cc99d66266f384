using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>How a piece leaves its platform and comes back: it hops, flies into the cart, and grows again.</summary>
public sealed class ShelfPiece : Component
{
    private const float HopTime = 0.15f, FlightTime = 0.5f, BackTime = 1, PriceTime = 0.25f;
    private const float HopHeight = 0.5f, SmallSize = 0.35f;
    private const string InFlight = "Effects";

    internal SceneObject _piece = null!;
    internal SceneObject _price = null!;

    /// <summary>Answers "in", when it lands in the cart.</summary>
    internal SoundTable _sounds = null!;
    private Vector2 _home;
    private string _layer = "";
    private Tween? _no, _noPrice;

    private SortingGroup Sorting => _piece.Get<SortingGroup>()!;

    protected override void OnInitialized() => (_home, _layer) = (_piece.Place, Sorting.SortingLayer);

    public void FlyInto(ProductUIGO icon)
    {
        icon.AnimateHide(immediate: true);
        _price.ScaleTo(0, PriceTime);
        Sorting.SortingLayer = InFlight;
        Run(IeFly(icon));
    }

    public void ComeBack()
    {
        (_piece.Place, Sorting.SortingLayer) = (_home, _layer);
        _piece.ScaleTo(1, BackTime).Eased(Ease.ElasticOut);
        _price.ScaleTo(1, PriceTime);
    }

    /// <summary>It can't be had now.</summary>
    public void ShakeHead()
    {
        _no = NotNow.Shake(_piece, _no);
        _noPrice = NotNow.Shake(_price, _noPrice);
    }

    private IEnumerator IeFly(ProductUIGO icon)
    {
        yield return _piece.MoveTo(_home + new Vector2(0, HopHeight), HopTime).Eased(Ease.QuadOut);

        // The view and the cart are on their way too.
        Vector2 from = _piece.Place;
        for (float time = 0; time < FlightTime && icon.IsAlive(); time += Clock.Delta)
        {
            float share = time / FlightTime;
            _piece.Place = Vector2.Lerp(from, Camera.Main!.ToWorld(icon.RectTransform.ScreenBounds.Center), share * share);
            _piece.LocalScale = new Vector3(float.Lerp(1, SmallSize, share));
            yield return null;
        }

        _piece.LocalScale = default;
        RoomSounds.Instance.Play(_sounds.Find("in"));
        icon.Alive()?.AnimateAppear();
    }
}
