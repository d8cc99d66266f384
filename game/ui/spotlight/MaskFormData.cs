namespace Leaflock.Game;

public enum MaskFormType { None, Circle, NineAngleSquare, Square, Hexagon }

public sealed class MaskFormTemplate
{
    public MaskFormType MaskFormType;
    public Picture? Sprite;
}

/// <summary>The shapes that the spotlight can have.</summary>
public sealed class MaskFormData
{
    public List<MaskFormTemplate> MaskFormTemplates = [];
}
