namespace Leaflock.Game;

/// <summary>Leads out of the shop into the house. What was paid for comes along.</summary>
public sealed class UIShopSceneButtonBackHome : UIButtonBase
{
    internal Particles? _particleSystem;

    public override void ButtonPressed() => SceneLoader.GoTo(Scenes.HouseInside);

    public void PLayParticle()
    {
        if (_particleSystem is null)
            return;

        _particleSystem.Owner.Active = true;
        _particleSystem.Play();
    }
}
