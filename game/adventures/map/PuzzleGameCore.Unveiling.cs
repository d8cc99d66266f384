/*
 * Runs the opening as a chain in which each step starts the next by its ending: the panels slide
 * apart, the scroll unrolls, and then the map replaces it and the puzzle begins.
 */
namespace Leaflock.Game.MapPuzzle;

/// <summary>How the map comes to light.</summary>
public sealed partial class PuzzleGameCore
{
    private const float Apart = 8.6f, Parting = 1;

    /// <summary>The scroll that unrolls, with the map's picture on it.</summary>
    internal Puppet mapSkeleton = null!;
    internal string scrollAnimation = "unroll";
    internal SceneObject map_visual = null!;
    internal SceneObject leftWoodPanel = null!, righttWoodPanel = null!;
    internal SoundClip? _panelSound, _scrollSound;

    private void Unveil()
    {
        map_visual.Active = false;
        mapSkeleton.Owner.Active = false;
        AudioController.PlayOnce(_panelSound);
        righttWoodPanel.MoveXTo(Apart, Parting).Eased(Ease.BounceOut);
        // Both panels take equally long, so only one of them carries the chain on.
        leftWoodPanel.MoveXTo(-Apart, Parting).Eased(Ease.BounceOut).OnComplete(Unroll);
    }

    private void Unroll()
    {
        mapSkeleton.Owner.Active = true;
        // ShowMap takes itself off again, so a later ending of the puppet can't start the game
        // twice.
        mapSkeleton.OnEnded += ShowMap;
        mapSkeleton.Play(0, scrollAnimation, fade: 0);
        AudioController.PlayOnce(_scrollSound);
    }

    private void ShowMap(int track, string motion)
    {
        mapSkeleton.OnEnded -= ShowMap;
        mapSkeleton.Owner.Active = false;
        map_visual.Active = true;
        StartPuzzleGame();
    }
}
