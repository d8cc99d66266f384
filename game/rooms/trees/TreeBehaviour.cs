using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A tree that can be sawn down, step by step.</summary>
public sealed class TreeBehaviour : Component
{
    private const float SquashTime = 0.1f;
    private static readonly Vector2[] _squashes = [new(1.05f, 0.95f), new(0.88f, 1.12f), new(1.07f, 0.92f), new(0.94f, 1.05f)];

    /// <summary>From the standing tree to the stump.</summary>
    internal List<Picture> _statesVisualSprites = [];
    internal Sprite _treeSpriteRenderer = null!;

    /// <summary>What is left of the crown flies about.</summary>
    internal Particles? _leaves;

    /// <summary>Where people saw. Nobody does at a stump.</summary>
    internal WishDragZone? _circle;

    /// <summary>Still to come.</summary>
    private Queue<Picture> _treeSpritesQueue = new();
    private Routine? _changeSpriteAwaiter;
    private Sequence? _funTouchSequence;
    private Vector3 _startScale;

    protected override void OnInitialized()
    {
        _startScale = _treeSpriteRenderer.Owner.LocalScale;
        _treeSpritesQueue = new Queue<Picture>(_statesVisualSprites);
        ShowNext();
    }

    protected override void OnFirstFrame() => CheckIfIfAlreadyCut();

    /// <summary>A short squash. Touched again, it begins anew from where it is.</summary>
    public void ResponseToClick()
    {
        SceneObject tree = _treeSpriteRenderer.Owner;
        _funTouchSequence.KillIfValid();
        _funTouchSequence = new Sequence(Owner);
        foreach (Vector2 squash in _squashes)
            _funTouchSequence.Then(tree.ScaleTo(_startScale * new Vector3(squash, 1), SquashTime));
        _funTouchSequence.Then(tree.ScaleTo(_startScale.X, SquashTime));
        _funTouchSequence.OnComplete(ResetToBaseScale);
    }

    /// <summary>After half of the delay it looks a step further gone. Only a finished cut leaves a stump.</summary>
    public void SwitchSpriteStateDuringCut(float delay)
    {
        if (_treeSpritesQueue.Count > 1)
            _changeSpriteAwaiter = Run(DelayBeforeChangeOfSprite(delay));
    }

    public void StopCutProcess() => Stop(_changeSpriteAwaiter);

    /// <summary>A stump from now on, also in the next game.</summary>
    public void SaveAsCut()
    {
        if (_treeSpritesQueue.Count > 0)
        {
            Owner.GetAbove<ThingSounds>()?.Call("fall");
            _leaves?.Play();
        }

        SetLastSpriteAndClearCollection();
        TreeCutService.Instance?.SaveTreeWasCut(Owner.Position);
    }

    private void CheckIfIfAlreadyCut()
    {
        if (TreeCutService.Instance?.CheckIfIsCut(Owner.Position) == true)
            SetLastSpriteAndClearCollection();
    }

    private void SetLastSpriteAndClearCollection()
    {
        if (_treeSpritesQueue.Count > 0)
            _treeSpriteRenderer.Picture = _treeSpritesQueue.Last();
        _treeSpritesQueue.Clear();
        _circle?.AddBlocker(Owner, "a stump");
    }

    private IEnumerator DelayBeforeChangeOfSprite(float delay)
    {
        yield return Wait.Seconds(delay * 0.5f);
        ShowNext();
    }

    private void ShowNext()
    {
        if (_treeSpritesQueue.TryDequeue(out Picture? next))
            _treeSpriteRenderer.Picture = next;
    }

    private void ResetToBaseScale() => Owner.LocalScale = _startScale;
}
