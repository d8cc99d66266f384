namespace Leaflock.Game;

/// <summary>On a thing at which people stand and use their hands. Whoever is too short for it gets a stool.</summary>
public sealed class Worktop : Component
{
    /// <summary>Where the hands are to be, above the floor.</summary>
    internal float _height;

    /// <summary>The boys have a stool of their own there, or another way to use it.</summary>
    internal bool _isEasyForHeroes;
}
