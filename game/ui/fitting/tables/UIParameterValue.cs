/*
 * Holds one saved number with the parameter it belongs to, writes it into an element, and reads
 * present numbers through Read. Position and scale go through the area's Owner, width and height
 * through the area itself.
 */
using System.Numerics;

namespace Leaflock.Game.CameraScaler;

public enum SavedUIParameter { PosX = 0, PosY = 1, Height = 2, Width = 3, Botton = 4, Top = 5, localScale = 6 }

/// <summary>One number of an interface element's arrangement.</summary>
public sealed class UIParameterValue
{
    public SavedUIParameter parameter;
    public float value;

    /// <summary>0 in old tables, which kept it for the whole arrangement only.</summary>
    public float aspect;

    public float GetAspect() => aspect;

    public void SetAsprct(float a) => aspect = a;

    public void SetParameterIn(Area rect) => SetParameterIn(rect, value);

    /// <summary>
    /// The number given here takes the place of the stored one, so a caller can apply a blended
    /// value and leave the table unchanged.
    /// </summary>
    public void SetParameterIn(Area rect, float value)
    {
        SceneObject element = rect.Owner;
        switch (parameter)
        {
            case SavedUIParameter.PosX:
                element.LocalPosition = element.LocalPosition with { X = value };
                break;
            case SavedUIParameter.PosY:
                element.LocalPosition = element.LocalPosition with { Y = value };
                break;
            case SavedUIParameter.Height:
                // Size is set as a whole, so the width is taken from the present bounds to keep
                // it.
                rect.Size = new Vector2(rect.Bounds.Width, value);
                break;
            case SavedUIParameter.Width:
                rect.Size = new Vector2(value, rect.Bounds.Height);
                break;
            case SavedUIParameter.localScale:
                element.LocalScale = new Vector3(value);
                break;
        }
    }

    /// <summary>
    /// The scale is read from X alone, as SetParameterIn writes one number to all three axes.
    /// Botton is the edge with the larger Y: with Min.Y 10 and a height of 40 it gives 50, and Top
    /// gives 10.
    /// </summary>
    internal static float Read(Area rect, SavedUIParameter parameter) => parameter switch
    {
        SavedUIParameter.PosX => rect.Owner.LocalPosition.X,
        SavedUIParameter.PosY => rect.Owner.LocalPosition.Y,
        SavedUIParameter.Height => rect.Bounds.Height,
        SavedUIParameter.Width => rect.Bounds.Width,
        SavedUIParameter.Botton => rect.Bounds.Min.Y + rect.Bounds.Height,
        SavedUIParameter.Top => rect.Bounds.Min.Y,
        SavedUIParameter.localScale => rect.Owner.LocalScale.X,
        _ => 0,
    };
}
