using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The house has a tune of its own; outside of it, others play.</summary>
public static class SceneMusic
{
    public static readonly Asset<MusicListSO> Menu = new("MusicListSO/Menu", static () => new MusicListSO
    {
        _scenes = [Scenes.MainMenu], _music = ["Scout_music_2"],
    });
}
