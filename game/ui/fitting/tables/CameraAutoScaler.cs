/*
 * Keeps a table of framings, each with a camera's position, rotation and scale for one aspect, and
 * applies the one that suits the window. AddRatioStats writes the camera's present state into the
 * table. AutoScaleToCurrentRatio and OnFrame go through UpdateAutoScaler, which lets Choose pick a
 * framing and UpdateAllStats apply it. The GetMovie methods pick in the same way but only return
 * values. Without a camera nothing is moved or stored.
 */
using System.Numerics;

namespace Leaflock.Game.CameraScaler;

/// <summary>Shows a scene as its author framed it for the window's shape. Of two framings the nearer one counts, never a mixture.</summary>
public sealed class CameraAutoScaler : Component, ICanAutoScale
{
    /// <summary>
    /// A framing without an exact match is taken only if its aspect differs by less than this.
    /// </summary>
    private const float Farthest = 99;

    /// <summary>The main camera unless told otherwise.</summary>
    internal Camera? _camera;

    /// <summary>A table that others ask; it moves no camera by itself.</summary>
    internal bool isMoviePoint;

    internal string moviePointName = "";
    internal bool isPlayOnStart;

    /// <summary>Chooses again whenever the window gets another shape.</summary>
    internal bool _followsWindow;
    /// <summary>
    /// Must agree with the camera the table was taken from: the scale kept there is its Lens if
    /// that was above 0, otherwise its Size, and the table does not say which.
    /// </summary>
    internal bool _isPerspectiveCamera;
    /// <summary>
    /// The aspect last dealt with. OnFrame compares against it, so the camera is set only when the
    /// shape changes and can be moved freely in between.
    /// </summary>
    internal float currentratio;
    internal CameraAspectRatioStats? current_Cars;
    internal List<CameraAspectRatioStats> cameraAspectRatioStats = [];

    protected override void OnFirstFrame()
    {
        if (FindCamera() is not { } camera)
            return;

        // Noted even if nothing is applied below, so that OnFrame then waits for a change from
        // this shape.
        currentratio = camera.Aspect;
        if (isPlayOnStart && !isMoviePoint)
            AutoScaleToCurrentRatio();
    }

    protected override void OnFrame()
    {
        if (!_followsWindow || FindCamera() is not { } camera || camera.Aspect == currentratio)
            return;

        currentratio = camera.Aspect;
        UpdateAutoScaler(currentratio);
    }

    public void AutoScaleToCurrentRatio()
    {
        if (FindCamera() is not { } camera)
            return;

        UpdateAutoScaler(camera.Aspect);
        Tell("установлены", camera.Aspect);
    }

    public void AddRatioStats()
    {
        if (FindCamera() is not { } camera)
            return;

        CameraAspectRatioStats now = new(camera);
        // Compared exactly: the same aspect replaces its entry, while the slightest difference
        // adds a new one.
        int known = cameraAspectRatioStats.FindIndex(stats => stats.aspectRatio == now.aspectRatio);
        if (known < 0)
            cameraAspectRatioStats.Add(now);
        else
            cameraAspectRatioStats[known] = now;
        Tell(known < 0 ? "добавлены" : "обновлены", now.aspectRatio);
    }

    public void UpdateAutoScaler(float c)
    {
        // With an empty table Choose returns a framing of aspect 0; applying it would throw the
        // camera to the zero point and drop its rotation.
        if (FindCamera() is { } camera && Choose(camera, c) is { aspectRatio: not 0 } stats)
            UpdateAllStats(stats);
    }

    public void UpdateAllStats(CameraAspectRatioStats cars)
    {
        if (FindCamera() is not { } camera)
            return;

        current_Cars = cars;
        camera.Owner.Position = cars.mainCamera_pos;
        camera.Owner.SetRotation(cars.mainCameraRotation);

        // A view without height shows nothing, and places on the screen would mean nothing.
        if (cars.mainCamera_scale <= 0)
            return;
        if (_isPerspectiveCamera)
            camera.Lens = cars.mainCamera_scale;
        else
            camera.Size = cars.mainCamera_scale;
    }

    /// <summary>The framing for the window of now; nothing moves.</summary>
    public CameraAspectRatioStats GetMovieAspectRatioStats() =>
        FindCamera() is { } camera ? Choose(camera, camera.Aspect) : new CameraAspectRatioStats();

    /// <summary>
    /// The zero point if there is no camera or no framing to choose, so a caller cannot tell that
    /// from a framing placed there.
    /// </summary>
    public Vector3 GetMoviePoint() => GetMovieAspectRatioStats().mainCamera_pos;

    public float GetMovieSize() => GetMovieAspectRatioStats().mainCamera_scale;

    /// <summary>
    /// Looks for the main camera again once the one held is gone, and remembers what it finds, so
    /// each use must come through here rather than read _camera.
    /// </summary>
    private Camera? FindCamera() => _camera = _camera.Alive() ?? Camera.Main;

    private CameraAspectRatioStats Choose(Camera camera, float c)
    {
        CameraAspectRatioStats? nearest = null;
        float best = Farthest;
        foreach (CameraAspectRatioStats stats in cameraAspectRatioStats)
        {
            if (stats.aspectRatio == c)
                return stats;

            float distance = Math.Abs(camera.Aspect - stats.aspectRatio);
            // At aspect 1.6, framings for 1.33 and 1.78 lie 0.27 and 0.18 away, so the second is
            // taken. Of two equally near ones the earlier in the table stays.
            if (distance < best)
                (nearest, best) = (stats, distance);
        }

        return nearest ?? new CameraAspectRatioStats();
    }

    private void Tell(string what, float aspect) =>
        Log.Write($"IAS Camera [ {moviePointName} ] {what} параметры аспекта :{aspect}", this);
}
