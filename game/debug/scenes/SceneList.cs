namespace Leaflock.Game;

/// <summary>The scenes to which testers can jump.</summary>
public sealed class SceneList
{
    internal Theme[] _themes = [];

    /// <summary>Gives a scene what it expects from whoever leads to it: its name comes in.</summary>
    internal Action<string>? _handOver;

    public Theme[] Themes => _themes;
}

/// <summary>Scenes that belong together, under one button.</summary>
public sealed record Theme
{
    internal string _name = "";
    internal Color _color = Color.White;
    internal string[] _scenes = [];

    public string Name => _name;
    public Color Color => _color;
    public string[] Scenes => _scenes;
}
