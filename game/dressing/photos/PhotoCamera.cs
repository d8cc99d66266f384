namespace Leaflock.Game;

/// <summary>Takes the pictures of the dressing-up scenes. Not built yet.</summary>
public class PhotoCamera : Component;
