/*
 * Decides whether the rating scene may come in between, and ends the offer when the dialog closes.
 * CanBeShown asks RateMeModule whether the stored answers still allow the question, then the base
 * class and two hooks that a subclass can override. OnShow puts the module into its ShowWithScene
 * state and listens to its close event, whose handler calls OnComplete. Apart from that, a static
 * method describes a fresh RateMeOffer for the hidden menu.
 */
using System.Globalization;
using System.Text;

namespace Leaflock.Game;

/// <summary>Puts the rating scene between two others, as long as the player hasn't answered too often.</summary>
public abstract class RataMeBaseOffer : SceneOfferBase
{
    protected RataMeBaseOffer() => allowOnSameScene = true;

    public override int priority => 50;
    public override bool type => true;

    public override bool IsEmpty() => !RateMeModule.IsSupported || base.IsEmpty();

    public override bool CanBeShown(string current_scene)
    {
        if (RateMeModule.IsValidEvaluation())
            return base.CanBeShown(current_scene) && ExtraConditions(current_scene, target_scene) && IsCanBeShown(current_scene);

        KelmoDebug.ADS.Warning("Rate me dialogue display limits exceeded. Clear preferences to reset limits.");
        return false;
    }

    public override OfferReply OnShow(string current_scene)
    {
        // False here means that the platform has no rating. The offer is skipped before it
        // subscribes, so no handler is left behind.
        if (!RateMeModule.SetDialogueState(RateMeModule.DialogState.ShowWithScene))
            return OfferReply.Skipped;

        // Removing before adding keeps a single subscription if OnShow runs again before a close;
        // otherwise OnComplete would run twice.
        RateMeModule.OnCloseDialogue -= OnCloseDialog;
        RateMeModule.OnCloseDialogue += OnCloseDialog;
        OnShowDialog(current_scene, target_scene);
        return OfferReply.ShownNoAds;
    }

    public virtual bool ExtraConditions(string current_scene, string target_scene) => true;

    public virtual void OnShowDialog(string current_scene, string target_scene) { }

    public virtual bool IsCanBeShown(string current_scene) => true;

    /// <summary>A line for the page of information that testers see.</summary>
    [HiddenMenuExtension(HiddenMenuExtension.BuildInfo)]
    public static void AddRateMeInfoToHiddenMenu(StringBuilder text) => text.Append("Rate Me ").AppendLine(Describe());

    private static string Describe()
    {
        RateMeOffer offer;
        try
        {
            offer = new RateMeOffer();
        }
        catch (Exception)
        {
            return "offer: <b>not defined</b>";
        }

        if (offer.IsEmpty())
            return "offer: <b>disabled</b>";

        float interval = offer.Interval("");
        // The largest float stands for no second showing and gets words. Other values lose their
        // fraction: 90.7 becomes "90 sec".
        string often = interval == float.MaxValue ? "once per run" : ((int)interval).ToString(CultureInfo.InvariantCulture) + " sec";
        return $"scenes: <b>{string.Join(", ", offer.ScenesList() ?? [])}</b> interval: <b>{often}</b>";
    }

    private void OnCloseDialog(bool positive)
    {
        // The event is static and would otherwise hold on to this offer and complete it again at
        // the next close.
        RateMeModule.OnCloseDialogue -= OnCloseDialog;
        OnComplete();
    }
}
