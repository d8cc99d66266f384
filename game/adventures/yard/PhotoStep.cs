using System.Collections;
using System.Numerics;
using Leaflock.Game.Oru_Tessal;
using Leaflock.Game.PhotoMakerCamera;

namespace Leaflock.Game.Yard;

/// <summary>The boys climb onto their raft for a photo, which goes into the album and onto the cork board.</summary>
public sealed class PhotoStep : YardStep
{
    private const float JumpHeight = 0.9f, Fading = 0.9f, White = 0.25f;

    internal PhotoCamera _camera = null!;
    internal CameraFocusFrame _viewfinder = null!;
    internal PhotoSplash _flash = null!;
    internal ButtonCollider _button = null!;
    internal Transition _curtain = null!;
    internal PhotoBoard _board = null!;
    internal Oru_Tessal.Character[] _boys = [];
    internal Vector2[] _places = [];

    public override void Begin()
    {
        base.Begin();
        _button.OnClick += () => Run(IeShoot());
        Run(IeClimb());
    }

    public override void ShowWay(List<Vector2> way)
    {
        if (_button.Owner.Active)
            way.Add(_button.Owner.Place);
    }

    private IEnumerator IeClimb()
    {
        float longest = 0;
        for (int i = 0; i < _boys.Length; i++)
            longest = Math.Max(longest, _boys[i].Jump(new Vector3(_places[i], 0), JumpHeight, true));
        yield return Wait.Seconds(longest);

        PopIn(_button.Owner);
        Play("SFX_appearance_ok_button");
    }

    private IEnumerator IeShoot()
    {
        Play("SFX_camera_focus");
        PopOut(_button.Owner);
        foreach (Oru_Tessal.Character boy in _boys)
            boy.Owner.Get<ReactionCharacter>()!.PlayReaction(true);
        yield return _viewfinder.PlayTakePhotoAnimation();

        // Nothing but the raft is on the picture.
        _viewfinder.Owner.Active = false;
        PixelPicture photo = _camera.MakePhoto().texture2D;
        _flash.Splash();

        // Writing the album takes a moment, which nobody sees while all is white.
        yield return Wait.Seconds(White);
        RaftAlbum.Keep(photo);
        yield return Wait.Seconds(White);

        Finish();
        yield return _curtain.MakeTransition(Fading, () => _board.Show(photo));
    }
}
