using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Places for a camera that tells a story.</summary>
internal static class StoryShots
{
    /// <param name="parent">Where the cells are counted from.</param>
    /// <param name="up">Units above the floor.</param>
    /// <param name="size">Half the height of the view.</param>
    /// <param name="width">What has to fit into narrow windows too.</param>
    public static CutSceneCameraData Make(SceneObject parent, float x, float y, float up, float size, float seconds, float width = 0)
    {
        CamParam station = new() { _ortoSize = size };
        Vector2 place = HousePlan.ToWorld(x, y) + new Vector2(0, up);
        SceneObject shot = new("Shot", place.X, place.Y) { Components = { station } };
        if (width > 0)
            shot.Components.Add(new Sprite { Size = new Vector2(width, 1), Enabled = false });
        parent.Children.Add(shot);
        return new CutSceneCameraData { CamParam = station, Duration = seconds, Ease = Ease.SineInOut };
    }
}
