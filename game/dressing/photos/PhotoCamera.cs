namespace Leaflock.Game;

/// <summary>Takes the pictures of the dressing-up scenes.</summary>
public class PhotoCamera : Component;
