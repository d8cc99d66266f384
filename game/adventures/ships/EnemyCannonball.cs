using System.Numerics;

namespace Leaflock.Game.ShipsFight;

/// <summary>A ball of wool on its way to the heroes. A tap unravels it in the air; otherwise it splashes down.</summary>
public sealed class EnemyCannonball : Component, IPointerDown
{
    private const float Flight = 2, Height = 1, Sinking = 0.2f;

    /// <summary>One that is tapped right before its gun bursts at a size that can be seen.</summary>
    private const float SmallestBurst = 0.7f;

    internal Puppet fruitSkeleton = null!;
    internal SkinData[] possibleSkins = [];
    internal string calmAnimation = "calm", explosionAnimation = "burst";

    /// <summary>As large for a finger when the ball is still far away.</summary>
    internal Collider hitBox = null!;

    /// <summary>What grows on the way.</summary>
    internal SceneObject _picture = null!;
    internal Particles splashEffect = null!;
    internal Particles? _fluff;

    /// <summary>They take the wool's colour.</summary>
    internal Particles[] colorHolders = [];
    internal SoundClip? _hitSound, _tapSound;
    internal SoundClip[] _shotSound = [];
    internal Vector2 returnPosition;
    internal bool isInteractive;
    internal SkinData? curSkin;

    /// <summary>It has landed.</summary>
    public event Action? OnHit;

    /// <summary>The player burst it.</summary>
    public event Action? OnTap;

    public void Launch(Vector2 point)
    {
        if (_shotSound.Length > 0)
            AudioController.PlaySound(Utils.GetRandomElement(_shotSound));
        GenerateNewBall(point);
        _picture.LocalScale = Vector3.Zero;
        _picture.ScaleTo(1, Flight).Eased(Ease.Linear);
        Owner.JumpTo(new Vector2(Dice.Range(-4, 4), Dice.Range(0, 3)), Height, 1, Flight).OnComplete(() => Explosion(byPlayer: false));
    }

    public void GenerateNewBall(Vector2 point)
    {
        isInteractive = true;
        hitBox.Enabled = true;
        Owner.Position = new Vector3(point, 0);
        Owner.Active = true;
        returnPosition = point;
        curSkin = Utils.GetRandomElement(possibleSkins);
        fruitSkeleton.SetSkin(curSkin.GetCalmSkin);
        fruitSkeleton.Play(0, calmAnimation, loop: true, fade: 0);
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (!isInteractive || TutorialShipFight.Instance is not { IsStartTutorial: true })
            return;

        PlayerShip.instance.Alive()?.AddPoints();
        Explosion(byPlayer: true);
    }

    /// <summary>A burst ball stays where it is, with nothing left to see; the next shot takes another one.</summary>
    public void Explosion(bool byPlayer)
    {
        isInteractive = false;
        hitBox.Enabled = false;
        ClearTweens();
        fruitSkeleton.SetSkin(curSkin!.GetExplosionSkin);
        fruitSkeleton.Play(0, explosionAnimation, fade: 0);
        _picture.LocalScale = new Vector3(Math.Max(SmallestBurst, _picture.LocalScale.X));
        if (!byPlayer)
        {
            _picture.ScaleTo(0, Sinking).Delay(Sinking).Eased(Ease.QuadIn);
            OnHit?.Invoke();
            AudioController.PlayOnce(_hitSound);
            Splash(curSkin.GetSplashColor);
            return;
        }

        AudioController.PlayOnce(_tapSound);
        _fluff?.Play();
        OnTap?.Invoke();
    }

    public void Splash(Color color)
    {
        foreach (Particles wool in colorHolders)
        {
            wool.Tint = color;
            wool.Play();
        }

        splashEffect.Play();
        this.Wait(splashEffect.Life.Max, () =>
        {
            _picture.LocalScale = Vector3.Zero;
            Owner.Position = new Vector3(returnPosition, 0);
            Owner.Active = false;
        });
    }

    public void ClearTweens()
    {
        Owner.KillTweens();
        _picture.KillTweens();
    }

    /// <summary>One kind of wool, whole and unravelled.</summary>
    public sealed class SkinData
    {
        internal string calmSkin = "", explsionSkin = "";
        internal Color splashColor = Color.White;

        public string GetCalmSkin => calmSkin;
        public string GetExplosionSkin => explsionSkin;
        public Color GetSplashColor => splashColor;
    }
}
