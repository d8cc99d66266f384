using System.Collections;

namespace Leaflock.Game;

/// <summary>Makes whole floors and walls transparent.</summary>
public static class TilemapExtensions
{
    /// <summary>A routine for the caller to run.</summary>
    public static IEnumerator FadeTilemap(this TileMap tilemap, float alpha, float duration)
    {
        Color start = tilemap.Tint;
        for (float time = 0; time < duration; time += Stage.Current.Clock.Delta)
        {
            tilemap.Tint = start with { A = float.Lerp(start.A, alpha, Math.Clamp(time / duration, 0, 1)) };
            yield return null;
        }

        tilemap.Tint = tilemap.Tint with { A = alpha };
    }
}
