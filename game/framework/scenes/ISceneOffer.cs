namespace Leaflock.Game;

public enum OfferReply
{
    Skipped,

    /// <summary>The offer led the way to its own scene.</summary>
    ShownNoAds,

    /// <summary>A full-screen advertisement shows; the way goes on when it is gone.</summary>
    ShowWithAds,
}

/// <summary>Something that may happen between two scenes, while the screen is covered.</summary>
public interface ISceneOffer
{
    /// <summary>Nothing to offer: it isn't listed.</summary>
    bool IsEmpty();

    /// <summary>An offer that is no longer wanted is dropped at the next check.</summary>
    bool IsValid();

    /// <summary>Higher ones are asked first.</summary>
    int priority { get; }

    OfferReply TryShow(string current_scene, string target_scene);

    bool CanBeShown(string current_scene, string? target_scene);

    ICollection<string>? ScenesList();

    string? OfferScene();

    /// <summary>Whether it shows advertising.</summary>
    bool type { get; }
}

/// <summary>Marks an offer that exists from the start. The game lists such kinds in <see cref="StartUp.OfferKinds"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class InitializeSceneOfferAttribute : Attribute;
