/*
 * Keeps a list of camera moves, each with a start view and an end view, and plays them by index. A
 * move jumps to one view with a time of 0 and then tweens to the other; the reverse move swaps the
 * two. Both ways end in Show, which acts on the main camera and its owner. At the start, linked
 * sizes are scaled once to the camera's present size.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Plays prepared camera moves, forth or back.</summary>
public sealed class CameraMover : Component
{
    internal Camera _mainCamera = null!;
    internal List<CameraInfo> _cameraInfos = [];
    internal int maxCameraInfos;
    internal float _defaultSize;

    public Camera MainCamera => _mainCamera;

    protected override void OnInitialized()
    {
        maxCameraInfos = _cameraInfos.Count;
        // Without a positive default size nothing is scaled, which also keeps the division below
        // from a zero.
        if (_defaultSize <= 0)
            return;

        // A camera of size 6 with a default of 5 gives 1.2, so a linked size of 4 becomes 4.8.
        // Entries added or edited later keep the sizes they bring.
        float factor = _mainCamera.Size / _defaultSize;
        foreach (CameraInfo info in _cameraInfos)
        {
            if (info.linkFromWithSmartAspectRatio)
                info.fromSize *= factor;
            if (info.linkToWithSmartAspectRatio)
                info.toSize *= factor;
        }
    }

    public Tween? MoveCamera(int index, float time)
    {
        SetBeginCameraPos(index, 0);
        return SetEndCameraPos(index, time);
    }

    public Tween? MoveReverseCamera(int index, float time)
    {
        SetEndCameraPos(index, 0);
        return SetBeginCameraPos(index, time);
    }

    public Tween? SetBeginCameraPos(int index, float time) => Show(_cameraInfos[index].fromPos, _cameraInfos[index].fromSize, time);

    public Tween? SetEndCameraPos(int index, float time) => Show(_cameraInfos[index].toPos, _cameraInfos[index].toSize, time);

    public Tween MoveTo(Vector3 point, float time) => Owner.MoveTo(new Vector2(point.X, point.Y), time).Eased(Ease.Linear);

    public void AddCameraInfo(CameraInfo info)
    {
        _cameraInfos.Add(info);
        maxCameraInfos = _cameraInfos.Count;
    }

    public CameraInfo GetCameraInfo(int index) => _cameraInfos[index];

    public void EditCameraInfo(int index, CameraInfo info)
    {
        // The values are copied into the entry already in the list, so whoever got it from
        // GetCameraInfo sees the change.
        CameraInfo kept = _cameraInfos[index];
        kept.linkFromWithSmartAspectRatio = info.linkFromWithSmartAspectRatio;
        kept.fromPos = info.fromPos;
        kept.fromSize = info.fromSize;
        kept.linkToWithSmartAspectRatio = info.linkToWithSmartAspectRatio;
        kept.toPos = info.toPos;
        kept.toSize = info.toSize;
        maxCameraInfos = _cameraInfos.Count;
    }

    public void RemoveCameraInfo(int index)
    {
        _cameraInfos.RemoveAt(index);
        maxCameraInfos = _cameraInfos.Count;
    }

    private Sequence? Show(Vector3 place, float size, float time)
    {
        SceneObject moved = _mainCamera.Owner;
        if (time <= 0)
        {
            // Sets Z as well. The tween below leaves Z alone, so a played move keeps the depth of
            // the view it jumped to.
            moved.Position = place;
            _mainCamera.Size = size;
            return null;
        }

        return new Sequence(moved).Then(moved.MoveTo(new Vector2(place.X, place.Y), time)).With(_mainCamera.SizeTo(size, time));
    }
}
