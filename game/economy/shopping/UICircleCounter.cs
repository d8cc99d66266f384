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

    public void Refresh() => Refresh(Owner, _countText);

    internal static void Refresh(SceneObject circle, Label text)
    {
        int open = ShoppingMissionBufferController.Instance.Missions.Count(static mission => !mission.IsMissionCompleted());
        text.Text = open.ToString(CultureInfo.InvariantCulture);
        if (open == 0)
        {
            circle.KillTweens();
            circle.LocalScale = Vector3.Zero;
        }
        else if (circle.LocalScale.X == 0)
        {
            circle.ScaleTo(1, 1).Eased(Ease.ElasticOut);
        }
    }

    private void Refresh(ShoppingMissionSO mission) => Refresh();
}
