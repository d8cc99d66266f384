using Leaflock.Host;

namespace Leaflock.Bench;

/// <summary>Does all that the window does but for telling the card.</summary>
internal sealed class ListOnly(IPhotographer window) : IScreen
{
    private readonly DrawList _list = new() { Atlas = window.Atlas };

    public void Show(Stage stage) => _list.Fill(stage);
}
