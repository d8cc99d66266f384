namespace Leaflock.Game;

/// <summary>One colour of a garment. An item names those of its skin as "skin/colour" and brings others in their place.</summary>
public sealed record SkinMaterial(string Skin, string Part, string Colour)
{
    public string Name => $"{Skin}/{Part}";

    /// <summary>None when the garment isn't among a person's own.</summary>
    public static SkinMaterial? Find(RigData data, string name)
    {
        int slash = name.LastIndexOf('/');
        if (slash < 0)
            return null;

        (string skin, string part) = (name[..slash], name[(slash + 1)..]);
        return data.Colours(skin).TryGetValue(part, out string? colour) ? new SkinMaterial(skin, part, colour) : null;
    }
}

/// <summary>Puts another colour in place of a garment's own.</summary>
public interface ICustomOverrideMaterial
{
    void Override(SkinMaterial? defaultMaterial, SkinMaterial? newMaterial, string debug);
}

/// <summary>Recolours a person in the world.</summary>
public sealed class SkeletonCustomOverride : Component, ICustomOverrideMaterial
{
    private Figure? _skeleton;

    protected override void OnInitialized() => _skeleton = Owner.GetBelow<Figure>(alsoInactive: true);

    public void Override(SkinMaterial? defaultMaterial, SkinMaterial? newMaterial, string debug)
    {
        if (defaultMaterial is not null && newMaterial is not null)
            _skeleton?.Rig?.Colour(defaultMaterial.Skin, defaultMaterial.Part, newMaterial.Colour);
    }
}

/// <summary>Recolours a person in a panel.</summary>
public sealed class UIGraphicCustomOverride : Component, ICustomOverrideMaterial
{
    private FigureElement? _skeleton;

    protected override void OnInitialized() => _skeleton = Owner.GetBelow<FigureElement>(alsoInactive: true);

    public void Override(SkinMaterial? defaultMaterial, SkinMaterial? newMaterial, string debug)
    {
        if (newMaterial is null)
            Log.Write("<color=black>!! newMaterial NULL</color>", this);
        else if (defaultMaterial is not null)
            _skeleton?.Rig?.Colour(defaultMaterial.Skin, defaultMaterial.Part, newMaterial.Colour);
    }
}
