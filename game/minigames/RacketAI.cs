using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The computer at a racket. It moves it once a frame, and strikes like everybody else: by meeting the ball.</summary>
public abstract class RacketAI : Component
{
    private const float NearEnough = 0.1f;

    /// <summary>From 0 to the game's hardest.</summary>
    public abstract void SetAiDifficulty(int level);

    public virtual void StartAI()
    {
        StopAll();
        Run(IePlay());
    }

    public virtual void StopAI() => StopAll();

    protected abstract void Play();

    /// <param name="speed">Units a second.</param>
    private protected void GoTo(Vector2 aim, float speed)
    {
        Vector2 way = aim - Owner.Place;
        float distance = way.Length(), step = speed * Clock.Delta;
        if (distance > NearEnough)
            Owner.Place = step < distance ? Owner.Place + way * (step / distance) : aim;
    }

    private IEnumerator IePlay()
    {
        while (true)
        {
            yield return Wait.EndOfFrame;
            Play();
        }
    }
}
