using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What something in a room costs, on a tag that hangs before it.</summary>
public sealed class PriceTag
{
    private const float Size = 1.12f;

    public PriceTag(float x, float y)
    {
        // The coin fills the left end of the tag.
        SceneObject number = Ui.Text("Number", "", Area.At(0.5f, 0.5f, 18, 2, 58, 36));
        Text = number.Get<Label>()!;
        Picture = new Sprite("ui/price-tag");
        Root = new SceneObject("Price", x, y)
        {
            LocalScale = new(Size), Components = { Picture },
            Children = { new("Text") { Components = { new Canvas { InWorld = true, Reference = new(104, 54), CatchesTouches = false, Order = 1 } }, Children = { number } } },
        };
    }

    public SceneObject Root { get; }
    public Sprite Picture { get; }
    public Label Text { get; }
}
