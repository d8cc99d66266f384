using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

/// <summary>The house as it is played: the family follows its own wishes.</summary>
internal static class RealHouse
{
    public static void Measure()
    {
        using GameWindow window = new(title: null, 1280, 800) { IsPatient = true };
        Stage stage = Open(window);
        stage.Screen = new ListOnly(window);
        for (int i = 0; i < 7; i++)
            FrameTimes.Measure(stage);
        Console.WriteLine($"  after a minute: {FrameTimes.Measure(stage)}");
        Close(stage);
    }

    /// <summary>Starts the game's services and goes straight into the house.</summary>
    public static Stage Open(GameWindow window, int quality = int.MaxValue)
    {
        Stage stage = new(seed: 1);
        stage.Quality.Use(quality, paintsAnew: true);
        window.Connect(stage);
        stage.Begin("", GameContent.BeforeFirstScene, GameContent.AfterFirstScene);
        Variant.Begin();
        stage.Frame(0);
        AfterStory.Begin();
        SceneLoading house = stage.Load(HouseInside.Scene);
        while (house.IsGoing)
            stage.Frame(0);
        stage.Frame(0);
        return stage;
    }

    /// <summary>The next house would take this one's services for its own, and stay empty.</summary>
    public static void Close(Stage stage)
    {
        stage.Quit();
        stage.Frame(0);
    }
}
