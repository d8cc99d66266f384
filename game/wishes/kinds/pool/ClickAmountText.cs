/*
 * Lets a number rise from a parent object and fade, and can be used again and again. PrepareText
 * claims and fills it, LaunchShowSequence animates it and sets it free; a caller should pick one
 * whose IsFree is true.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A number that rises from a tapped toy: how often it still wants to be tapped.</summary>
public sealed class ClickAmountText : Component
{
    /// <summary>In the space of whatever it rises from.</summary>
    private const float YValueMoveOffset = 5;

    private const float AnimationDuration = 0.55f, PunchTime = 0.2f;

    internal Label _text = null!;
    internal SceneObject _transform = null!;
    private readonly Vector3 _localPosition = new(0, -0.96f, 0);
    private readonly Vector3 _punchScaleVector = new(0.2f);

    public bool IsFree { get; private set; } = true;

    protected override void OnConfigure()
    {
        _transform ??= Owner;
        _text ??= Owner.GetBelow<Label>(alsoInactive: true)!;
    }

    public void PrepareText(int amount, SceneObject parent)
    {
        IsFree = false;
        _transform.Active = true;
        _transform.SetParent(parent);
        _transform.LocalPosition = _localPosition;
        // The last run faded the tint to 0, so a reused text would stay invisible without this.
        _text.Tint = Color.White;
        _text.Text = $"{amount}";
    }

    /// <summary>
    /// Lasts 0.2 + 0.55 = 0.75 seconds: first the punch, then the rise from -0.96 to 4.04 together
    /// with the fade.
    /// </summary>
    public void LaunchShowSequence() => new Sequence(Owner)
        .Then(_transform.PunchScale(_punchScaleVector, PunchTime))
        .Then(_transform.MoveYTo(_localPosition.Y + YValueMoveOffset, AnimationDuration, local: true)).With(_text.FadeTo(0, AnimationDuration))
        .OnComplete(() =>
        {
            _transform.Active = false;
            IsFree = true;
        });

    public void AnimateAppear(int amount, SceneObject parent)
    {
        PrepareText(amount, parent);
        LaunchShowSequence();
    }
}
