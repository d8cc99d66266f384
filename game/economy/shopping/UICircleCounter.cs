/*
 * Recounts the uncompleted missions in the buffer on the first frame, whenever a mission is added
 * or the collection changes, and on request. Scale zero serves as the hidden state.
 */
using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Counts what the family has still to buy; with nothing to buy it isn't there.</summary>
public sealed class UICircleCounter : Component
{
    internal Label _countText = null!;

    protected override void OnEnabled()
    {
        ShoppingMissionBufferController.Instance.OnMissionAdded += Refresh;
        ShoppingMissionCollection.OnCollectionChanged += Refresh;
    }

    protected override void OnFirstFrame() => Refresh();

    protected override void OnDisabled()
    {
        ShoppingMissionBufferController.Instance.OnMissionAdded -= Refresh;
        ShoppingMissionCollection.OnCollectionChanged -= Refresh;
    }

    public void Refresh()
    {
        int open = ShoppingMissionBufferController.Instance.Missions.Count(static mission => !mission.IsMissionCompleted());
        _countText.Text = open.ToString(CultureInfo.InvariantCulture);
        if (open == 0)
        {
            // A growth still running would otherwise bring the circle back.
            Owner.KillTweens();
            Owner.LocalScale = Vector3.Zero;
        }
        else if (Owner.LocalScale.X == 0)
        {
            // Grows only out of hiding: from 0 to 1 open it pops up, from 1 to 2 just the number
            // changes.
            Owner.ScaleTo(1, 1).Eased(Ease.ElasticOut);
        }
    }

    private void Refresh(ShoppingMissionSO mission) => Refresh();
}
