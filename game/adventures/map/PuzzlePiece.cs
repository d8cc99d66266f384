using System.Numerics;

namespace Leaflock.Game.MapPuzzle;

public sealed partial class PuzzleGameCore
{
    /// <summary>One slot of the map, and what is seen in it.</summary>
    public sealed class PuzzlePiece
    {
        private const float Sliding = 0.12f, Squash = 0.94f, Squashing = 0.1f;

        /// <summary>Shown while the slot is empty.</summary>
        internal SceneObject mask = null!;

        /// <summary>Shown while somebody carries the piece for it; lies in the middle of the slot.</summary>
        internal SceneObject hint = null!;

        /// <summary>The piece as it lies in the finished map.</summary>
        internal SceneObject _picture = null!;

        public bool IsComplete { get; set; }

        public void HintSetActive(bool isShown) => hint.Active = isShown;

        public void MaskSetActive(bool isShown) => mask.Active = isShown;

        public Vector3 GetPosition() => hint.Position;

        /// <summary>From where the finger left it; then it is pressed flat.</summary>
        internal void LayDown(Vector2 from)
        {
            _picture.Active = true;
            _picture.Place = from;
            new Sequence(_picture).Then(_picture.MoveTo(hint.Place, Sliding)).Then(_picture.ScaleTo(Squash, Squashing)).Then(_picture.ScaleTo(1, Squashing));
        }
    }
}
