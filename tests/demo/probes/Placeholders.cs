using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

// Scenes to try things in may name these; they do nothing.

public sealed class TestPref : Component;

public sealed class CatAnimType : Component;

public sealed class EditorRemoteConfigMenu : Component;

/// <summary>Room to list what somebody wants to look at.</summary>
public sealed class TestCollectionLook : Component
{
    internal string _sortSoName = "";
    internal List<ProductParamSE> sorted = [];
    internal List<ProductParamSE> savableParams = [];
}
