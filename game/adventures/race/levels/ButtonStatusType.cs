/*
 * Names a button's states; closed is the value before any is set.
 */
namespace Leaflock.Game.Scripts.UI.LevelSelection;

public enum ButtonStatusType { closed, open, next, completed }
