/*
 * Moves, resizes and dims with tweens of FadeTime that start from the present value, so an
 * interrupted change goes on without a jump. ShowEndScreen runs after the last film, HideEndScreen
 * on a restart.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>While a film runs, one button waits in the corner; at the end two large ones lie in the middle.</summary>
public sealed partial class VideoPlayback
{
    private const float middleSize = 150, normalSize = 100;
    /// <summary>
    /// _middle is used as a LocalPosition and _corner as a Spot, so the two can't be exchanged.
    /// </summary>
    private static readonly Vector3 _middle = new(100, 0, 0), _corner = new(-55, -55, 0);

    private void ShowEndScreen()
    {
        // Ends tweens still running, which would write to the same buttons and tint.
        StopAll();
        Dim(fadeAplha);
        Move(skipBtnRect.Owner.LocalPosition, _middle, place => skipBtnRect.Owner.LocalPosition = place);
        Resize(skipBtnRect, middleSize);
        Resize(restartBtnRect, middleSize);
    }

    private void HideEndScreen()
    {
        Dim(0);
        Move(new Vector3(skipBtnRect.Spot, 0), _corner, place => skipBtnRect.Spot = new Vector2(place.X, place.Y));
        Resize(skipBtnRect, normalSize);
        // Size 0 is what hides the restart button while a film runs.
        Resize(restartBtnRect, 0);
    }

    private void Dim(float alpha) =>
        Run(new DoSmoothInstruction(fadeImage.Tint.A, alpha, FadeTime, value => fadeImage.Tint = fadeImage.Tint.Fade(value)));

    private void Resize(Area button, float size) =>
        Move(new Vector3(button.Size, 0), new Vector3(size, size, 0), now => button.Size = new Vector2(now.X, now.Y));

    private void Move(Vector3 from, Vector3 to, Action<Vector3> change) => Run(new DoSmoothInstruction(from, to, FadeTime, change));
}
