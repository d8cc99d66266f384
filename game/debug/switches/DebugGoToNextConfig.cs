namespace Leaflock.Game;

/// <summary>Which scene a tester goes to after each other one.</summary>
public sealed class DebugGoToNextConfig
{
    internal List<ScenesParams> _scenesParams = [];

    /// <summary>For its author: a line for each scene, to be filled in.</summary>
    public void Init()
    {
        foreach (Scenes scene in Enum.GetValues<Scenes>())
            _scenesParams.Add(new ScenesParams { from = scene, to = Scenes.None });
    }

    /// <summary>None for a scene without a line.</summary>
    public Scenes GetNextFor(Scenes scene) => _scenesParams.Find(way => way.from == scene)?.to ?? Scenes.None;

    public sealed class ScenesParams
    {
        public Scenes from;
        public Scenes to;
    }
}
