using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>A pearl flies out of its shell, shows itself, and becomes coins in the purse.</summary>
public sealed partial class GameViewGenerator
{
    private const int PearlWorth = 10;
    private const float Flight = 0.2f, Showing = 1, Beat = 0.25f;

    internal Area pearl = null!, goldCounter = null!;
    internal SoundClip? _pearlSound;
    private int _pearls;

    private void ShowPearl(Vector3 shell)
    {
        // One is enough for a voyage: no shell comes again.
        allMonsters = [.. allMonsters.Except(shells)];
        if (_pearlSound is not null)
            AudioController.PlaySound(_pearlSound, StreamGroup.FX, SceneCoin.Volume);
        SceneObject shown = pearl.Owner;
        shown.KillTweens();
        shown.Active = true;
        shown.Place = shown.FromPicture(cam.ToWorld(cam.ToScreen(shell)));
        shown.LocalScale = Vector3.Zero;
        shown.ScaleTo(1, Flight).OnComplete(() => shown.ScaleTo(1.5f, Beat).Eased(Ease.Linear).Loops(2, LoopKind.BackAndForth));
        pearl.SpotTo(Vector2.Zero, Flight).Eased(Ease.Linear);

        // Found is found, also by a child that goes home while it still shines.
        _pearls++;
        BalanceManager.SaveBalanceGlobal(_pearls * PearlWorth);
        this.Wait(Showing, Collect);
    }

    private void Collect()
    {
        SceneObject shown = pearl.Owner;
        shown.ScaleTo(0, Flight).Eased(Ease.Linear);
        shown.MoveTo(goldCounter.Owner.Place, Flight).Eased(Ease.Linear).OnComplete(() =>
        {
            shown.Active = false;
            PayPearls();
            goldCounter.Owner.ScaleTo(1.4f, Flight).Eased(Ease.Linear).Loops(2, LoopKind.BackAndForth);
        });
    }

    /// <summary>Also for one that still flies when the player leaves.</summary>
    private void PayPearls()
    {
        int worth = _pearls * PearlWorth;
        _pearls = 0;
        if (worth > 0)
            BalanceManager.AddBalance(worth);
    }
}
