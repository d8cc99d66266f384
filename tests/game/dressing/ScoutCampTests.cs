/*
 * Plays the scout camp by touch: the ticket goes into the machine, two boys are dressed in turn,
 * ties are chosen, and each tie is tied by pulling three strips. The private helpers at the end
 * are the stages of that visit and have to run in this order: ShowTicket, DressBoth, ChooseTies,
 * TieTie; FollowGuide comes after the ticket when the guide hasn't been completed. ComeToTies
 * joins the stages up to the knots. Tests break off or disturb the visit at some point and then
 * look at the scene or the saved preferences.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Game.DressingUpScene;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class ScoutCampTests : IDisposable
{
    /// <summary>
    /// Preference that holds 1 once the guide is done. Tests that don't want the guide set it
    /// before they show the ticket.
    /// </summary>
    private const string Guided = "IS_TUTORIAL_COMPLETE";

    private readonly GameRun _run = new();

    public ScoutCampTests() => _run.Open("MainMenu");

    /// <summary>
    /// Asks the changer at each use, because the boy in front changes during a test and a kept
    /// reference would go on meaning his brother.
    /// </summary>
    private AppereanceCharacter Current => _run.Find<CharactersChanger>("Whose turn").GetCurrentCharacter;

    private DressingUpSceneController Room => _run.Find<DressingUpSceneController>("Dressing room");

    public void Dispose() => _run.Dispose();

    [Fact]
    public void From_the_ticket_to_tied_ties_and_home_by_touch_twice_in_a_row()
    {
        for (int visit = 0; visit < 2; visit++)
        {
            _run.Open("ScoutCamp");
            ShowTicket();
            // The preferences outlast the reopened scene, so the guide finished on the first visit
            // doesn't return on the second.
            if (visit == 0)
                FollowGuide();
            DressBoth();
            ChooseTies();
            for (int boy = 0; boy < 2; boy++)
                TieTie(pause: 1.2f);

            _run.Until(() => _run.Find<Game.MinigamesMap.MainPoint>("Stop tent").IsInteractible);
            Assert.Equal("tie-2|", Prefs.GetString("Taviscoutstie"));
            Assert.Equal("hat-scout|", Prefs.GetString("Taviscoutshat"));
            Assert.Equal("hat-scout", _run.Find<AppereanceCharacter>("Hero").GetSkinName(ClothTypes.hat));
            _run.Tap("Stop tent");
            _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside && !SceneLoaderBase.IsLoadingLevel());
        }
    }

    [Fact]
    public void A_quick_hand_is_ahead_of_the_boy_who_ties_and_nothing_gets_stuck()
    {
        ComeToTies();
        // Pulls follow each other after 0.05 seconds here, against 1.2 in the calm visit, so input
        // runs ahead of the tying animation. Both ties must still be saved and the dressing closed
        // within 6 seconds.
        TieTie(pause: 0.05f);
        _run.Run(2);
        TieTie(pause: 0.05f);
        _run.Until(static () => Prefs.GetString("Oskscoutstie") == "tie-2|" && !IsThere("Dressing"), 6);
    }

    [Fact]
    public void Whoever_leaves_in_the_middle_of_a_knot_keeps_the_tie_that_was_chosen()
    {
        ComeToTies();
        // One strip of three leaves the knot unfinished: the boy wears tie-loose, but what gets
        // saved must be the chosen tie-2, also for the brother whose knot was never begun.
        Pull(1);
        _run.Run(0.5f);
        Assert.Equal("tie-loose", Current.GetSkinName(ClothTypes.tie));
        _run.Player.Press(Key.Escape);
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside && !SceneLoaderBase.IsLoadingLevel());
        Assert.Equal(("tie-2|", "tie-2|"), (Prefs.GetString("Taviscoutstie"), Prefs.GetString("Oskscoutstie")));
    }

    [Fact]
    public void Chance_dresses_nobody_ready_and_taps_on_the_way_change_only_who_is_in_front()
    {
        Prefs.SetInt(Guided, 1);
        _run.Open("ScoutCamp");
        ShowTicket();
        ScoutDressing steps = _run.Find<ScoutDressing>("Dressing");
        Assert.Equal(2, steps._characterList.Count);
        Assert.True(_run.PlaceOf("Next step").Y < 0);

        string? tavis = Current.GetSkinName(ClothTypes.hat);
        // The place is taken before Ready is tapped, so that the two taps after it hit the same
        // spot on the screen while the boys change places.
        Vector2 hat = _run.PlaceOf("Garment");
        _run.Tap("Ready");
        _run.Tap(hat);
        _run.Tap(hat);
        _run.Run(1);
        Assert.Equal(Character.Osk, Current.GetCharacterKey);
        // The taps may dress the boy now in front, but the first boy's hat has to be what it was
        // before Ready.
        Assert.Equal(tavis, steps._personDressingList[0].GetAppereanceCharacter!.GetSkinName(ClothTypes.hat));
        Assert.Equal(0, _run.Find("Ready").LocalScale.X, 0.01f);

        // The green button isn't offered again: a tap on the boy calls his brother.
        _run.Tap("Whose turn");
        Assert.Equal(Character.Tavi, Current.GetCharacterKey);
    }

    /// <summary>
    /// The way is a share of the distance from card to target. A drag of 0.3 in 0.2 seconds falls
    /// short and 0.5 is enough; the last case goes the whole way in 0.05 seconds, to show that a
    /// very short touch isn't missed.
    /// </summary>
    [Theory]
    [InlineData(0.3f, 0.2f, false)]
    [InlineData(0.5f, 0.2f, true)]
    [InlineData(1, 0.05f, true)] // a flick
    public void A_push_towards_the_machine_is_enough_for_the_ticket(float way, float seconds, bool isTaken)
    {
        _run.Open("ScoutCamp");
        _run.Until(static () => IsThere("Card"));
        _run.Run(0.5f);
        Vector2 card = _run.PlaceOf("Card");
        _run.Drag(card, Vector2.Lerp(card, _run.PlaceOf("Target"), way), seconds);
        _run.Run(0.4f);
        Assert.Equal(!isTaken, IsThere("Ticket"));
    }

    [Fact]
    public void A_second_finger_neither_takes_the_ticket_nor_pulls_the_strip()
    {
        _run.Open("ScoutCamp");
        _run.Until(static () => IsThere("Card"));
        _run.Run(0.5f);
        SceneObject card = _run.Find("Card");
        Vector2 home = _run.PlaceOf("Card");
        _run.Stage.Input.PutFinger(0, TouchPhase.Began, home);
        // The second finger lands on the card too, 20 pixels beside the first, and moves to the
        // machine while the first rests. The card must stay within 3 pixels of its home.
        _run.Stage.Input.PutFinger(1, TouchPhase.Began, home + new Vector2(20, 0));
        _run.Stage.Input.PutFinger(1, TouchPhase.Moved, _run.PlaceOf("Target"));
        _run.Run(1);
        Assert.Equal(home, _run.PlaceOf("Card"), static (a, b) => Vector2.Distance(a, b) < 3);
        _run.Stage.Input.PutFinger(1, TouchPhase.Ended, _run.PlaceOf("Target"));
        _run.Stage.Input.PutFinger(0, TouchPhase.Ended, home);
        Assert.True(card.IsActive);

        _run.Open("ScoutCamp");
        // The scene is already open, and opening it again would only repeat the line above.
        ComeToTies(isOpen: true);
        Slider slider = _run.Find<Slider>("Strip 1");
        Vector2 knob = _run.PlaceOf("Knob"), end = _run.PlaceOf("End");
        // A tap at the far end must not make the slider jump there; it has to be pulled by its
        // knob.
        _run.Tap(end);
        Assert.Equal(0, slider.Value);
        _run.Stage.Input.PutFinger(0, TouchPhase.Began, knob);
        _run.Stage.Input.PutFinger(1, TouchPhase.Began, knob);
        _run.Player.Frames(1);
        _run.Stage.Input.PutFinger(1, TouchPhase.Moved, end);
        // The first finger goes half way and the second to the end. A value near 0.5 shows that
        // the first one leads; following the second would give 1.
        _run.Stage.Input.PutFinger(0, TouchPhase.Moved, Vector2.Lerp(knob, end, 0.5f));
        _run.Player.Frames(2);
        Assert.Equal(0.5f, slider.Value, 0.02f);
        _run.Stage.Input.PutFinger(1, TouchPhase.Ended, end);
        _run.Stage.Input.PutFinger(0, TouchPhase.Ended, Vector2.Lerp(knob, end, 0.5f));
        _run.Run(0.3f);
        // Let go half way, the strip slides back to 0 and stays there to be pulled again.
        Assert.Equal((0f, true), (slider.Value, IsThere("Strip 1")));
    }

    [Fact]
    public void A_guide_that_was_left_half_way_begins_anew()
    {
        _run.Open("ScoutCamp");
        ShowTicket();
        _run.Run(2);
        // One tap of the guide's seven, then the scene is opened anew. The key isn't set yet, so
        // FollowGuide has to work from its first step.
        _run.Tap("Garment");
        _run.Run(1);
        _run.Open("ScoutCamp");
        ShowTicket();
        FollowGuide();
        Assert.Equal(1, Prefs.GetInt(Guided));
        DressBoth();
        _run.Run(1);
        Assert.True(_run.PlaceOf("Next step").Y > 0);
    }

    [Fact]
    public void A_hand_points_at_what_is_missing()
    {
        Prefs.SetInt(Guided, 1);
        _run.Open("ScoutCamp");
        ShowTicket();
        _run.Tap("Garment");
        // After 7 seconds without a touch the hand has to lie on the body garments, as a hat alone
        // was tapped so far. The next tap takes it away at once.
        _run.Run(7);
        Assert.Equal(_run.PlaceOf("Kind body"), _run.PlaceOf("Finger"), static (a, b) => Vector2.Distance(a, b) < 5);
        _run.Tap("Kind body");
        Assert.False(IsThere("Finger"));
    }

    [Fact]
    public void Whoever_never_rests_is_shown_what_is_missing_too()
    {
        Prefs.SetInt(Guided, 1);
        _run.Open("ScoutCamp");
        ShowTicket();
        // Fifteen rounds of 1.4 seconds make 21 seconds in which no pause is as long as the 7 of
        // the test above. The hand must therefore not depend on rest alone.
        for (int i = 0; i < 15; i++)
        {
            _run.Tap("Whose turn");
            _run.Run(1.4f);
        }

        Assert.True(IsThere("Finger"));
    }

    [Fact]
    public void Whoever_touches_the_strip_beside_its_knob_still_sees_how_it_is_pulled()
    {
        ComeToTies();
        _run.Run(1);
        _run.Tap("Strip 1/End");
        _run.Run(3.2f);
        Assert.True(IsThere("Finger"));
    }

    [Fact]
    public void In_the_tent_nobody_is_heard_who_still_walks_outside()
    {
        _run.Open("ScoutCamp");
        _run.Until(static () => IsThere("Card"));
        _run.Run(0.5f);
        _run.Drag("Card", "Target");
        // Waiting for a step first proves that IsStepHeard can find one; otherwise the silence
        // checked below would mean nothing.
        _run.Until(IsStepHeard);
        _run.Until(static () => IsThere("Dressing"));
        _run.Run(0.2f); // the last step rings out
        float mama = _run.Find("Mama").Place.X;
        for (int i = 0; i < 200; i++)
        {
            Assert.False(IsStepHeard());
            _run.Player.Frames(1);
        }

        // She went on walking during the 200 silent frames, so the steps were muted and not merely
        // over.
        Assert.True(_run.Find("Mama").Place.X > mama + 0.3f);
    }

    private static bool IsStepHeard() => RoomSounds.Instance.Owner.Components.OfType<SoundSource>()
        .Any(static source => source.IsPlaying && source.Clip!.Name.Contains("SFX_step"));

    /// <summary>
    /// True for an object that exists and is active; one that is missing counts as not there, so a
    /// test can wait for it to appear.
    /// </summary>
    private static bool IsThere(string name) => Stage.Current.Scene.Find(name) is { IsActive: true };

    private void ShowTicket()
    {
        _run.Until(static () => IsThere("Card"));
        // Half a second lets the card come to rest before it is dragged, and the 1.5 seconds at
        // the end do the same for the dressing room.
        _run.Run(0.5f);
        _run.Drag("Card", "Target");
        _run.Until(static () => IsThere("Dressing"));
        _run.Run(1.5f);
    }

    private void FollowGuide()
    {
        _run.Run(1);
        // Garments and kinds take turns, in the order in which the guide asks for them. The 0.8
        // seconds after each tap give the next step time to be ready.
        foreach (string step in new[] { "Garment", "Kind body", "Garment", "Kind boots", "Garment", "Kind backpack", "Garment" })
        {
            _run.Tap(step);
            _run.Run(0.8f);
        }
    }

    /// <summary>The first hat and the first shirt for each.</summary>
    private void DressBoth()
    {
        for (int boy = 0; boy < 2; boy++)
        {
            foreach (string kind in new[] { "Kind body", "Kind hat" })
            {
                _run.Tap(kind);
                _run.Run(0.8f);
                _run.Tap(Tile(0));
                _run.Run(0.3f);
            }

            // Ready is tapped once, after the first boy, to call the second. After him there is
            // nobody left to call, and ChooseTies goes on with the next step.
            if (boy > 0)
                continue;
            _run.Tap("Ready");
            _run.Run(1);
        }
    }

    private void ChooseTies()
    {
        // Two steps lead from hats and shirts to the ties. Each boy then takes the second tile,
        // which is saved as tie-2.
        Step();
        Step();
        _run.Run(1);
        for (int boy = 0; boy < 2; boy++)
        {
            _run.Tap(Tile(1));
            // The button comes up from below the screen after a choice; tapped earlier, it would
            // be missed.
            _run.Until(() => _run.PlaceOf("Next step").Y > 60);
            Step();
        }
    }

    private void ComeToTies(bool isOpen = false)
    {
        Prefs.SetInt(Guided, 1);
        if (!isOpen)
            _run.Open("ScoutCamp");
        ShowTicket();
        DressBoth();
        ChooseTies();
    }

    private void Step()
    {
        // Waits before the tap for the button to settle and after it for the change of step to
        // finish.
        _run.Run(0.8f);
        _run.Tap("Next step");
        _run.Run(0.8f);
    }

    private void TieTie(float pause)
    {
        for (int strip = 1; strip <= 3; strip++)
        {
            // A strip can be pulled once it is shown, so the loop waits for each by its name and
            // has no need to know how long the tying takes.
            _run.Until(() => IsThere($"Strip {strip}"));
            Pull(strip);
            _run.Run(pause);
        }
    }

    /// <summary>A little short of its end, as a child does.</summary>
    private void Pull(int strip)
    {
        SceneObject line = _run.Find($"Strip {strip}");
        // Both ends are measured when the pull begins. It stops 30 pixels left of the end, so a
        // pull has to count as complete before the slider is quite full.
        _run.Drag(_run.Player.PlaceOf(line.Find("Knob")!), _run.Player.PlaceOf(line.Find("End")!) - new Vector2(30, 0), 0.2f);
    }

    private Vector2 Tile(int index) => _run.Player.PlaceOf(Room._clothElementButtons[index].Owner);
}
