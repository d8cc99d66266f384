/*
 * Builds ready-made boxes from Show and the content setters, and returns them so that the caller
 * can add to them or close them. Texts are chosen by GetLanguage when the box opens and don't
 * follow a later change of language. The two flags most of them take are handed on to Show, where
 * they decide the layer and whether the box joins the order of views.
 */
using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Boxes that several parts of the game need.</summary>
public partial class WarningPanel
{
    public static WarningPanel ShowUpdateApplication()
    {
        bool isRussian = GetLanguage() == Language.Russian;
        WarningPanel box = Show(layer_above_fade: true, isOrderedView: false)
            .SetTitle(isRussian ? "Вышло важное обновление!" : "Update is available!")
            .SetMessage(isRussian ? "Пожалуйста, обновите игру!" : "Please update!");
        // On Android accepting opens the store page and leaves the box up. Elsewhere HideMessage
        // is itself the action, so the automatic closing isn't needed.
        return box.OnAccept(Platforms.IsAndroid ? FrameworkHooks.OpenStorePage : box.HideMessage, close_on_accept: false);
    }

    /// <summary>Never a second box over one that is there already.</summary>
    public static WarningPanel ShowWarningTryLater(bool layer_above_fade = false, bool isOrderedView = true) =>
        Instance ?? Show(
            GetLanguage() == Language.Russian
                ? "Ой, что-то сломалось. Пожалуйста, повторите попытку позже."
                : "Oh, something broken. Please try again later.",
            layer_above_fade, isOrderedView);

    /// <summary>
    /// A picture takes the place of text, so this box needs no translation.
    /// </summary>
    public static WarningPanel ShowNoConnection(bool layer_above_fade = false, bool isOrderedView = true) =>
        Show(layer_above_fade, isOrderedView).SetImage(Pictures.Get("Nointernet"), isBlinking: true);

    /// <summary>
    /// The value of externalLink arrives in Show as isOrderedView. The null fade action lets a tap
    /// beside the box close it.
    /// </summary>
    public static WarningPanel ShowPleaseWait(bool layer_above_fade = false, bool externalLink = true) =>
        Show(PleaseWait(GetLanguage()), layer_above_fade, externalLink).SetEndlessProgress(with_rotation: true).OnFadeClick(null);

    /// <summary>
    /// A language without a line here gets the English text.
    /// </summary>
    private static string PleaseWait(Language lang) => lang switch
    {
        Language.Arabic => "ارجوك انتظر",
        Language.Chinese => "请耐心等待",
        Language.French => "S'il vous plaît, attendez",
        Language.German => "Warten Sie mal",
        Language.Italian => "Attendere prego",
        Language.Polish => "Proszę czekać",
        Language.Portuguese => "Por favor aguarde",
        Language.Russian => "Пожалуйста, подождите",
        Language.Spanish => "Por favor espera",
        _ => "Please wait",
    };
}
