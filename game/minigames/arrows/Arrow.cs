using System.Collections;
using System.Numerics;

namespace Leaflock.Game.ArrowWheel;

/// <summary>An arrow with a suction cup: it waits at its player's side, flies, and sticks or bounces off.</summary>
public sealed class Arrow : Component
{
    private const float ReadyTime = 0.15f, HiddenY = 50;
    private const float NodWay = 0.4f, NodTime = 0.3f;
    private const float BounceTime = 0.1f, Bounce = 0.3f, TurnTime = 1, FallTime = 0.9f, Fall = 20;

    internal float _speed;
    internal Particles? _pfxOnHit;
    internal Particles? _pfxOnFail;
    private ArrowThrowerPlayer _currentPlayer = null!;
    private ArrowCircle _arrowCircle = null!;
    private SceneObject _home = null!;

    public float angleOnCircle { get; private set; }

    public bool ReadyToLaunch { get; internal set; }

    /// <summary>It has fallen and can be thrown again.</summary>
    public bool CanBeRespawned { get; private set; }

    /// <summary>Half the room that it takes on the wheel, in degrees.</summary>
    public float angleSize { get; init; }

    public ArrowThrowerPlayer player => _currentPlayer;

    public bool isFirstPlayer => _currentPlayer.isFirst;

    /// <summary>1 to the right, where player 1 throws.</summary>
    private int Side => isFirstPlayer ? 1 : -1;

    public void Initialize(ArrowThrowerPlayer player, ArrowCircle circle)
    {
        (_currentPlayer, _arrowCircle) = (player, circle);
        (ReadyToLaunch, CanBeRespawned) = (false, false);
    }

    public void MoveToStarPosition(float x) => Owner.MoveTo(new Vector2(x, 0), ReadyTime).OnComplete(() => ReadyToLaunch = true);

    /// <summary>It isn't time: the arrow would like to, but stays.</summary>
    public void Nod()
    {
        // To its end first: it would remember where it just was as its place.
        Owner.KillTweens(complete: true);
        Owner.PunchPlace(new Vector2(NodWay * Side, 0), NodTime, swings: 4);
    }

    public void Launch()
    {
        Owner.KillTweens(complete: true);
        ReadyToLaunch = false;
        Run(IeFly());
    }

    public void PlaceOnCircle(float angle)
    {
        angleOnCircle = angle;
        Owner.SetParent(_arrowCircle.Owner);
    }

    public void HideArrow()
    {
        (ReadyToLaunch, CanBeRespawned) = (false, false);
        Owner.SetParent(_home);
        Owner.Place = new Vector2(0, HiddenY);
    }

    protected override void OnInitialized() => _home = Owner.Parent!;

    private IEnumerator IeFly()
    {
        // Counted along its own way: after a long frame it may already be beyond the wheel's middle.
        float target = -_arrowCircle.radius;
        float way;
        do
        {
            yield return Wait.EndOfFrame;
            way = Math.Min(Owner.Place.X * Side + Clock.Delta * _speed, target);
            Owner.Place = Owner.Place with { X = way * Side };
        }
        while (way < target);

        if (_arrowCircle.TryToHitCircle(this))
        {
            _pfxOnHit?.Play();
            MiniGameSoundProvider.Play(static sounds => sounds.BallHit);
            yield break;
        }

        _pfxOnFail?.Play();
        MiniGameSoundProvider.Play(static sounds => sounds.CardSelectFail);
        yield return IeFall();
    }

    private IEnumerator IeFall()
    {
        yield return null;
        Owner.TurnTo(Owner.WorldAngle + 90 * Side, TurnTime).Eased(Ease.ExpoOut);
        Owner.MoveTo(Owner.Place - new Vector2(Bounce * Side, 0), BounceTime).Eased(Ease.ElasticIn);
        yield return MonoExtensions.GetWait(BounceTime);
        Owner.MoveTo(Owner.Place - new Vector2(0, Fall), FallTime).Eased(Ease.ExpoIn);
        yield return MonoExtensions.GetWait(FallTime);

        CanBeRespawned = true;
        Owner.Active = false;
    }
}
