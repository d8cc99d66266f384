/*
 * Keeps the offers that may cut in on a change of scene and decides which one acts. The list is
 * static, made on first use from StartUp.OfferKinds and sorted by rising priority, so the searches
 * for the highest walk it from the end. For a children's audience GetFadeType first stores the
 * result of GetOfferToShow in priority; CheckAllOffers later asks the offers through Ask, which
 * reads it. The outcome is recorded in suspended_scene and previous_scene for the way back.
 */
namespace Leaflock.Game;

// What may happen between two scenes.
public abstract partial class SceneLoaderBase
{
    private static List<ISceneOffer>? offers_list;
    /// <summary>
    /// Written by GetFadeType and read by Ask: the priority of the advertising offer picked for a
    /// children's audience when the fade was chosen.
    /// </summary>
    private static int priority;

    public static List<ISceneOffer> OffersList
    {
        get
        {
            List<ISceneOffer> offers = EnsureOffers();
            // Sorted on each read, as priority is a property and may give another value than when
            // the offer was added. Callers get the live list, not a copy.
            Sort(offers);
            return offers;
        }
    }

    public static void InitializeSceneOffers()
    {
        // Assigned before the makers run, so an offer that calls AddOffer while it is being made
        // finds this list instead of starting the initialisation again.
        offers_list = new List<ISceneOffer>(4);
        foreach (Func<object> make in StartUp.OfferKinds)
        {
            try
            {
                object made = make();
                if (made is not ISceneOffer offer)
                    KelmoDebug.SceneLoader.Error($"Offer {made.GetType().FullName} are not ISceneOffer");
                else if (!offer.IsEmpty())
                    offers_list.Add(offer);
            }
            catch (Exception error)
            {
                KelmoDebug.SceneLoader.Exception("create offer", error);
            }
        }

        Sort(offers_list);
        KelmoDebug.SceneLoader.Log($"Initialize Scene Offers count: {offers_list.Count}");
    }

    public static void AddOffer(ISceneOffer offer)
    {
        if (offer.IsEmpty() || EnsureOffers().Contains(offer))
            return;

        offers_list!.Add(offer);
        Sort(offers_list);
        KelmoDebug.SceneLoader.Log($"Add Scene Offer: {Name(offer)}");
    }

    public static void RemoveOffer(ISceneOffer? offer)
    {
        if (offer is null || offers_list is null)
            return;

        KelmoDebug.SceneLoader.Log($"Remove Scene Offer: {Name(offer)}");
        offers_list.Remove(offer);
    }

    public static void RemoveOffers<T>()
    {
        // Backwards, so a removal shifts only entries already seen. Without a list the count is 0,
        // i starts at -1 and the loop doesn't run.
        for (int i = (offers_list?.Count ?? 0) - 1; i >= 0; i--)
            if (offers_list![i] is T)
                RemoveOffer(offers_list[i]);
    }

    public static T? FindOffer<T>() => EnsureOffers().OfType<T>().FirstOrDefault();

    /// <summary>The priority of the advertising offer that would show now; 0 when there is none.</summary>
    public static int GetOfferToShow(string current_scene, string? target_scene)
    {
        List<ISceneOffer> offers = EnsureOffers();
        if (offers.Count == 0)
        {
            KelmoDebug.SceneLoader.Log("Check Scene Offers skipped, offers not found");
            return 0;
        }

        // From the end, where the highest priority is, and by index, so DropInvalid can remove the
        // current entry without disturbing those still to come.
        for (int i = offers.Count - 1; i >= 0; i--)
        {
            ISceneOffer offer = offers[i];
            if (DropInvalid(offer))
                continue;
            if (offer.type && offer.CanBeShown(current_scene, target_scene))
                return offer.priority;
        }

        KelmoDebug.SceneLoader.Log("All Offers are checked and skipped");
        return 0;
    }

