using Leaflock.Content;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The row of buttons at the lower edge of a gallery.</summary>
internal static class LowerRow
{
    private const float Step = 100;

    public static SceneObject Button(int place, string picture, Action click) =>
        Ui.Button("Show " + picture, "button-" + picture, Area.At(0, 0, 64 + place * Step, 64, 88, 93), click);
}
