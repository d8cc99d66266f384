/*
 * Runs the house with the whole family and checks what outlasts a scene change or restart, who may
 * come into view, how speech drives the mouth, and who is selected. The tests open HouseInside,
 * give it a moment to place everybody, and then reach people through the static LocPersonsHolder,
 * which serves whichever game is running. Waiting is done with Run for a fixed time or Until for a
 * condition.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.Characters;

public sealed class FamilyTests
{
    private static readonly Vector2 _kitchen = HousePlan.ToWorld(10, 5);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Everybody_and_the_camera_are_found_where_they_were_left(bool byKey)
    {
        // Outlives the first run, so the second one finds what was saved on quitting.
        PreferenceStore store = new();
        using (GameRun game = new(preferences: store))
        {
            game.Open("HouseInside");
            game.Run(0.2f);
            Person(CharacterType.Mama).Place = _kitchen;
            Camera.Main!.Owner.Place = new Vector2(2, -5);
            if (byKey)
                game.Player.Press(Key.Escape);
            else
                LeaveByButton(game);
            // Leaving takes a while, so the test waits for the menu before it opens the house
            // again.
            game.Until(() => game.Stage.Scene.Name == "MainMenu");
            game.Run(1);
            game.Open("HouseInside");
            game.Run(0.2f);
            Assert.True(Vector2.Distance(_kitchen, Person(CharacterType.Mama).Place) < 0.01f);
            Assert.Equal(new Vector2(2, -5), Camera.Main!.Owner.Place);

            // Papa is moved only after the return, so his place can reach the next run only by
            // being saved on Quit, not by the earlier way out.
            Person(CharacterType.Papa).Place = _kitchen;
            game.Stage.Quit();
            game.Run(0.1f);
        }

        using (GameRun game = new(preferences: store))
        {
            game.Open("HouseInside");
            game.Run(0.2f);
            Assert.True(Vector2.Distance(_kitchen, Person(CharacterType.Papa).Place) < 0.01f);
        }
    }

    [Fact]
    public void Somebody_comes_where_nobody_is_to_be_seen_once_that_is_allowed()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(0.5f);
        WishController.Instance!.Owner.Active = false; // nobody comes by chance
        Camera.Main!.Size = 4;
        Camera.Main.Owner.Place = HousePlan.ToWorld(4, 32);
        // Eight seconds with the view empty and arrivals not yet allowed: nobody may turn up by
        // themselves.
        game.Run(8);
        Assert.DoesNotContain(LocPersonsHolder.GetAll(), static person => person.Owner.IsVisible(Camera.Main!));

        CharacterMoveInCameraControl control = game.Stage.Find<CharacterMoveInCameraControl>()!;
        // Taking the last blocker away is what allows arrivals. Both calls use null as the owner,
        // so the second one releases the first.
        control.AddBlocker(null, "the story");
        control.RemoveBlocker(null);
        game.Until(static () => LocPersonsHolder.GetAll().Exists(static person => person.Owner.IsVisible(Camera.Main!)));
        game.Until(static () => LocPersonsHolder.GetAll().TrueForAll(static person => person.CurrentWish is null), 15);
        // The visitor's errand is over by now and must not have earned any coins.
        Assert.Equal(0, CoinsDataStore.LoadCoins());

        // Whoever is there is left in peace.
        bool isCalled = false;
        // A static event, so a wish started by anybody at all is noticed.
        WishBase.OnSStarted += _ => isCalled = true;
        game.Run(5);
        Assert.False(isCalled);
    }

    [Fact]
    public void A_new_line_keeps_the_mouth_moving_and_its_end_closes_it()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(0.2f);
        Voice voice = LocPersonsHolder.Get(CharacterType.Mama)!.Character.Voice!;
        Animator animator = voice.Owner.Get<Animator>()!;
        voice.Talk("qx_mt_mom-1");
        game.Run(0.3f);
        // The first line is cut off after 0.3 seconds. Its ending must not reset Talking, which by
        // now belongs to the second line.
        voice.Talk("qx_mt_mom-2");
        game.Run(0.3f);
        Assert.Equal((true, true), (animator.GetBool("Talking"), voice.IsTalkingNow));

        game.Until(() => !voice.IsTalkingNow);
        Assert.False(animator.GetBool("Talking"));
    }

    [Fact]
    public void One_person_is_selected_at_a_time()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(0.2f);
        ActiveCharacterController controller = game.Stage.Find<ActiveCharacterController>()!;
        LocationPerson mama = LocPersonsHolder.Get(CharacterType.Mama)!, papa = LocPersonsHolder.Get(CharacterType.Papa)!;
        controller.SetActiveCharacter(mama);
        mama.Character.CharacterPointer!.TryEnablePointerIfPersonActiveSelected();
        Assert.True(controller.IsCharacterSelectable(mama));

        // Choosing papa takes the selection from mama, and she stops being selectable as well.
        controller.SetActiveCharacter(papa);
        Assert.Equal((false, true), (mama.ActiveSelected, papa.ActiveSelected));
        Assert.False(controller.IsCharacterSelectable(mama));

        // Far outside the camera's view, so the request is ignored and papa keeps the selection.
        mama.Owner.Place = new Vector2(500, 0);
        controller.SetActiveCharacter(mama); // out of sight
        Assert.True(papa.ActiveSelected);
    }

    [Fact]
    public void Whoever_was_carried_wears_the_pointer()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(0.2f);
        game.TakeActivitiesAway();
        game.Bring("Mama", new Vector2(-2.5f, -10));
        game.Run(0.1f);

        Assert.True(LocPersonsHolder.Get(CharacterType.Mama)!.Character.CharacterPointer!.Pointer!.IsActive);
    }

    private static void LeaveByButton(GameRun game)
    {
        // The Home button belongs to the pause window, so the game is paused and given half a
        // second before the tap.
        PauseManager.SetPause(true);
        game.Run(0.5f);
        game.Tap("Home");
    }

    /// <summary>
    /// Looks the person up anew at each call, since the house is reopened between uses and an
    /// object kept from before would be stale.
    /// </summary>
    private static SceneObject Person(CharacterType who) => LocPersonsHolder.Get(who)!.Owner;
}
