/*
 * Forces a mission through from its card, using the item found above the button, and hides the
 * button on its first frame when debugging is off.
 */
namespace Leaflock.Game;

/// <summary>Lets testers finish a mission.</summary>
public sealed class DebugUIMissionsPanelItemForceExec : UIButtonBase
{
    internal UIMissionsPanelItemBase _uIMissionsPanelItemBase = null!;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _uIMissionsPanelItemBase ??= Owner.GetAbove<UIMissionsPanelItemBase>()!;
    }

    protected override void OnFirstFrame()
    {
        if (!Buffer.DebugEnabled)
            Owner.Active = false;
    }

    public override void ButtonPressed()
    {
        // A card without a mission, or with a dead instance, skips the call.
        _uIMissionsPanelItemBase.MissionSO?.MissionBaseInstance.Alive()?.ForceExecute();
        Log.Write("<color=magenta>ForceExecute</color>", this);
        DisableInteracteble(1);
    }
}
