/*
 * Pairs a single target object with the character who goes there, as MovePath does for a whole
 * way.
 */
namespace Leaflock.Game;

/// <summary>Where one of several shall go.</summary>
public sealed class MovePosition(SceneObject position, DressingUp.Character characterKey)
{
    internal SceneObject _position = position;
    internal DressingUp.Character _characterKey = characterKey;

    public SceneObject GetPosition => _position;

    public DressingUp.Character GetCharacterKey => _characterKey;
}
