/*
 * Builds the furnished house and puts three placing steps in front of the story's own: a bed, an
 * armchair and a pouf. The first two are missions, made by Mission from a function that builds the
 * mission's tree; the third is a tutorial state that holds its helper piece directly. Ghost makes
 * the helper pieces for all three. The template finds its places in the house by name and by type,
 * so "Screen", "Steps" and a grid area for the hall have to be there. It also adds to the
 * ProductCollection, which it reaches statically and not through the scene.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Three ways to be shown where furniture belongs that the story's beginning doesn't use: a bed that was bought, an armchair
/// that flies to its place when its picture is tapped, and a present out of the inventory.
/// </summary>
internal static class InstallGallery
{
    private static readonly Thing[] _armchairs = [Thing.ArmchairCoral, Thing.ArmchairHoney, Thing.ArmchairLilac];

    public static readonly Template<SceneObject> Template = new("Scenes/InstallGallery", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        house.Find("Screen")!.Children.Add(Choice());
        house.GetBelow<UIProductCollectionPanelAdderNotBought>()!._roomSetSOs.Clear();
        // Made once and kept, because the same object goes both into the tutorial step and into
        // the house; a second call would build another one.
        HelperProductGO pouf = Ghost(Thing.PoufBerry, 12, 16);
        LevelStateBase[] steps =
        [
            new LevelStateCompleteMissionAuto { _missionSO = Mission(9102, Thing.BedRocket, PutUpBed), _needShowPanel = true },
            new LevelStateCompleteMissionAuto { _missionSO = Mission(9101, Thing.ArmchairHoney, ChooseArmchair), _needShowPanel = true },
            new FirstTutorialState
            {
                _productSO = Products.Of(Thing.PoufBerry), _helperGO = pouf, _uIProductCollectionPanel = house.GetBelow<UIProductCollectionPanel>()!,
                _gridArea = house.GetAllBelow<GridArea>(alsoInactive: true).Find(static grid => grid.RoomType == RoomType.Hall)!,
            },
        ];

        SceneObject way = house.Find("Steps")!;
        // Inserting at the front keeps the order of the array, so the bed comes first and the
        // house's own steps follow the pouf.
        way.Get<InitState>()!._levelStateBases.InsertRange(0, steps);
        foreach (LevelStateBase step in steps)
            way.Children.Add(new SceneObject("Step") { Components = { step } });
        house.Children.Add(pouf.Owner);
        // The bed counts as owned only with a record in the collection. Looking first keeps a
        // second build of this scene from adding it twice.
        if (!ProductCollection.TryGetParam(Products.Of(Thing.BedRocket), out _))
            ProductCollection.Add(InventoryGallery.Own(Thing.BedRocket));
        return house;
    });

    /// <summary>
    /// The list holds all three armchairs, but only the coral one has a ghost, which marks the
    /// place for whichever is chosen.
    /// </summary>
    private static SceneObject ChooseArmchair() => new("Mission")
    {
        Components = { new InstallOneProduct { _priority = -1, _productSOs = [.. _armchairs.Select(static thing => Products.Of(thing).Value)] } },
        Children = { Ghost(Thing.ArmchairCoral, 21, 17).Owner },
    };

    private static SceneObject PutUpBed() => new("Mission")
    {
        Components = { new MissionInstallFromPanel { _priority = -1, _needHideOtherProdsInPanel = true }, new FingerDragNDrop { _abortOnClick = true, _dragTime = 1.2f } },
        Children = { Ghost(Thing.BedRocket, 13, 0).Owner },
    };

    /// <summary>
    /// The build function is only wrapped in a template here and doesn't run until that template is
    /// built.
    /// </summary>
    private static MissionSO Mission(int id, Thing thing, Func<SceneObject> build) => new()
    {
        name = $"Put up {thing}", _indexIdSO = id,
        _missionBase = new Template<MissionBase>($"Demo/Put up {thing}", build), _uIMissionsPanelItemBase = MissionCard.For(thing.ToArt(), coins: 0),
    };

    /// <summary>
    /// The inner template describes the piece, the outer one wraps it as a helper, and BuildTree
    /// makes it at once. Callers get the component and reach the tree through Owner.
    /// </summary>
    private static HelperProductGO Ghost(Thing thing, float x, float y)
    {
        Template<ProductGO> piece = new($"Demo/{thing}", () => HouseInside.Piece(FurniturePlan.Stand(thing, x, y)));
        return HelperProductGO.Of(piece).BuildTree().Get<HelperProductGO>()!;
    }

    /// <summary>At the lower edge, as wide as what is in it.</summary>
    private static SceneObject Choice()
    {
        // The panel is 206 high and stands on its lower edge, so at -230 its top lies at -24, just
        // out of view; shown, it floats 24 above the edge.
        UISelectVariationsPanel choice = new()
        {
            _shownPos = new Vector2(0, 24), _hiddenPos = new Vector2(0, -230), _ignoreHiddenWithSafeArea = true, _easeShow = Ease.BackOut, _tweenShowDuration = 0.7f,
        };
        SceneObject panel = Ui.Panel("Choice", "lilac", Area.At(0.5f, 0, 0, 0, 400, 206, new Vector2(0.5f, 0)), choice);
        panel.Components.Add(new Stack { FitsContent = true, Spacing = 14, Padding = new Vector4(28, 0, 28, 0) });
        // Set only now, since the panel is built around this component and doesn't exist before
        // it.
        choice._parent = panel;
        return panel;
    }
}
