using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where people and the view go in the story, in cells.</summary>
internal static class StoryPlaces
{
    public static SceneObject At(string name, float x, float y)
    {
        Vector2 place = HousePlan.ToWorld(x, y);
        return new SceneObject(name, place.X, place.Y);
    }

    public static SceneObject View(string name, float x, float y, float size)
    {
        SceneObject view = At(name, x, y);
        view.Components.Add(new CamParam { _ortoSize = size });
        return view;
    }
}
