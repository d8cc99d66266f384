/*
 * Builds the ticket puzzle at the camp's gate: a card to be dragged to the reader, which then lets
 * the arm rise. A MatchItem on the card reports drags to the TicketTask, and on a match the card
 * glides to the slit. The animator's graph leads from Waiting to swipe and on to checked, and the
 * task holds both motions. Tracks find their objects by name, so "Ticket", "Pass", "Reader", "Arm"
 * and "Answers" must stay the same in the motions and in the tree. The gate lies at the origin,
 * hence all places here are also places in the scene.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUpScene;
using Leaflock.Game.Oru_Tessal.Mechanics;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The gate of the camp with the machine that reads tickets.</summary>
internal static class ScoutGate
{
    /// <summary>
    /// Drawing orders. The glow lies at 0 behind the reader, the slit at 2 before it and the loose
    /// card at 6 above them all.
    /// </summary>
    private const int Reader = 1, Card = 6;
    private const float Size = 0.72f, CardSize = 0.85f, Glide = 0.12f, Through = 0.62f, Opening = 0.7f;

    private static readonly Vector2 _reader = new(0.35f, -2.3f), _slit = new(0.35f, -2.12f), _card = new(-0.85f, -1.75f);

    /// <summary>
    /// Swaps the dragged card for the one in the slit as soon as the glide of 0.12 is over. The
    /// swap goes unseen because both are then at the same spot: the card at the slit plus (-0.5,
    /// 0.1), the pass at -0.5 across and 0.1 up within the slit. Change one of these numbers and
    /// the card will jump.
    /// </summary>
    private static readonly Motion _swipe = new("swipe", Through,
        new Track("Ticket") { Active = Curve.Resting((0, 1), (Glide, 1), (Glide + 0.01f, 0)) },
        new Track("Pass") { Active = Curve.Resting((0, 0), (Glide, 0), (Glide + 0.01f, 1)), X = Curve.Resting((Glide, -0.5f), (Through, 0.5f)) });

    /// <summary>
    /// The arm swings past its goal, to 78, back to 67, and rests at 70. The event at 0.1 falls on
    /// the moment it starts to move. The pass has faded out by 0.3 and is switched off just after.
    /// </summary>
    private static readonly Motion _checked = new("checked", Opening,
        new Track("Answers") { Active = Curve.Resting((0, 0), (Opening, 0)) },
        new Track("Reader") { Pictures = [(0, "adventures/ticket-reader-ok")], ScaleY = Curve.Resting((0, 1), (0.1f, 0.92f), (0.25f, 1.06f), (0.4f, 1)) },
        new Track("Pass") { Active = Curve.Resting((0, 1), (0.3f, 1), (0.31f, 0)), Y = Curve.Resting((0, 0), (0.3f, 0.5f)), Alpha = Curve.Resting((0, 1), (0.3f, 0)) },
        new Track("Arm") { Turn = Curve.Resting((0.1f, 0), (0.4f, 78), (0.55f, 67), (Opening, 70)) }) { Events = [(0.1f, "SFX_gate_arm")] };

    /// <param name="ranger">Stands beside the machine and is glad of every tap.</param>
    public static TicketTask Build(SceneObject ranger, out SceneObject gate)
    {
        SceneObject slit = Slit(), glow = new("Glow") { LocalScale = new Vector3(1.3f), Components = { new Sprite("fx/glow-circle") { Order = Reader - 1 } } };
        SceneObject target = new("Target", _slit.X, _slit.Y) { Children = { glow } };
        MatchSlot slot = new() { _tipTarget = glow.Get<Sprite>() };
        target.Components.Add(slot);
        SceneObject reader = Lively.Picture("ticket-reader", _reader.X, _reader.Y, Size, Reader, 1);
        SceneObject arm = Lively.Picture("camp-gate-arm", -2, -1, 1.08f, -3, 1), card = Ticket(slot, out MatchItem item);
        (reader.Name, arm.Name) = ("Reader", "Arm");
        Animator animator = new()
        {
            Graph = new StateTable(
                [new Motion("Waiting", 0), _swipe, _checked],
                new Host.Change("Waiting", "swipe", "swipe"), new Host.Change("swipe", "checked", "checked")),
        };
        // The name of an event is played as a sound, so events in these motions must be names of
        // sounds.
        animator.OnEvent += static sound => AudioController.PlaySound(sound);
        TicketTask task = new() { cardTarget = slot, cardAnimator = animator, swipeAnimation = _swipe, checkedAnimation = _checked, _card = card };
        item.onDragStart += task.OnCardDragStart;
        item.onDragEnd += task.OnCardDragEnd;
        item.onDragStart += Rustle;
        item.onDragEnd += Rustle;
        // Uses the same Glide as the swipe, so the card has arrived and lies straight when the
        // pass takes over.
        item.OnMatch += () =>
        {
            card.MoveTo(_slit + new Vector2(-0.5f, 0.1f), Glide);
            card.TurnTo(0, Glide);
        };
        gate = new SceneObject("Gate") { Components = { animator, task }, Children = { arm, reader, target, slit, card, Answers(reader, ranger) } };
        return task;
    }

    private static void Rustle() => AudioController.PlaySound("SFX_card_turn");

    /// <summary>Gone when the gate opens: afterwards all this lies behind the tent's wall.</summary>
    private static SceneObject Answers(SceneObject reader, SceneObject ranger) => new("Answers")
    {
        Children = { Answer(reader, 0.45f, -1.95f, new Vector2(0.9f, 1.3f), "SFX_bubble"), Answer(ranger, 1.9f, -1.2f, new Vector2(0.9f, 1.7f), "SFX_hello") },
    };

    /// <summary>
    /// An area without a picture that nudges who when touched. It does not follow the ranger: his
    /// lies at 1.9, where ScoutCamp's "Beside the gate" puts him, and reaches from -2.05, the
    /// height of that place, up to -0.35.
    /// </summary>
    private static SceneObject Answer(SceneObject who, float x, float y, Vector2 size, string sound) =>
        new("Touch", x, y) { Components = { new BoxCollider { IsTrigger = true, Size = size }, new TouchNudge { _drawing = who, _sound = new SoundChoice(sound) } } };

    /// <summary>Whoever drops it beside the machine finds it again where it was.</summary>
    private static SceneObject Ticket(MatchSlot slot, out MatchItem item)
    {
        SceneObject look = Lively.Picture("ticket-card", 0, 0, CardSize, Card, 1);
        look.Name = "Ticket";
        // The card starts about 1.26 from the slit, outside the radius of 0.75, so it has to be
        // dragged nearer before it can match.
        item = new MatchItem { _targets = [slot], _matchRadius = 0.75f, magnetToTarget = true, doMoveBackOnFail = true, _timeOfMovingBack = 0.35f };
        // The outer object is dragged and moved, while the drawing inside is what the swipe
        // switches off.
        return new SceneObject("Card", _card.X, _card.Y)
        {
            Active = false, Angle = -9,
            Components = { new BoxCollider { IsTrigger = true, Size = new Vector2(1.7f, 1.1f) }, new DragNDropCollider { dragOffset = true, _dragSpeed = 60 }, item },
            Children = { look },
        };
    }

    /// <summary>Of the card in the machine only the upper half is seen.</summary>
    private static SceneObject Slit()
    {
        SceneObject pass = Lively.Picture("ticket-card", 0, 0.1f, CardSize, 0, 1);
        (pass.Name, pass.Active) = ("Pass", false);
        // Drawn just where the mask "Above" is. That mask is 4 wide and 1.5 high if a pixel
        // measures 0.04, and with its middle at 0.75 its lower edge lies on the slit.
        pass.Get<Sprite>()!.Masking = MaskUse.Inside;
        return new SceneObject("Slit", _slit.X, _slit.Y)
        {
            Components = { new SortingGroup { Order = Reader + 1 } },
            Children = { pass, new SceneObject("Above", 0, 0.75f) { LocalScale = new Vector3(4 / 0.04f, 1.5f / 0.04f, 1), Components = { new SpriteMask { Picture = Pictures.Get("ui/pixel") } } } },
        };
    }
}
