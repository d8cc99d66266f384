using System.Numerics;

namespace Leaflock.Game;

/// <summary>Small questions and changes that many rooms of the game need.</summary>
public static partial class Extensions
{
    /// <summary>Whether any finger, or else the mouse, is over an interface element.</summary>
    public static bool IsPointerOverUIObject()
    {
        Input input = Stage.Current.Input;
        if (input.Touches.Count == 0)
            return IsPointerOverUIObject(input.MousePlace);

        for (int i = 0; i < input.Touches.Count; i++)
            if (input.IsOverInterface(input.Touches[i].Finger))
                return true;
        return false;
    }

    public static bool IsPointerOverUIObject(Vector2 screenPos) => Stage.Current.Input.IsOverInterface(screenPos);
}
