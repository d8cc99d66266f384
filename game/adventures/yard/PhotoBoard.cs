/*
 * Shows the newest photos on a board and lets one at a time be seen large. Show remembers how the
 * cards hang, fills them by Hang and starts IeDrop, which brings in card 0 with its pin and then
 * the buttons. Later taps go through Choose, which uses Fly to send cards between their remembered
 * places and the middle. _cards, _pins and _home share one index.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Game.PhotoMakerCamera;

namespace Leaflock.Game.Yard;

/// <summary>The cork board with the newest photos; the new one drops onto it. Whoever taps one sees it large.</summary>
public sealed class PhotoBoard : Component
{
    private const float Falling = 0.35f, FallTurn = 20, FallSize = 1.25f, PinAfter = 0.52f, Flying = 0.35f, LargeSize = 1.7f, UsualView = 4, WidestView = 9.9f;
    private const int InFront = 50;

    /// <summary>The new photo's goes first.</summary>
    internal PhotoCardObj[] _cards = [];
    internal SceneObject[] _pins = [];
    internal SceneObject _cork = null!;
    internal SceneObject _buttons = null!;
    internal Particles _joy = null!;
    private Look[] _home = [];
    /// <summary>
    /// Index of the card now seen large, or -1 when all hang in their places.
    /// </summary>
    private int _large = -1;

    /// <summary>
    /// Repeated each frame, so the cork still fills the view when the window changes its shape.
    /// </summary>
    protected override void OnLateFrame() => FillView();

    public void Show(PixelPicture newest)
    {
        Owner.Active = true;
        FillView();

        // An album that can't be read keeps its secrets, but the new photo is there.
        PixelPicture[] photos = RaftAlbum.Newest(_cards.Length);
        if (photos.Length == 0)
            photos = [newest];
        // Read before IeDrop scales and turns card 0, since both the drop and the flights home end
        // at these values. Only the X scale is kept, so cards must be scaled evenly.
        _home = [.. _cards.Select(static card => new Look(card.Owner.LocalPlace, card.Owner.LocalScale.X, card.Owner.Angle))];
        // With fewer photos than cards the rest get null, and Hang leaves them and their pins
        // hidden.
        for (int i = 0; i < _cards.Length; i++)
            Hang(i, photos.ElementAtOrDefault(i));
        Run(IeDrop());
    }

    /// <summary>A narrow window shows more from top to bottom, a very wide one more to the sides.</summary>
    private void FillView()
    {
        if (Camera.Main is not { } camera)
            return;

        camera.Owner.Place = Owner.Place;
        // The cork only grows. With a camera size of 5 and an aspect of 1.5, the width is 7.5 /
        // 9.9, kept at 1, and the height 5 / 4 = 1.25.
        _cork.LocalScale = new Vector3(Math.Max(1, camera.Size * camera.Aspect / WidestView), Math.Max(1, camera.Size / UsualView), 1);
    }

    private void Hang(int index, PixelPicture? photo)
    {
        PhotoCardObj card = _cards[index];
        // Card 0 gets its picture here but stays hidden with its pin until IeDrop shows them.
        card.Owner.Active = _pins[index].Active = photo is not null && index > 0;
        if (photo is null)
            return;

        card.SetSprite(photo);
        // With five cards the new one gets order 5 and the others 1 to 4, so it lies on top.
        card.SetSortingOrder(index == 0 ? _cards.Length : index);
        card.OnSelected += Choose;
        if (index > 0)
            card.StartSoarAfterRandomDelay();
    }

    private IEnumerator IeDrop()
    {
        yield return Wait.Seconds(0.5);
        SceneObject card = _cards[0].Owner;
        Look home = _home[0];
        card.Active = true;
        (card.LocalScale, card.Angle) = (new Vector3(home.Size * FallSize), home.Angle + FallTurn);
        card.ScaleTo(home.Size, Falling).Eased(Ease.BounceOut);
        card.TurnTo(home.Angle, Falling);
        AudioController.PlaySound("SFX_photo_pin");
        // Longer than the fall of 0.35 seconds, so the pin comes when the card already lies still.
        yield return Wait.Seconds(PinAfter);

        _pins[0].Active = true;
        _pins[0].ScaleTo(1.6f, 0.12f).From();
        _joy.Play();
        AudioController.PlaySound("SFX_well_done");
        _cards[0].StartSoaringAnimation();
        yield return Wait.Seconds(0.8);
        _buttons.Active = true;
    }

    /// <summary>The one that was large goes back to its pin.</summary>
    private void Choose(PhotoCardObj chosen)
    {
        int index = Array.IndexOf(_cards, chosen);
        AudioController.PlaySound(index == _large ? "SFX_piece_set" : "SFX_piece_pick");
        // The large card always goes home first. If card 2 is large and 4 is tapped, 2 flies back
        // and 4 comes forward; a second tap on 4 sends it home and leaves -1.
        if (_large >= 0)
            Fly(_large, _home[_large], _large == 0 ? _cards.Length : _large);
        _large = index == _large ? -1 : index;
        if (_large >= 0)
            Fly(_large, new Look(default, LargeSize, 0), InFront);
    }

    private void Fly(int index, Look to, int order)
    {
        SceneObject card = _cards[index].Owner;
        // A quick tap can come in mid-flight, and the old tweens would pull against the new ones.
        card.KillTweens();
        _cards[index].SetSortingOrder(order);
        // The order also tells whether the card is off its pin, so the orders at home must stay
        // below 50.
        _pins[index].Active = order != InFront;
        card.MoveLocalTo(to.Place, Flying);
        card.ScaleTo(to.Size, Flying).Eased(Ease.BackOut);
        card.TurnTo(to.Angle, Flying);
    }

    private readonly record struct Look(Vector2 Place, float Size, float Angle);
}
