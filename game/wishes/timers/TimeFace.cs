using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>What all rings over busy people and running jobs do: they pop up, tell how much time is left, and shrink away.</summary>
public static class TimeFace
{
    private static Dictionary<int, string>? _texts;

    /// <summary>From its present size to full size, along a curve.</summary>
    public static IEnumerator IeGrow(this SceneObject face, float speed, Curve curve)
    {
        for (float size = face.LocalScale.X; size < 1;)
        {
            size += speed * Stage.Current.Clock.Delta;
            face.LocalScale = new Vector3(curve.At(Math.Min(size, 1)));
            yield return null;
        }

        face.LocalScale = Vector3.One;
    }

    public static IEnumerator IeShrink(this SceneObject face, float speed)
    {
        while (face.LocalScale.X > 0)
        {
            face.LocalScale = new Vector3(Math.Max(0, face.LocalScale.X - speed * Stage.Current.Clock.Delta));
            yield return null;
        }
    }

    /// <summary>Each frame: whole minutes and seconds, and the share that is left.</summary>
    public static void ShowTimeOf(WishBase wish, Label text, Image ring)
    {
        float left = wish.GetLeftTime;
        ring.FillAmount = wish.TimerMaxValue > 0 ? left / wish.TimerMaxValue : 0;
        text.Text = TextOf((int)left);
    }

    /// <summary>Kept, since six people would need six new ones every second.</summary>
    private static string TextOf(int seconds)
    {
        _texts ??= [];
        if (!_texts.TryGetValue(seconds, out string? text))
            _texts[seconds] = text = string.Create(CultureInfo.InvariantCulture, $"{seconds / 60}:{seconds % 60}");
        return text;
    }
}
