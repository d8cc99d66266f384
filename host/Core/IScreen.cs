namespace Leaflock.Host;

/// <summary>Whatever shows the game: the window, or a tool that writes pictures.</summary>
public interface IScreen
{
    /// <summary>Once a frame, after everything has its place.</summary>
    void Show(Stage stage);
}
