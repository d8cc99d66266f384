namespace Leaflock.Game;

/// <summary>
/// What somebody eats from a table. The hand takes it and puts it back as the motion says. Nobody else gets it until the end.
/// </summary>
public sealed class Meal
{
    private readonly LocationPerson _person;
    private readonly CharacterAnimations _heard;
    private readonly FoodOnTable _food;
    private ItemHolder? _currentItemHolder;

    public Meal(LocationPerson person, FoodOnTable food)
    {
        (_person, _food, _heard) = (person, food, person.Character.CharacterAnimations);
        food.GetFood();
        _heard.OnAnimationEvent += CharacterAnimations_OnAnimationEvent;
    }

    /// <summary>Back onto the table, for others.</summary>
    public void End()
    {
        _heard.OnAnimationEvent -= CharacterAnimations_OnAnimationEvent;
        Untake();
        _food.SetFoodFree();
    }

    private void CharacterAnimations_OnAnimationEvent(AnimEventType type)
    {
        Log.Write("CharacterAnimations_OnAnimationEvent", _person);
        if (type == AnimEventType.PropsMinus)
            Untake();
        if (type != AnimEventType.PropsPlus || !_food.IsAlive())
            return;

        _currentItemHolder = _person.Character.GetItemHolder(ItemHolderType.LeftHand);
        _currentItemHolder?.Take(_food);
    }

    private void Untake()
    {
        _currentItemHolder?.Untake();
        _currentItemHolder = null;
    }
}
