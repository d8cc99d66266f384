using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What parents may want to read, below the settings. Seen as soon as the project's settings name the pages.</summary>
public static class ParentLinks
{
    public static SceneObject Build() => new("For parents")
    {
        Components = { Area.At(0.5f, 0, 0, -46, 640, 60) },
        Children = { Link("Policy", "policy", -160, isTerms: false), Link("Terms", "terms", 160, isTerms: true) },
    };

    private static SceneObject Link(string name, string key, float x, bool isTerms) => new(name)
    {
        Components =
        {
            Area.At(0.5f, 0.5f, x, 0, 300, 60), new Image("ui/plate"), new Button(), new ButtonClickSound(), new OpenPolicyURL { openTermsOfUse = isTerms },
        },
        Children = { Ui.Localized("Label", key, Area.At(0.5f, 0.5f, 0, 2, 264, 40), 24) },
    };
}
