/*
 * Grows a bowl from nothing when it is enabled, and makes it nod when its food is picked.
 */
namespace Leaflock.Game.Dolphins;

/// <summary>A bowl that is put on the jetty when somebody wants what is in it.</summary>
public sealed class ContainsFood : Component
{
    private const float Appearing = 0.35f, Nod = 0.1f;

    internal FoodContainer.FoodType _foodType;
    internal FoodContainer _food = null!;
    private System.Numerics.Vector3 _size;

    public FoodContainer.FoodType FoodT => _foodType;

    /// <summary>
    /// Taken before any growing, as the size to return to.
    /// </summary>
    protected override void OnInitialized() => _size = Owner.LocalScale;

    protected override void OnEnabled()
    {
        _food.OnPick += Answer;
        Owner.ScaleTo(0, Appearing).From().Eased(Ease.BackOut);
    }

    protected override void OnDisabled() => _food.OnPick -= Answer;

    private void Answer(FoodContainer.FoodType kind)
    {
        // A pick can come while the bowl still grows or nods. Without the stop and the reset, the
        // new nod would start from a size in between.
        Owner.KillTweens();
        Owner.LocalScale = _size;
        Owner.ScaleTo(_size * 1.08f, Nod).Loops(2, LoopKind.BackAndForth);
    }
}
