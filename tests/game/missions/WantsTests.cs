/*
 * Checks how a person's wish for a piece of furniture begins, is paid, and is given up. Many tests
 * start from LetMamaWantSofa, which opens the house, stops wishes from arising by themselves and
 * leaves Mama with a cloud and the sofa mission in _mama and _wantsSofa. They then bring somebody
 * to a thing by hand, and FinishAndCollect cuts the stay short and waits for the coins. The sums
 * tell the outcomes apart: 3 coins for a fulfilled wish, 2 for an ordinary stay, 0 for one broken
 * off or refused.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;
using Hand = Leaflock.Tests.Wishes.Hand;

namespace Leaflock.Tests.Missions;

/// <summary>The family shows in clouds what it wants, and thanks for it.</summary>
public sealed class WantsTests : IDisposable
{
    /// <summary>Nothing can be done near it.</summary>
    private static readonly Vector2 _lawn = new(-2.5f, -11);

    private readonly GameRun _game = new();
    /// <summary>
    /// Both fields are filled by LetMamaWantSofa; a test that doesn't call it must not touch them.
    /// </summary>
    private LocationPerson _mama = null!;
    private ItemActivityMissionBase _wantsSofa = null!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Within_a_minute_a_child_sees_what_is_wanted_and_earns_three_coins()
    {
        _game.Open("HouseInside");
        // It doesn't matter who wishes first or for what: person and thing are read from the game
        // afterwards, and that very pair is brought together.
        _game.Until(static () => LocPersonsHolder.GetAll().Exists(static person => person.Character.CloudWish!.IsActive), longest: 10);
        LocationPerson person = LocPersonsHolder.GetAll().Find(static person => person.Character.CloudWish!.IsActive)!;
        string thing = ((ItemActivityMissionBase)person.CurrentMission!).ProductSO!.Name;

        _game.Bring(person.Owner.Name, thing);
        Assert.False(person.Character.CloudWish!.IsActive);
        _game.Until(static () => CoinsDataStore.LoadCoins() > 0, longest: 45);
        // Waiting stops at the first coin, so a little more time lets the rest arrive, and would
        // also show a coin too many.
        _game.Run(2);
        Assert.Equal(3, CoinsDataStore.LoadCoins());
    }

    /// <summary>Also when the house turned to the next person in between, or began anew.</summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(1, 3)]
    [InlineData(3, 3)]
    public void A_wish_is_paid_once(int restarts, int coins)
    {
        LetMamaWantSofa();
        for (int i = 0; i < restarts; i++)
        {
            // The mission is begun again without having been ended, as if the house had turned to
            // it anew. Whoever holds the wish after that, Mama's visit must still earn 3.
            _wantsSofa.Busy = false;
            _wantsSofa.StartMission();
        }

        // Counting begins after the restarts, so the single end expected below belongs to the
        // visit.
        int ends = 0;
        _wantsSofa.OnMissionEnd += _ => ends++;
        _game.Bring("Mama", "SofaLagoon");
        FinishAndCollect();
        Assert.Equal((coins, 1), (CoinsDataStore.LoadCoins(), ends));

        // The next time is an ordinary one.
        _game.Bring("Papa", "SofaLagoon");
        // Papa's stay on the same sofa adds the ordinary 2, which makes 5 in the purse. Had the
        // wish survived its payment, there would be more.
        FinishAndCollect();
        Assert.Equal(coins + 2, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void Started_anew_in_the_middle_it_turns_to_somebody_else_and_leaves_the_ordinary_coins()
    {
        LetMamaWantSofa();
        _game.Bring("Mama", "SofaLagoon");
        // Mama is already on the sofa here. The restart takes the wish from her and gives it to
        // Papa, so her stay ends as an ordinary one with 2 coins.
        _wantsSofa.Busy = false;
        _wantsSofa.StartMission();

        Assert.Null(_mama.CurrentMission);
        Assert.Same(_wantsSofa, _game.Person("Papa").CurrentMission);
        FinishAndCollect();
        Assert.Equal(2, CoinsDataStore.LoadCoins());
    }

    [Theory]
    [InlineData("nobody came")]
    [InlineData("binned")]
    [InlineData("covered")]
    [InlineData("person went away")]
    [InlineData("forgotten")]
    public void What_can_not_be_had_is_given_up_and_may_be_wanted_again(string why)
    {
        LetMamaWantSofa();
        // The cover is the key under which the sofa's circle is blocked, so the same object is
        // needed later to lift that block.
        SceneObject cover = new("Cover");
        _game.Run(1);
        switch (why)
        {
            case "nobody came":
                // Together with the step before the switch this makes 58, when the cloud must
                // still be there. Two more make 60, and the wait after the switch leaves 1.6 for
                // it to vanish.
                _game.Run(57);
                Assert.True(_mama.Character.CloudWish!.IsActive);
                _game.Run(2);
                break;
            case "binned":
                Trash.Instance!.DeleteItem(_game.Find<ProductGO>("SofaLagoon"));
                break;
            case "covered":
                Hand.CircleOf(_game, "SofaLagoon").AddBlocker(cover, "dust sheet");
                break;
            case "person went away":
                _mama.Disable();
                break;
            default:
                _mama.ClearCurrentMission();
                break;
        }

        // Time for the mission to notice what happened and for the cloud to go, whichever case
        // ran.
        _game.Run(1.6f);
        Assert.False(_mama.Character.CloudWish!.IsActive);
        Assert.Null(_mama.CurrentMission);
        Assert.Equal((false, 0), (_wantsSofa.Busy, _wantsSofa.MissionSO!.GetPassedCount()));

        // What the cases did is undone for all of them alike; Enable and RemoveBlocker must
        // therefore bear being called where nothing was disabled or blocked.
        _mama.Enable();
        // A binned sofa can't be looked up any more, so the armchair's circle stands in. For the
        // same reason the wish can be started again in the other cases but not in this one.
        Hand.CircleOf(_game, why == "binned" ? "ArmchairCoral" : "SofaLagoon").RemoveBlocker(cover);
        Assert.Equal(why != "binned", _wantsSofa.CanBeStarted(out _));
        // The armchair is there in all five cases. Its 2 coins show that nothing of the wish is
        // left to raise the pay.
        _game.Bring("Mama", "ArmchairCoral");
        FinishAndCollect();
        Assert.Equal(2, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void Called_away_in_the_middle_she_earns_nothing_and_wants_nothing_any_more()
    {
        LetMamaWantSofa();
        _game.Bring("Mama", "SofaLagoon");
        _game.Run(4);
        // Mama is taken off the sofa after 4, before her stay is over, and put where there is
        // nothing to do.
        _game.Bring("Mama", _lawn);
        _game.Run(9);
        Assert.Equal((false, 0), (_wantsSofa.Busy, CoinsDataStore.LoadCoins()));
        Assert.False(_mama.Character.CloudWish!.IsActive);

        // Papa's ordinary 2 coins show that the sofa was left free and that the broken-off wish
        // isn't paid to the next one who comes.
        _game.Bring("Papa", "SofaLagoon");
        FinishAndCollect();
        Assert.Equal(2, CoinsDataStore.LoadCoins());
    }

    /// <summary>Any furniture will do for a wish, but not what is only for others.</summary>
    [Fact]
    public void Whoever_is_refused_earns_nothing_for_having_wanted_something()
    {
        // The car is put up before the house opens, which happens inside LetMamaWantSofa.
        AfterStory.PutUp(FurniturePlan.Stand(Thing.RaceCar, 20, 14));
        LetMamaWantSofa();
        _game.Bring("Mama", "RaceCar");
        Assert.False(_mama.Character.CloudWish!.IsActive);
        FinishAndCollect();
        Assert.Equal((false, 0), (_wantsSofa.Busy, CoinsDataStore.LoadCoins()));
    }

    [Fact]
    public void Two_hands_in_one_frame_confuse_nobody()
    {
        LetMamaWantSofa();
        // Both places are measured beforehand, while nobody is being moved.
        Vector2 papa = _game.PlaceOf("Papa"), lawn = Camera.Main!.ToScreen(_lawn);
        _game.Carry("Mama", Hand.CircleOf(_game, "SofaLagoon").Owner.Place);
        // Finger 0 lets go of Mama, and no frame runs before finger 1 begins on Papa, so the game
        // sees both in one frame.
        _game.Stage.Input.PutFinger(0, TouchPhase.Ended, _game.Stage.Input.Touches[0].Place);
        for (int i = 0; i <= 20; i++)
        {
            // Finger 1 goes from Papa to the lawn in 21 steps: i = 0 begins at his place, i = 10
            // is halfway, i = 20 has arrived.
            _game.Stage.Input.PutFinger(1, i == 0 ? TouchPhase.Began : TouchPhase.Moved, Vector2.Lerp(papa, lawn, i / 20f));
            _game.Player.Frames(1);
        }

        _game.Stage.Input.PutFinger(1, TouchPhase.Ended, lawn);
        FinishAndCollect();
        Assert.Equal(3, CoinsDataStore.LoadCoins());
        Assert.False(_game.Person("Papa").Busy);
    }

    /// <summary>Papa and Welma stand behind her, so far aside and so far up.</summary>
    [Theory]
    [InlineData(-0.9f, 1.4f, -3f, 1f)]
    [InlineData(-0.4f, 1.4f, -3f, 1f)]
    [InlineData(0f, 1.4f, -3f, 1f)]
    [InlineData(0.4f, 1.4f, -3f, 1f)]
    [InlineData(0.9f, 1.4f, -3f, 1f)]
    [InlineData(1.7f, 1f, -0.8f, 2.2f)]
    [InlineData(0.6f, 1.3f, -0.7f, 1.9f)]
    public void A_cloud_covers_no_head_and_comes_to_rest(float papaX, float papaY, float welmaX, float welmaY)
    {
        LetMamaWantSofa();
        Sprite cloud = _mama.Character.CloudWish!.cloudBaseSprite;
        LocationPerson[] behind = [_game.Person("Papa"), _game.Person("Welma")];
        behind[0].Owner.Place = _mama.Owner.Place + new Vector2(papaX, papaY);
        behind[1].Owner.Place = _mama.Owner.Place + new Vector2(welmaX, welmaY);
        // The cloud gets 3 to find its place. The 20 looks that follow cover another 4, in which
        // it may not move at all.
        _game.Run(3);
        Vector2 rest = cloud.Owner.Place;
        for (int i = 0; i < 20; i++)
        {
            _game.Run(0.2f);
            Assert.Equal(rest, cloud.Owner.Place);

            // Without the bubbles that rise to it.
            Rect body = Rect.Between(cloud.Bounds.Min + new Vector2(0, 0.6f), cloud.Bounds.Max);
            foreach (LocationPerson person in behind)
            {
                Vector3 neck = person.Character.BoneFollowerHolder!.GetPositionOfHeadBoneFollower();
                // The head is taken as a box around a point 0.45 above the neck bone.
                Rect head = Rect.Around(new Vector2(neck.X, neck.Y + 0.45f), new Vector2(0.8f, 0.8f));
                Assert.False(body.Overlaps(head), person.Owner.Name);
            }
        }
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void At_the_edge_of_the_picture_a_cloud_floats_inwards(int side)
    {
        LetMamaWantSofa();
        Camera camera = Camera.Main!;
        // The view is placed so that Mama stands half a unit inside its edge. For side 1 the right
        // edge lies at her X + 0.5, for side -1 the left one at her X - 0.5, so a cloud straight
        // above her would stick out.
        camera.Owner.Place = _mama.Owner.Place - new Vector2(side * (camera.View.Width / 2 - 0.5f), -1);
        _game.Run(2);
        // Shrunk by 0.1, so that a cloud that just touches the edge still passes.
        Rect cloud = _mama.Character.CloudWish!.cloudBaseSprite.Bounds.Grow(-0.1f);
        Assert.True(camera.View.Contains(cloud.Min) && camera.View.Contains(cloud.Max), $"{cloud} in {camera.View}");
    }

    [Fact]
    public void Whoever_waits_for_its_wish_is_not_sent_off()
    {
        LetMamaWantSofa();
        _game.Run(14);
        Assert.DoesNotContain(_mama, WishController.Instance!.GetValidPersons());
        Assert.Contains(_game.Person("Papa"), WishController.Instance!.GetValidPersons());
    }

    [Fact]
    public void A_tapped_cloud_brings_the_view_near_until_the_wish_is_fulfilled()
    {
        LetMamaWantSofa();
        _game.Run(1);
        float size = Camera.Main!.Size;
        // The second tap finds the view already near and must leave it so, neither sending it back
        // nor bringing it closer than 4.
        for (int i = 0; i < 2; i++)
        {
            _game.Tap(_game.Player.PlaceOf(_mama.Character.CloudWish!.WishItem.Owner));
            _game.Run(5);
            Assert.InRange(Camera.Main.Size, 4, size - 1);
        }

        _game.Bring("Mama", "SofaLagoon");
        _game.Run(2);
        Assert.Equal(size, Camera.Main.Size, 0.01f);
    }

    [Fact]
    public void When_nobody_wants_anything_one_person_stays_at_hand_for_a_while()
    {
        _game.Open("HouseInside");
        // With no rest left, everybody could be sent off, so the counts below depend on the
        // decisions alone.
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.RestTimer = 0;

        int Free() => WishController.Instance!.GetValidPersons().Count;
        // The first decision holds back one person; the second, right after it, sends that one off
        // too, which leaves nobody free.
        WishController.Instance!.TryGenerateDecision();
        Assert.Equal(1, Free());
        WishController.Instance.TryGenerateDecision();
        Assert.Equal(0, Free());
    }

    /// <summary>
    /// Opens the house and gives Mama the wish for the sofa. The scene comes first because the
    /// controllers are reached through it, then the blockers, so that no other wish or activity can
    /// start during the step that follows. StartMission picks the person itself; the last check
    /// makes sure that it was Mama.
    /// </summary>
    private void LetMamaWantSofa()
    {
        _game.Open("HouseInside");
        MissionsController.Instance!.AddBlocker(null, "one wish at a time");
        WishController.Instance!.AddBlocker(null, "nobody lives by itself");
        _mama = _game.Person("Mama");
        _wantsSofa = MissionsController.Instance.Missions.OfType<ItemActivityMissionBase>().First(static mission => mission.ProductSO!.Name == "SofaLagoon");
        _game.Run(1);
        Assert.True(_wantsSofa.CanBeStarted(out _));
        _wantsSofa.StartMission();
        Assert.True(_mama.Character.CloudWish!.IsActive);
    }

    private void FinishAndCollect()
    {
        // Six is enough for whoever was brought to a thing to settle into the stay. The timers are
        // then set to nothing left, passing over persons without a current wish, and the last wait
        // lets the coins reach the purse.
        _game.Run(6);
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.CurrentWish?.OverrideTimerLeft(0);
        _game.Run(14);
    }
}
