namespace Leaflock.Game.PhotoMakerCamera;

/// <summary>The albums. Their names are those of the files.</summary>
public enum CollectionType { PhotoAlbum, Invitation, Cake, Characters }
