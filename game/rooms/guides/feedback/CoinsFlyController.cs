/*
 * Lets a number of coin pictures fly from a random spot in a circle to an end point, turning and
 * fading on the way. A shower is started directly by FlyCoinsStart or by the "coins" event of an
 * optional animator. IeShower then launches one IeFly per coin with short random pauses, so many
 * coins are in the air at once, and each flight destroys its own coin.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>A shower of coins. It is only to be looked at: nobody gets any.</summary>
public sealed class CoinsFlyController : Component
{
    /// <summary>On the time line of what brings the coins.</summary>
    public const string Event = "coins";
    private const float FlightTime = 0.5f, Rest = 0.01f, FastestTurn = 360;

    internal Area? startPointCircleArea;
    internal Area? endPoint;
    internal ITemplate<SceneObject>[] coinPrefabs = [];
    internal int numberCoinsSpawn = 50;
    /// <summary>
    /// A divisor, not a width: the start area's width divided by it is the radius, so 2 lets the
    /// circle span the full width.
    /// </summary>
    internal int randomWidthPosSpawn = 2;
    internal float minDelay = 0.01f;
    internal float maxDelay = 0.02f;
    internal float fadeInTime = 0.5f;
    internal float fadeOutTime = 0.5f;
    internal Animator? _bringer;

    protected override void OnEnabled()
    {
        if (_bringer is not null)
            _bringer.OnEvent += Answer;
    }

    protected override void OnFirstFrame()
    {
        if (startPointCircleArea is null || endPoint is null || coinPrefabs.Length == 0)
            Log.Error("Не всі необхідні поля заповнені в інспекторі.", this);
    }

    protected override void OnDisabled()
    {
        if (_bringer is not null)
            _bringer.OnEvent -= Answer;
    }

    public void FlyCoinsStart() => Run(IeShower());

    private void Answer(string timeLineEvent)
    {
        if (timeLineEvent == Event)
            FlyCoinsStart();
    }

    private IEnumerator IeShower()
    {
        // With 50 coins and pauses of 0.01 to 0.02 seconds a shower takes roughly half a second to
        // a second to launch.
        for (int i = 0; i < numberCoinsSpawn; i++)
        {
            Run(IeFly());
            // Flights are not waited for, only the pause between two starts.
            yield return Wait.Seconds(Dice.Range(minDelay, maxDelay));
        }
    }

    private IEnumerator IeFly()
    {
        float radius = startPointCircleArea!.Bounds.Width / randomWidthPosSpawn, turn = Dice.Range(-FastestTurn, FastestTurn);
        // The radius is measured in the area's own units, so it is scaled to the world before it
        // is added to the place.
        Vector2 start = startPointCircleArea.Owner.Place + startPointCircleArea.Owner.WorldScale.X * radius * InDisc();
        SceneObject coin = Utils.GetRandomElement(coinPrefabs).SpawnObject(Owner);
        coin.Place = start;
        Image picture = coin.Get<Image>()!;
        picture.Tint = picture.Tint.Fade(0);
        for (float time = 0; time < FlightTime; time += Clock.Delta)
        {
            coin.Place = Vector2.Lerp(start, endPoint!.Owner.Place, time / FlightTime);
            coin.Angle += turn * Clock.Delta;
            picture.Tint = picture.Tint with { A = AlphaAt(time, picture.Tint.A) };
            yield return null;
        }

        // The loop stops before the share of the way reaches 1, so the coin is put exactly on the
        // end point here.
        coin.Place = endPoint!.Owner.Place;
        yield return Wait.Seconds(Rest);
        coin.Destroy();
    }

    /// <summary>Going comes before coming where both would be.</summary>
    private float AlphaAt(float time, float now)
    {
        // With both fades and the flight at 0.5 seconds this holds from just after time 0: at 0.1
        // the alpha is 0.8, at 0.25 it is 0.5. A fadeOutTime of 0 never gets here during a flight,
        // so nothing is divided by zero.
        if (time > FlightTime - fadeOutTime)
            return Math.Clamp(1 - (time - (FlightTime - fadeOutTime)) / fadeOutTime, 0, 1);
        // Between the two fades the alpha stays as it is.
        return time < fadeInTime ? time / fadeInTime : now;
    }

    private static Vector2 InDisc()
    {
        float angle = Dice.Range(0, MathF.Tau);
        // The root spreads coins evenly over the disc: a quarter of them land within half the
        // radius, which is a quarter of the area. Without it they would crowd in the middle.
        return MathF.Sqrt(Dice.Share()) * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
    }
}
