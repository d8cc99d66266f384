/*
 * Pairs a way with the character who takes it; the array is kept, not copied, so later changes
 * show.
 */
namespace Leaflock.Game;

/// <summary>Which way one of several shall take.</summary>
public sealed class MovePath(SceneObject[] path, DressingUp.Character characterKey)
{
    internal SceneObject[] _path = path;
    internal DressingUp.Character _characterKey = characterKey;

    public SceneObject[] GetPath => _path;

    public DressingUp.Character GetCharacterKey => _characterKey;
}
