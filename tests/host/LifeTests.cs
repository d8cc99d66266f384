using Leaflock.Host;
using Xunit;

namespace Leaflock.Tests;

/// <summary>When the hooks come, in the cases that game code leans on.</summary>
public sealed class LifeTests
{
    private readonly Stage _stage = new();
    private readonly List<string> _notes = [];

    [Fact]
    public void What_a_first_frame_spawns_has_its_own_before_late_updates()
    {
        Spawn("state", "first", () => Spawn("mission"));
        _notes.Add("set up");
        _stage.Frame(0);

        Assert.Equal("state created, state enabled, set up, state first, mission created, mission enabled, mission first, state late, mission late", Told);
    }

    [Fact]
    public void The_bootstrap_is_created_last_and_finds_the_others_listening()
    {
        _stage.Load(new Template<SceneObject>("Scenes/Two", () => new SceneObject("Two")
        {
            Components = { new Teller("bootstrap", _notes, order: 100), new Teller("listener", _notes) },
        }));
        _stage.Frame(0);

        Assert.Equal("listener created, listener enabled, bootstrap created, bootstrap enabled", Told);
    }

    [Fact]
    public void A_closing_scene_is_disabled_as_a_whole_and_then_goes_newest_first()
    {
        Component purse = Spawn("purse");
        Spawn("coin", "destroyed", () => _notes.Add(purse.IsAlive() ? "paid" : "lost"));
        _stage.Frame(0);
        _notes.Clear();
        _stage.Load(new Template<SceneObject>("Scenes/Empty", static () => new SceneObject("Empty")));
        _stage.Frame(0);

        Assert.Equal("purse late, coin late, purse disabled, coin disabled, coin destroyed, paid, purse destroyed", Told);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_isnt_to_go_along_can_leave_a_thing_before_it_goes(bool isDestroyed)
    {
        SceneObject guest = new("guest"), sofa = new("sofa") { Components = { new LetsGo(guest) }, Children = { guest } };
        SceneObject room = new("room") { Children = { sofa } };
        _stage.Scene.Children.Add(room);
        if (isDestroyed)
            room.Destroy();
        else
            room.Active = false;
        _stage.Frame(0);

        Assert.True(guest is { IsActive: true, IsDestroyed: false });
        Assert.False(sofa.IsActive);
    }

    private string Told => string.Join(", ", _notes);

    private Component Spawn(string name, string when = "", Action? then = null) =>
        _stage.Scene.Add(new Teller(name, _notes) { Then = hook => { if (hook == when) then?.Invoke(); } });

    private sealed class LetsGo(SceneObject guest) : Component
    {
        protected internal override void OnLeaving(SceneObject leaving) => guest.SetParent(null);
    }
}
