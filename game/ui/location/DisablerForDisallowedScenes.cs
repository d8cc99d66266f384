/*
 * Switches the owner off on the first frame if the current scene is in _scenesWhereDisable, which
 * AddGames and AddNOTGames fill by the scenes' names.
 */
namespace Leaflock.Game;

/// <summary>Switches its object off in certain scenes.</summary>
public class DisablerForDisallowedScenes : Component
{
    private static readonly string[] _gameWords = ["Beach", "Park", "Picnic", "Pool"];
    private static readonly string[] _otherWords = ["MainLocation", "Decoration"];

    internal List<Scenes> _scenesWhereDisable = [];

    public void AddGames() => Add(isGame: true);

    public void AddNOTGames() => Add(isGame: false);

    public void AddNotGames() { }

    protected override void OnFirstFrame()
    {
        if (_scenesWhereDisable.Contains(SceneLoader.GetCurrentScene()))
            Owner.Active = false;
    }

    private void Add(bool isGame) =>
        _scenesWhereDisable.AddRange(Enum.GetValues<Scenes>().Distinct().Where(scene => IsGame(scene.ToString()) == isGame));

    /// <summary>
    /// A game has one of the first words and none of the second: a name with both Park and
    /// Decoration doesn't count. Case matters.
    /// </summary>
    private static bool IsGame(string scene) => _gameWords.Any(scene.Contains) && !_otherWords.Any(scene.Contains);
}
