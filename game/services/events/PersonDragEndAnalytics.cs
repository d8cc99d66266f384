/*
 * Listens to a person's drag while the component is enabled and passes that person's character
 * type on to AwakeSceneAnalytics when a drag ends.
 */
namespace Leaflock.Game;

/// <summary>Tells whom the player has carried.</summary>
public sealed class PersonDragEndAnalytics : Component
{
    internal LocationPerson _locationPerson = null!;
    private MouseDrag? _drag;

    protected override void OnConfigure() => _locationPerson ??= Owner.Get<LocationPerson>()!;

    protected override void OnEnabled()
    {
        // Kept in a field so that OnDisabled detaches from the very object attached to here.
        _drag = _locationPerson.MouseDrag ?? _locationPerson.Owner.Get<MouseDrag>();
        if (_drag is not null)
            _drag.OnDragEnd += Send;
    }

    protected override void OnDisabled()
    {
        if (_drag is not null)
            _drag.OnDragEnd -= Send;
    }

    private void Send(MouseDrag drag, Collider[] hits) => AwakeSceneAnalytics.SendPersonDragMessage(_locationPerson.Character.CharacterType);
}