    /// <summary>Asks from the highest priority down; the first that acts ends it.</summary>
    public static OfferReply CheckAllOffers(string current_scene, string target_scene)
    {
        List<ISceneOffer> offers = EnsureOffers();
        KelmoDebug.SceneLoader.Log(offers.Count == 0
            ? "Check Scene Offers skipped, offers not found"
            : $"Check Scene Offers found: {offers.Count}");

        // A copy: loadables leave the list while they are asked.
        foreach (ISceneOffer offer in offers.AsEnumerable().Reverse().ToList())
        {
            OfferReply reply = Ask(offer, current_scene, target_scene);
            if (reply == OfferReply.Skipped)
                continue;

            if (reply == OfferReply.ShownNoAds)
                KelmoDebug.SceneLoader.Log($"Scene Offer redirect to {GetTargetSceneName()}: {Name(offer)}");
            else
                KelmoDebug.SceneLoader.Log($"Scene Offer Shown with Ads: {Name(offer)}");
            // The parameter still holds the scene first asked for, though the handler's target may
            // already be the offer's own. Going from Sup_Hall to Sup_Kitchen with an offer in
            // RateMeScene keeps Sup_Kitchen here for CompleteOffer, and Sup_Hall becomes the
            // previous scene.
            suspended_scene = reply == OfferReply.ShownNoAds ? target_scene : null;
            TrySetPreviousSceneName(current_scene);
            return reply;
        }

        suspended_scene = null;
        TrySetPreviousSceneName(current_scene);
        KelmoDebug.SceneLoader.Log("All Offers are checked and skipped");
        return OfferReply.Skipped;
    }

    /// <summary>An offer's own scene is never somewhere to go back to.</summary>
    public static bool TrySetPreviousSceneName(string scene)
    {
        // When the player leaves an offer's scene, previous_scene thus keeps the scene from before
        // the offer.
        if (offers_list?.Exists(o => o.OfferScene() == scene) ?? false)
            return false;

        previous_scene = scene;
        return true;
    }

    /// <summary>Covers the screen, changes something behind it and uncovers it again.</summary>
    public static TransitionHandler? SimulateTransition(Action? on_screen_obscured, Action? show_ads, float override_duration = -1)
    {
        FadeType fade = show_ads is not null && AdsInterop.isChildrenAudience ? FadeType.FillAmount : FadeType.Standard;
        return ApplyTransition(new SimulationTransitionHandler(on_screen_obscured, show_ads, override_duration, fade));
    }

    /// <summary>The same, with a chance for the offers.</summary>
    public static TransitionHandler? SimulateTransition(string name, Action? on_screen_obscured, float override_duration = -1) =>
        ApplyTransition(new SimulationTransitionOffersHandler(name, on_screen_obscured, override_duration, GetFadeType()));

    private static OfferReply Ask(ISceneOffer offer, string current_scene, string target_scene)
    {
        try
        {
            if (DropInvalid(offer))
                return OfferReply.Skipped;

            // Offers whose type is false are asked without CanBeShown. Advertising ones need
            // CanBeShown or a priority equal to the stored one, and for children only the latter
            // counts: with -5 stored, an offer of -5 is asked and one of -3 isn't.
            bool mayAsk = !offer.type
                || !AdsInterop.isChildrenAudience && offer.CanBeShown(current_scene, target_scene)
                || offer.priority == priority;
            return mayAsk ? offer.TryShow(current_scene, target_scene) : OfferReply.Skipped;
        }
        catch (Exception error)
        {
            KelmoDebug.SceneLoader.Exception("offer", error);
            // A throwing offer counts as skipped, so the next one is asked and the change of scene
            // goes on.
            return OfferReply.Skipped;
        }
    }

    private static bool DropInvalid(ISceneOffer offer)
    {
        if (offer.IsValid())
            return false;

        KelmoDebug.SceneLoader.Log($"Check Scene Offers removed invalid: {Name(offer)}");
        offers_list!.Remove(offer);
        return true;
    }

    private static List<ISceneOffer> EnsureOffers()
    {
        if (offers_list is null)
            InitializeSceneOffers();
        return offers_list!;
    }

    /// <summary>
    /// List.Sort isn't stable: offers of equal priority may come out in any order among themselves.
    /// </summary>
    private static void Sort(List<ISceneOffer> offers) => offers.Sort(static (a, b) => a.priority.CompareTo(b.priority));

    private static string Name(ISceneOffer offer) => $"{offer.GetType().Name}:{offer.OfferScene()}";
}
