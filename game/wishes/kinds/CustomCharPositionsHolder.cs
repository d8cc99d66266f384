using System.Numerics;

namespace Leaflock.Game;

/// <summary>How much one person's place in an activity differs from the others'.</summary>
public struct CharacterPositionSitFix
{
    internal CharacterType character;
    internal CharacterGenderType genderType;
    internal Vector2 fixVector;

    /// <summary>A mark in the scene that says the same.</summary>
    internal SceneObject? fixedTr;
}

/// <summary>Places people of different size in one seat.</summary>
public sealed class CustomCharPositionsHolder : Component
{
    internal SceneObject? _mainPosition;

    /// <summary>The first one of a person counts.</summary>
    internal CharacterPositionSitFix[] _characterHaveFix = [];

    public Vector2 GetCustomPosition(CharacterType charType)
    {
        foreach (CharacterPositionSitFix cpsfix in _characterHaveFix)
        {
            if (cpsfix.character != charType)
                continue;
            if (_mainPosition is null)
                return Turn(cpsfix.fixVector);
            if (cpsfix.fixedTr is { } mark)
                return mark.Place - _mainPosition.Place;

            Log.Write("get fixed position : cpsfix.fixedTr == null", this);
            return Turn(cpsfix.fixVector);
        }

        return default;
    }

    public Vector2 GetCustomPosition(CharacterType charType, CharacterGenderType genderType)
    {
        foreach (CharacterPositionSitFix cpsfix in _characterHaveFix)
            if (cpsfix.character == charType && cpsfix.genderType == genderType)
                return Turn(cpsfix.fixVector);
        return default;
    }

    /// <summary>With the thing, when it is turned round.</summary>
    private Vector2 Turn(Vector2 fix) => Owner.IsTurnedRound ? fix with { X = -fix.X } : fix;
}

public static class CustomCharPositionsHolderExtensions
{
    /// <summary>None where a thing has no such differences.</summary>
    public static Vector2 OffsetOf(this CustomCharPositionsHolder? holder, CharacterType person) =>
        holder.IsAlive() ? holder.GetCustomPosition(person) : default;
}
