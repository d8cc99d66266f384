namespace Leaflock.Host;

/// <summary>Whether a visual is shown only within the sprite masks that reach it, or only outside of them.</summary>
public enum MaskUse { None, Inside, Outside }
