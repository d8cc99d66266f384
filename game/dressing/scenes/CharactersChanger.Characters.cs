/*
 * Moves one character between his waiting place and the front, and plays his animations. Show and
 * Hide both send him over pathPoint through Go and leave size, order and view to Stand; way and
 * growth have a tween each, so that a new call replaces the running one. DressReactionAnimation
 * holds the animations for one kind of clothes, one of which is drawn by chance when something of
 * that kind is put on.
 */
using System.Numerics;

namespace Leaflock.Game.DressingUpScene;

public sealed partial class CharactersChanger
{
    /// <summary>One of them, with his place for waiting and his way to the front.</summary>
    public sealed class SwitchCharacter
    {
        private const int Body = 0;

        internal SceneObject hidePoint = null!;
        internal SceneObject pathPoint = null!;
        internal AppereanceCharacter charcterSkeleton = null!;
        internal DressReactionAnimation[] _dressReactionAnimations = [];
        internal string onChangeAnimation = "joy-cheer+mood-happy";
        internal string idleAnimation = "Idle+mood-happy";
        private FigurePuppet? skeleton;
        private Tween? _way, _growth;

        public AppereanceCharacter GetCharacter => charcterSkeleton;

        /// <summary>
        /// Fetched on first use and then kept, so a charcterSkeleton set after that is not noticed
        /// here.
        /// </summary>
        private FigurePuppet Skeleton => skeleton ??= charcterSkeleton.GetCharacterSkeleton;

        public void Show(Vector2 showPoint, float duration, Color color, Standing? standing = null)
        {
            charcterSkeleton.Owner.Active = true;
            Cheer();
            Go([pathPoint.Place, showPoint], duration, color, curved: true);
            Stand(standing, duration);
        }

        public void Cheer()
        {
            Skeleton.Play(Body, onChangeAnimation);
            Skeleton.Queue(Body, idleAnimation, loop: true);
        }

        /// <summary>Stays in sight.</summary>
        public void Hide(float duration, Color color, Standing? standing = null)
        {
            charcterSkeleton.Owner.Active = true;
            Go([pathPoint.Place, hidePoint.Place], duration, color, curved: false);
            Stand(standing, duration);
        }

        /// <summary>
        /// A kind without an entry brings no reaction, and the animation that is playing goes on.
        /// </summary>
        public void PlayCheckAnimation(ClothTypes type) => GetDressReaction(type)?.PlayReaction(Skeleton, idleAnimation);

        public DressReactionAnimation? GetDressReaction(ClothTypes type) =>
            Array.Find(_dressReactionAnimations, reaction => reaction.GetClothType == type);

        private void Go(Vector2[] way, float duration, Color color, bool curved)
        {
            // Called back on the way, he would be drawn to both places.
            _way?.Kill();
            _way = charcterSkeleton.Owner.MoveAlong(way, duration, curved).Eased(Ease.Linear).OnComplete(() => Skeleton.Figure.Tint = color);
        }

        private void Stand(Standing? standing, float duration)
        {
            // Without a standing, a running twirl and an earlier growth go on too.
            if (standing is not { } how)
                return;

            SceneObject owner = charcterSkeleton.Owner;
            owner.Get<Twirl>()?.End();
            (Skeleton.Figure.Order, Skeleton.Rig.View) = (how.Order, how.View);
            Vector3 now = owner.LocalScale;
            // Only the sign of Size turns him, and at once; the tween changes just the size. With
            // Size -0.8 and a scale of 1, side is -1, X jumps to -1 and then goes to -0.8 while Y
            // goes to 0.8. Left to the tween, X would pass through 0 and he would look flat on the
            // way.
            int side = Math.Sign(how.Size);
            owner.LocalScale = now with { X = Math.Abs(now.X) * side };
            owner.Get<LetterFlipper>()?.FlipLetter(side);
            _growth?.Kill();
            _growth = owner.ScaleTo(new Vector3(how.Size, Math.Abs(how.Size), 1), duration).Eased(Ease.Linear);
        }
    }

    /// <summary>How somebody shows that he likes a kind of clothes.</summary>
    public sealed class DressReactionAnimation(ClothTypes clothType, params string[] animations)
    {
        internal ClothTypes _clothType = clothType;
        internal string[] _animations = animations;

        public ClothTypes GetClothType => _clothType;

        public void PlayReaction(Puppet skeleton, string idleAnimation)
        {
            // Needs at least one animation, as an empty array has nothing to index.
            skeleton.Play(0, _animations[Dice.Range(0, _animations.Length)]);
            skeleton.Queue(0, idleAnimation, loop: true);
        }
    }
}
