namespace Leaflock.Host;

/// <summary>From where a person is seen. Side and back look to the right; mirror them for the left.</summary>
public enum RigView
{
    Side,
    Front,
    Back,
}
