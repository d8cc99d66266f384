/*
 * Assembles the opening scene from parts that other classes build. The flat is furnished from
 * FlatPlan, FlatScript adds the actors and the camera's shots, and the cot with the baby follows,
 * because it needs the variant's sounds. NewHouse then builds the second place and returns its own
 * state. Both halves share one camera, and the StateLauncher receives the two states with the flat
 * first and the tour second.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Base;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>How the story begins: an evening in the flat that has become too small, and the first look at the new house.</summary>
internal static class CutScene
{
    /// <summary>Behind and before the places that <see cref="CutSceneVariant"/> gives people.</summary>
    private const int Back = -10, Bed = -5, Middle = 0, Front = 20;

    private const float WayToNewHouse = 80;

    public static readonly Template<SceneObject> Scene = new("Scenes/CutScene", static () =>
    {
        CameraController camera = new();
        SceneObject scene = new("CutScene")
        {
            Components = { new AwakeSceneAnalytics(), new SwitchBackToScene { target_scene = Scenes.MainMenu }, new ResetMusicHouseInside { audioClipsName = ["Q&X Cafe Music 1"] } },
            Children = { new("Camera", 0.7f, -1.9f) { Components = { new Camera { Size = 4.7f }, camera } } },
        };
        Furnish(scene);
        // Build hangs people and places in the scene, but leaves the variant and its sound
        // provider to be attached here.
        CutSceneVariant play = FlatScript.Build(scene, camera);
        scene.Components.Add(play);
        scene.Components.Add(play.SoundProvider);
        // The baby is not among the people FlatScript makes, so it goes straight into the
        // variant's field.
        scene.Children.Add(Cot(play.SoundProvider, out play.YelvikaPerson));

        SceneObject skip = Ui.Button("Skip", "button-skip", Area.At(1, 1, -74, -74, 104, 108), out Button button);
        SkipButton skipping = new() { _button = button };
        skip.Components.Add(skipping);
        scene.Children.Add(new SceneObject("Canvas") { Components = { new Canvas() }, Children = { skip } });

        CutSceneState first = new() { _cutSceneVariant = play, _skipButton = skipping };
        scene.Children.Add(NewHouse.Build(WayToNewHouse, camera, out ShowHouseIntroState tour));
        // The order in _states is the order of the story; the skip button is known to the first
        // state only.
        scene.Children.Add(new SceneObject("Story") { Components = { first, tour, new StateLauncher { _states = [first, tour] } } });
        return scene;
    });

    private static void Furnish(SceneObject scene)
    {
        // The floor below the house lies in the same Ground layer with order 0, so -3 keeps the
        // town behind it.
        Sprite town = new("ui/town-evening") { SortingLayer = "Ground", Order = -3 };
        scene.Children.Add(new SceneObject("Town") { Components = { town, new Backdrop { _picture = town } } });
        scene.Children.Add(Drawings.Of(new PlanPiece("floor-flat-house", 0, 0, 12, 9, PlanLayer.Ground)));
        // People stand between these numbers: the furniture at the back has -10, Papa -7, Mama -6,
        // the cot -5, the middle 0, the boys 4 and the front 20. A new order has to keep these
        // gaps.
        foreach ((PlanPiece[] pieces, int order) in ((PlanPiece[], int)[])[(FlatPlan.Shell, 0), (FlatPlan.Back, Back), (FlatPlan.Middle, Middle), (FlatPlan.Front, Front)])
            foreach (PlanPiece piece in pieces)
                scene.Children.Add(Drawings.Of(piece, order));
    }

    /// <summary>The baby lies between its back and its front.</summary>
    private static SceneObject Cot(CutSceneSoundProvider sounds, out YelvikaPerson baby)
    {
        SceneObject cot = Drawings.Of(FlatPlan.Cot, -1);
        // The group is sorted as one thing at -5, so the -1 of the cot's back and the 1 of its
        // front count only inside it, around the baby.
        cot.Components.Add(new SortingGroup { Order = Bed });
        cot.Children.Add(FlatActors.Baby(sounds, out baby));
        cot.Children.Add(new SceneObject("Front") { Components = { new Sprite("cot-lilac-front") { Order = 1 } } });
        return cot;
    }
}
