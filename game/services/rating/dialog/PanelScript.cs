using System.Collections;

namespace Leaflock.Game;

/// <summary>The question with its stars: dims what lies behind it, and asks aloud.</summary>
public sealed class PanelScript : Component, IOrderedView
{
    private const float FadeTime = 1;

    internal Image background = null!;
    internal int order;
    internal float target_alpha = 100 / 255f;

    public void OnVisibilityChanged(bool visible) => Owner.LocalScale = new(visible ? 1 : 0);

    protected override void OnEnabled()
    {
        RateMeModule.Listen();
        background.Tint = background.Tint.Fade(0);
        background.FadeTo(target_alpha, FadeTime);
        this.AddView(order);
        Run(IeSpeak());
    }

    protected override void OnDisabled()
    {
        RateMeModule.StopVoice();
        this.RemoveView();
    }

    /// <summary>Behind the cover of a change of scene nothing is heard.</summary>
    private static IEnumerator IeSpeak()
    {
        while (!AudioControllerBase.IsValidPlay())
            yield return null;
        RateMeModule.PlayVoice();
    }
}
