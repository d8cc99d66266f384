using System.Numerics;

namespace Leaflock.Host;

/// <summary>What can be pressed. Looks pressed by itself: the pressed picture, else a small shrink.</summary>
public abstract class Control : Component
{
    public bool Interactable { get; set; } = true;
    public Image? Face { get; set; }
    public Picture? PressedPicture { get; set; }
    public Color DisabledTint { get; set; } = new(0.78f, 0.78f, 0.78f, 0.6f);
}

public sealed class Button : Control
{
    public event Action? OnClick;

    /// <summary>As if the player had pressed it.</summary>
    public void Click()
    {
        if (Interactable)
            OnClick?.Invoke();
    }
}

public sealed class Toggle : Control
{
    /// <summary>Shown only while it is on.</summary>
    public SceneObject? Mark { get; set; }

    public ToggleGroup? Group { get; set; }

    public bool IsOn { get; private set; }

    public event Action<bool>? OnChanged;

    public void Set(bool on, bool silently = false)
    {
        IsOn = on;
        if (!silently)
            OnChanged?.Invoke(on);
    }
}

/// <summary>At most one of its toggles is on.</summary>
public sealed class ToggleGroup : Component
{
    public bool MayBeAllOff { get; set; }
}

public sealed class Slider : Control
{
    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public Image? Bar { get; set; }
    public Area? Knob { get; set; }

    public float Value { get; private set; }

    public event Action<float>? OnChanged;

    public void Set(float value, bool silently = false)
    {
        Value = value;
        if (!silently)
            OnChanged?.Invoke(value);
    }
}

public sealed class InputField : Control
{
    public Label? Label { get; set; }
    public int MaxLength { get; set; }
    public bool OnlyDigits { get; set; }
    public string Placeholder { get; set; } = "";

    public string Text { get; set; } = "";
    public bool IsFocused { get; private set; }

    public event Action<string>? OnChanged;
    public event Action<string>? OnSubmit;

    public void Focus()
    {
        IsFocused = true;
        OnChanged?.Invoke(Text);
        OnSubmit?.Invoke(Text);
    }
}

/// <summary>Shows a part of a larger content, which is pushed by a finger and glides on.</summary>
public sealed class ScrollList : Component
{
    public Area Content { get; set; } = null!;
    public Area? Window { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Share of the speed that is left after a second of gliding.</summary>
    public float Glide { get; set; } = 0.135f;

    /// <summary>0 start to 1 end: left to right, bottom to top.</summary>
    public Vector2 Position { get; set; }

    public Vector2 Velocity { get; set; }

    public event Action<Vector2>? OnMoved;

    public void StopGliding() => OnMoved?.Invoke(Position);
}

/// <summary>Cuts everything below it to its rectangle.</summary>
public sealed class Clip : Component;

/// <summary>Puts the active children of its object side by side or below one another.</summary>
public sealed class Stack : Component
{
    public bool Vertical { get; set; }
    public float Spacing { get; set; }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get; set; }

    /// <summary>0 start, 0.5 middle, 1 end, on both axes.</summary>
    public Vector2 Align { get; set; } = new(0.5f);

    /// <summary>Gives all children the same share of the whole room.</summary>
    public bool Expands { get; set; }

    /// <summary>Makes its own rectangle as long as its children need.</summary>
    public bool FitsContent { get; set; }
}

/// <summary>Puts the active children of its object into cells.</summary>
public sealed class Grid : Component
{
    public Vector2 Cell { get; set; } = new(100);
    public Vector2 Spacing { get; set; }
    public int Columns { get; set; } = 2;
    public Vector4 Padding { get; set; }
    public bool FitsContent { get; set; }
}
