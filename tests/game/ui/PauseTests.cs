/*
 * Tests that a pause stops movements and drags and that its end gives each thing back the state it
 * had. The first test uses Pause directly, with two Holders as owners of overlapping pauses, on a
 * small room of its own. The others go through PauseManager or the pause buttons in full scenes,
 * with a person in the hand or a panel under way. TapWithSecondFinger lets a test press a button
 * while the first finger stays down.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.View;

/// <summary>Whatever is going on when a pause comes goes on when it ends.</summary>
public sealed class PauseTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Two_pauses_over_one_another_leave_everything_as_it_was(bool isOn)
    {
        using GameRun game = new();
        // Each component that can be stopped has its pausable partner beside it in the same
        // object; the pause reaches it through that partner.
        SceneObject thing = new("Thing") { Components = { new MouseDrag { isDragEnabled = isOn }, new MouseDragPausable(), new MoveSprite { _isMove = isOn }, new MoveSpritePausable() } };
        SceneObject element = new("Element") { Components = { new Area(), new MoveUIItem(), new MoveUIItemPausable() } };
        Resources.Add(new Template<SceneObject>("Scenes/Room", () => new SceneObject("Room") { Components = { new Canvas() }, Children = { thing, element } }));
        game.Open("Room");
        // The element has no switch set at its making, so for the row that starts with everything
        // off it is stopped here, once the room is open.
        if (!isOn)
            element.Get<MoveUIItem>()!.StopMove();
        Holder first = new(), second = new();
        Pause.Remove(first); // a pause that never was
        // In the row that starts off, this shows that removing an unknown holder doesn't switch
        // anything on.
        Assert.Equal((isOn, isOn, isOn), State());

        Pause.Add(first);
        Pause.Add(second);
        Assert.Equal((false, false, false), State());
        Pause.Remove(first);
        Assert.Equal((false, false, false), State());
        // Only the last holder ends the pause. What was off before must then be off still, so the
        // state has to be restored and not simply switched on.
        Pause.Remove(second);
        Assert.Equal((isOn, isOn, isOn), State());

        (bool, bool, bool) State() => (thing.Get<MouseDrag>()!.IsDragEnabled, thing.Get<MoveSprite>()!.IsMove, element.Get<MoveUIItem>()!.IsDragEnable);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // the finger goes while nobody looks
    public void Who_is_held_when_the_pause_comes_is_held_after_it_or_stands(bool goes)
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.TakeActivitiesAway();
        Vector2 place = new(-2.5f, -9), hand = Camera.Main!.ToScreen(place);
        // The first finger stays down on Papa from here on. That is why the pause is tapped with a
        // second one: lifting the first would let him go.
        game.Carry("Papa", place);
        game.Run(0.5f);
        LocationPerson papa = game.Person("Papa");
        Vector2 before = papa.Owner.Place;
        TapWithSecondFinger(game, "Pause menu/Pause");
        game.Run(0.5f);
        Assert.True(PauseManager.IsPaused);
        if (goes)
            game.Player.LetGo(hand);
        game.Run(1);
        Assert.Equal(before, papa.Owner.Place);
        TapWithSecondFinger(game, "Go on");
        game.Run(0.5f);
        // If the finger went during the pause, Papa must be let go when the game goes on, though
        // the lifting itself came while everything stood.
        Assert.Equal(!goes, papa.MouseDrag!.IsDraggingNow);
        game.Player.LetGo(hand);
        game.Run(0.5f);
        Assert.False(papa.MouseDrag.IsDraggingNow);
        Assert.True(game.Stage.Floor.Contains(papa.Owner.Place));
    }

    [Fact]
    public void A_panel_on_its_way_arrives_after_the_pause()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(0.5f);
        game.Tap("Open to do");
        // Just long enough to set out, so the pause catches the panel halfway. The two seconds
        // below are longer than its whole way and must not move it.
        game.Run(0.1f);
        UIPanelBase panel = game.Find<UIPanelBase>("To do");
        PauseManager.SetPause(true);
        float before = panel.PanelObj.Spot.Y;
        game.Run(2);
        Assert.Equal(before, panel.PanelObj.Spot.Y);
        PauseManager.SetPause(false);
        game.Run(1);
        Assert.Equal(panel.ShownPos, panel.PanelObj.Spot);
        // The pause canvas is away while this panel is shown and comes back only when the panel
        // has gone.
        Assert.False(PauseCanvas.Instance!.Owner.Active);
        panel.Hide();
        game.Run(1);
        Assert.True(PauseCanvas.Instance!.Owner.Active);
    }

    [Fact]
    public void A_panel_with_a_button_steps_aside_and_comes_back()
    {
        using GameRun game = new();
        Resources.Add(AdvertisingGallery.Template);
        game.Open("AdvertisingGallery");
        game.Tap("Show stepping");
        game.Run(1);
        UIPanelBase panel = game.Find<UIPanelBase>("Stepping aside");
        game.Tap("Pause");
        // Looked at straight after the tap, with no Run between: the panel has to be gone by then.
        Assert.Equal(panel.HiddenPos, panel.PanelObj.Spot);
        game.Tap("Pause");
        game.Run(1);
        Assert.Equal(panel.ShownPos, panel.PanelObj.Spot);
        // Back in its place isn't enough; the button on the panel must work again too, and pays
        // one coin.
        game.Tap("Stepping aside/Coin");
        Assert.Equal(1, CoinsDataStore.LoadCoins());
    }

    private static void TapWithSecondFinger(GameRun game, string name)
    {
        Vector2 place = game.PlaceOf(name);
        // Both touches are handed in before a frame runs; the frames that follow let the game take
        // them in. Finger 0 isn't touched.
        game.Stage.Input.PutFinger(1, TouchPhase.Began, place);
        game.Stage.Input.PutFinger(1, TouchPhase.Ended, place);
        game.Player.Frames(3);
    }

    private sealed class Holder : IBlocker;
}
