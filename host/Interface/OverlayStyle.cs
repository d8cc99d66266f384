namespace Leaflock.Host;

/// <summary>How a control of the <see cref="Overlay"/> looks. Keep one and use it again.</summary>
public sealed record OverlayStyle
{
    public float FontSize { get; init; } = 24;

    /// <summary>Shrinks a text that doesn't fit down to this size; 0 never shrinks.</summary>
    public float SmallestSize { get; init; }

    public Color Ink { get; init; } = Color.White;
    public Color Outline { get; init; } = Color.Clear;
    public Color Ground { get; init; } = Color.Clear;

    /// <summary>Stretched over the control and tinted by the ground; none fills it plainly.</summary>
    public Picture? Plate { get; init; }

    public TextPlace Horizontal { get; init; } = TextPlace.Center;

    /// <summary>0 bottom, 0.5 middle, 1 top.</summary>
    public float Vertical { get; init; } = 0.5f;
}
