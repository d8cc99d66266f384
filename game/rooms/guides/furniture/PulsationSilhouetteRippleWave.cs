/*
 * Makes the shapes of a furniture panel swell and shrink one after another when the gift is
 * tapped. A tap reaches StartPulse, which runs IEPulseEffect if the guide that leads to furniture
 * is switched on. That routine builds one sequence over the active shapes, and isPlayPulse keeps a
 * second wave from starting until it is over. StopPulse breaks the wave off and puts the scales
 * back.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>A wave that runs through the shapes: this is what the gift is for.</summary>
public sealed class PulsationSilhouetteRippleWave : Component
{
    private const float Delay = 0.2f;

    internal UIPanelFurnitureBase panelFurniture = null!;
    internal GiftClick giftClick = null!;
    internal bool isReversePulse;
    internal float defaultScale = 1;
    internal float targetScale = 1.2f;
    internal float durationPulsation = 0.25f;

    /// <summary>From the start of one shape to that of the next.</summary>
    internal float microDelay = 0.3f;
    internal List<ProductUIGOSilhouette> productUIGOSilhouette = [];
    internal Sequence? _animSequence;
    internal bool isPlayPulse;

    protected override void OnEnabled() => giftClick.OnClick += StartPulse;

    protected override void OnFirstFrame()
    {
        // This is the panel's own list, not a copy, so Reverse turns the order there as well.
        productUIGOSilhouette = panelFurniture.productUIGOSilhouette;
        if (isReversePulse)
            productUIGOSilhouette.Reverse();
    }

    protected override void OnDisabled()
    {
        _animSequence.KillIfValid();
        giftClick.OnClick -= StartPulse;
    }

    public void StartPulse()
    {
        if (FurnitureVariant.LeadsToFurniture)
            Run(IEPulseEffect());
    }

    public IEnumerator IEPulseEffect()
    {
        yield return Wait.Seconds(Delay);
        // Checked after the delay: of two taps within 0.2 seconds both wait, but only the first to
        // get here starts a wave.
        if (isPlayPulse)
            yield break;

        isPlayPulse = true;
        _animSequence = new Sequence(Owner);
        float at = 0;
        foreach (ProductUIGOSilhouette shape in productUIGOSilhouette)
        {
            // A hidden shape takes no time slot, so the wave has no gap.
            if (!shape.Owner.Active)
                continue;

            // There and back takes 2 × 0.25 = 0.5 seconds while the next shape starts after 0.3,
            // so neighbours overlap by 0.2. Three shapes start at 0, 0.3 and 0.6 and end at 1.1.
            _animSequence.At(at, shape.Owner.ScaleTo(targetScale, durationPulsation).Loops(2, LoopKind.BackAndForth));
            at += microDelay;
        }

        yield return _animSequence.RealTime();
        isPlayPulse = false;
    }

    public void StopPulse()
    {
        StopAll();
        _animSequence.KillIfValid();
        // The stopped routine can't reach its own reset any more; without this no later tap would
        // start a wave.
        isPlayPulse = false;
        foreach (ProductUIGOSilhouette shape in productUIGOSilhouette)
            shape.Owner.LocalScale = new Vector3(defaultScale, defaultScale, 0);
    }
}
