/*
 * Tests the pull-out drawer on a gallery scene of its own, which the constructor opens and runs
 * for a moment. Place measures the drawer from the right edge of the safe area: 3 when hidden, -1
 * when shown. Toys joins the names in the row in their order, so comparing it also notices a toy
 * put back at the wrong spot.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class DrawerTests : IDisposable
{
    private readonly GameRun _run = new();
    private readonly PullOutElement _drawer;

    public DrawerTests()
    {
        _run.Player.Open(DrawerGallery.Template);
        _run.Run(0.1f);
        _drawer = _run.Find<PullOutElement>("Drawer");
    }

    private float Place => _drawer.Owner.Place.X - SafeAreaContainer.right;

    private string Toys => string.Join(' ', _run.Find("Row").Children.Select(static x => x.Name));

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_drawer_comes_in_with_its_buttons_locked_and_turns_back_at_once()
    {
        List<string> told = [];
        _drawer.OnShow += x => told.Add($"show {x.IsShown}");
        _drawer.OnHide += x => told.Add($"hide {x.IsShown}");
        _drawer.OnShowComplete += () => told.Add("shown");
        _drawer.OnHideComplete += () => told.Add("hidden");
        Assert.Equal(3, Place, 0.01f);

        _drawer.Show();
        // The second call comes while the drawer is already on its way and must not report another
        // show.
        _drawer.Show();
        Assert.All(_drawer.GetButtons(), static x => Assert.False(x.Interactable));
        _run.Run(1.1f);
        Assert.Equal(-1, Place, 0.01f);
        Assert.All(_drawer.GetButtons(), static x => Assert.True(x.Interactable));

        _drawer.Toogle();
        _run.Run(0.3f);
        _drawer.Toogle();
        _run.Run(1.1f);

        Assert.Equal(-1, Place, 0.01f);
        // Showing reports IsShown as false and hiding as true, the state that is being left. The
        // hide is turned back after 0.3 seconds, so its end is not told.
        Assert.Equal(["show False", "shown", "hide True", "show False", "shown"], told);
    }

    [Theory]
    [InlineData(PullOutElement.Direction.Left, -2, 0)]
    [InlineData(PullOutElement.Direction.Top, 0, -2)]
    [InlineData(PullOutElement.Direction.Bottom, 0, 2)]
    public void Offsets_grow_with_the_panel(PullOutElement.Direction edge, float x, float y)
    {
        _drawer.Owner.LocalScale = new Vector3(2);
        // Taking away the place for offset 0 leaves the offset alone: at scale 2 an offset of 1
        // comes to 2 units.
        Vector3 at = _drawer.GetVectorDirection(edge, 1), from = _drawer.GetVectorDirection(edge, 0);
        Assert.Equal(x, at.X - from.X, 0.001f);
        Assert.Equal(y, at.Y - from.Y, 0.001f);
    }

    [Fact]
    public void A_toy_goes_back_into_its_row_even_when_the_drawer_closes_under_the_finger()
    {
        string row = Toys;
        _drawer.Show();
        _run.Run(1.1f);

        _run.Player.Hold(_run.PlaceOf("HopFrog"), new Vector2(500, 400));
        Assert.DoesNotContain("HopFrog", Toys);
        Assert.InRange(Vector2.Distance(_run.PlaceOf("HopFrog"), new Vector2(500, 400)), 0, 5);

        _drawer.Hide();
        _run.Player.LetGo(new Vector2(500, 400));

        Assert.Equal(row, Toys);
    }
}
