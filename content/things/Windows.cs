/*
 * Gives the five windows a drawing of the open casement, an animator that shows it, a sound and a
 * wish to look out. All ties the things to Window, which builds these on the thing it is handed.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The windows of all rooms open alike.</summary>
internal static class Windows
{
    public static readonly ThingUse[] All =
        [new(Window, Thing.KitchenWindow, Thing.BoysWindow, Thing.HobbyWindow, Thing.ParentsWindow, Thing.LittleWindow)];

    private static void Window(ThingMaker thing)
    {
        SceneObject open = thing.Drawing("open", 1, isShown: false);
        // The wish below is handed this same animator, so it must exist first and know the drawing
        // it turns on.
        WindowAnimator casement = thing.Root.Add(new WindowAnimator
        {
            _initializedElements = [new InitializedElement { go = open }],
            _animatedElenets = [new AnimatedElement { animTime = 0.1f }, new AnimatedElement { gosToOn = [open], animTime = 0.2f }],
        });

        // Beside it, so that one sees what they are looking at.
        thing.Sounding("window").Worktop(1.55f).Activity(-1.1f, 0.9f, circle => new WishLookInWindow { _wayPoint = circle, _window = thing.Root, _windowAnimator = casement });
    }
}
