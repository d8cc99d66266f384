/*
 * Checks the story steps that let a player choose first furniture, each time with a different part
 * of it already owned. House builds a home with one such step, made either from missions placed in
 * the house or from a room set. The test opens it, drags and confirms a piece for each expected
 * choice, then waits for the step to report its end.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

/// <summary>Steps that ask for a room's first furniture as far as the player doesn't have it.</summary>
public sealed class ChosenFurnitureTests
{
    public enum Had
    {
        Nothing,
        InInventory,
        InRoom,
    }

    /// <summary>
    /// The step covers a sofa and an armchair. Without a room set, an armchair in the inventory
    /// still has to be placed, which makes 2 choices. For a room set owning it is enough, which
    /// leaves 1.
    /// </summary>
    [Theory]
    [InlineData(false, Had.Nothing, 2)]
    [InlineData(false, Had.InInventory, 2)] // it has to be put up too, also after the sofa
    [InlineData(false, Had.InRoom, 1)]
    [InlineData(true, Had.Nothing, 2)]
    [InlineData(true, Had.InInventory, 1)]
    public void What_is_missing_is_chosen_and_then_the_step_is_done(bool ofRoomSet, Had armchair, int choices)
    {
        using GameRun game = new(fromBeginning: true);
        game.Open("MainMenu");
        if (armchair != Had.Nothing)
        {
            ProductParamSE record = InventoryGallery.Own(Thing.ArmchairHoney);
            // The record has to be in the collection before the house opens, as the step decides
            // from it what is missing.
            record.placedCount = armchair == Had.InRoom ? 1 : 0;
            ProductCollection.Add(record);
        }

        game.Player.Open(House(ofRoomSet));
        LevelStateBase step = game.Stage.FindAll<InitState>().Single().LevelStates[0];
        Assert.True(step.CanBeStared(out _));
        bool isDone = false;
        step.OnStateCompleted += _ => isDone = true;

        for (int i = 0; i < choices; i++)
        {
            game.Until(static () => UIProductCollectionPanel.Instance!.IsShown);
            game.Run(1.5f);
            // The step must not report its end while a choice is still open.
            Assert.False(isDone);
            ProductUIGO icon = UIProductCollectionPanel.Instance!.ProductUIGOs.First(static icon => icon.Owner.Active);
            game.Drag(game.Player.PlaceOf(icon.Owner), game.Stage.Device.Screen * new Vector2(0.3f, 0.4f));
            game.Run(2);
            game.Tap("OK");
            game.Run(1);
        }

        game.Until(() => isDone);
        game.Run(10);
        // Each choice pays 3 coins, so two make 6. The 10 seconds before give the coins time to
        // arrive.
        Assert.Equal(choices * 3, CoinsDataStore.LoadCoins());
    }

    private static Template<SceneObject> House(bool ofRoomSet) => new("Scenes/ChosenFurniture", () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        List<MissionSO> missions = [.. FirstChoices.All.Take(2).Select(static choice => choice.Value)];
        LevelStateBase step = ofRoomSet ? new FirstObjectsInstallFromRoomSetState() : new FirstObjectsInstallState { _products = [.. missions.Select(mission => Put(house, mission))] };
        if (ofRoomSet)
        {
            RoomSetSO hall = RoomSets.Of(RoomType.Hall);
            hall._missionSOs = missions;
            // The controller gets a sequence with this hall alone, and the step takes its missions
            // from there instead of its own list.
            house.GetBelow<RoomSetsController>()!._roomSetSequenceSO = new RoomSetSequenceSO { _roomSetSOs = [hall] };
        }

        house.Find("Steps")!.Children.Add(new SceneObject("Step") { Components = { step } });
        house.GetBelow<InitState>()!._levelStateBases = [step, new STUBState()];
        return house;
    });

    private static MissionInstallProductFirstTime Put(SceneObject house, MissionSO config)
    {
        // Without a room set the mission has to stand in the house already, so it is built, added
        // to the tree and given its config here.
        SceneObject tree = config._missionBase!.BuildTree();
        house.Children.Add(tree);
        MissionInstallProductFirstTime mission = tree.Get<MissionInstallProductFirstTime>()!;
        mission.SetMissionSO(config);
        return mission;
    }
}
