/*
 * Lays out things in rows, each with its own copy of the same person, and has all of them used at
 * once. Scenes yields six templates for each of the family, and Build makes the tree only when a
 * template is asked for it. Every person gets an Eager that starts the wish found in the thing
 * beside it, shortly after the first frame. People go both into the tree and into the
 * LocPersonsHolder. The lilac cot also gets a baby, laid down by Asleep.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Every thing on show is used by the same person at once: "InUseMama", "InPlayBrann", "InBedTavi", "InReachWelma" and so on, and
/// "InReachWelmaTurned" with all things turned round. To see whether it fits everybody.
/// </summary>
internal static class ThingsInUse
{
    private static readonly Thing[] _things =
    [
        Thing.CoatWardrobe, Thing.CraftCupboard, Thing.NightstandWood, Thing.DrawerClown, Thing.ShoeChest, Thing.ToyBox,
        Thing.CotMint, Thing.ShoeBench, Thing.GardenBench, Thing.Toilet, Thing.SofaBed, Thing.HighChair,
        Thing.PedalCar, Thing.PlayStove, Thing.PopcornCart, Thing.IceCreamFridge, Thing.Palm, Thing.BathPlant,
        Thing.StarMat, Thing.BigBear, Thing.CotLilac, Thing.NightstandRed,
    ];

    private static readonly Thing[] _playthings =
    [
        Thing.Swing, Thing.Slide, Thing.TubeSlide, Thing.Trampoline, Thing.SwingSofa, Thing.BigPool,
        Thing.SpringPlane, Thing.BasketHoop, Thing.RoomSwing, Thing.RoomSlide, Thing.PaddlingPool, Thing.CuddleBall,
    ];

    private static readonly Thing[] _beds = [Thing.BedMoon, Thing.BigBedSky, Thing.LittleBed, Thing.BedRocket, Thing.BigBedBerry, Thing.SofaBed];

    /// <summary>Before these they stand, or stoop.</summary>
    private static readonly Thing[] _worktops =
    [
        Thing.BathWhite, Thing.Washbasin, Thing.ToothCorner, Thing.StepMirror, Thing.TowelRail, Thing.BathBin,
        Thing.FridgeMint, Thing.Sink, Thing.Stove, Thing.CoffeeBar, Thing.FruitStand, Thing.JuiceBar,
        Thing.TableOak, Thing.WashingMachine, Thing.ComputerDesk, Thing.Bookcase, Thing.DressingTable, Thing.WallCupboard,
        Thing.BigMirror, Thing.KitchenWindow, Thing.LowShelf, Thing.FlowerTable, Thing.LampHoney, Thing.RaceCar,
    ];

    public static IEnumerable<Template<SceneObject>> Scenes => People.All.SelectMany(static person => new[]
    {
        Scene("InUse", person, _things, 6, 4.3f), Scene("InPlay", person, _playthings, 4, 6),
        Scene("InBed", person, _beds, 3, 6), Scene("InBed", person, _beds, 3, 6, turnedRound: true),
        Scene("InReach", person, _worktops, 6, 4.3f), Scene("InReach", person, _worktops, 6, 4.3f, turnedRound: true),
    });

    /// <summary>
    /// The last part of the person's path goes into the name: a path ending in "/Welma" with
    /// "InReach" and turnedRound gives "Scenes/InReachWelmaTurned". Without the suffix the two
    /// rounds of one list would share a path.
    /// </summary>
    private static Template<SceneObject> Scene(string name, Template<LocationPerson> who, Thing[] things, int inRow, float between, bool turnedRound = false) =>
        new($"Scenes/{name}{who.Path.Split('/')[^1]}{(turnedRound ? "Turned" : "")}", () => Build(who, things, inRow, between, turnedRound));

    private static SceneObject Build(Template<LocationPerson> who, Thing[] things, int inRow, float between, bool turnedRound)
    {
        // Large enough for the fullest list: 24 things, six in a row and 4.3 apart, reach from
        // -10.75 to 10.75 across and from 6 down to -6.9. A longer list or wider spacing must
        // still fit this outline.
        SceneObject floor = new("Floor") { Components = { new FloorArea { Outline = [new(-16, -16), new(16, -16), new(16, 12), new(-16, 12)] } } };
        SceneObject family = new("Family");
        LocPersonsHolder holder = family.Add(new LocPersonsHolder());
        SceneObject scene = new("ThingsInUse")
        {
            Children = { new SceneObject("Camera", 0, 0.5f) { Components = { new Camera { Size = 8.6f } } }, SceneParts.Depth(), SceneParts.Touches(), Effects.Player(), floor, family },
        };
        for (int i = 0; i < things.Length; i++)
        {
            SceneObject thing = HouseInside.Piece(FurniturePlan.Stand(things[i], 0, 0, turnedRound: turnedRound)), person = who.BuildTree();
            // Columns are centred on 0 and rows go down from 6; i / inRow is a whole number. With
            // six in a row and 4.3 between, thing 0 stands at (-10.75, 6) and thing 7 at (-6.45,
            // 1.7).
            thing.Place = new Vector2((i % inRow - (inRow - 1) / 2f) * between, 6 - i / inRow * between);
            // Whatever is put into one of the lists needs a WishDragZone with a wish; without the
            // zone this line throws.
            WishBase wish = thing.GetBelow<WishDragZone>()!.Wish!;
            person.Place = wish.Owner.Place + new Vector2(0.5f, -0.4f);
            person.Add(new Eager { Wish = wish });
            holder._locationPersons.Add(person.Get<LocationPerson>()!);
            family.Children.Add(person);
            scene.Children.Add(thing);
            // Only this cot is given somebody to lie in it, also when a list shows other beds.
            if (things[i] == Thing.CotLilac)
                PutBaby(thing, family, holder);
        }

        scene.Children.Add(HouseLife.Build(scene));
        return scene;
    }

    /// <summary>Somebody to play with.</summary>
    private static void PutBaby(SceneObject cot, SceneObject family, LocPersonsHolder holder)
    {
        SceneObject baby = People.Of(CharacterType.Brann).BuildTree();
        baby.Place = cot.Place;
        baby.Add(new Asleep { Cot = cot.Get<BabyOnBedHolder>()! });
        holder._locationPersons.Add(baby.Get<LocationPerson>()!);
        family.Children.Add(baby);
    }

    private sealed class Asleep : Component
    {
        public required BabyOnBedHolder Cot { get; init; }

        /// <summary>
        /// Done in the first frame, while Eager waits another 0.2, so that the baby lies in the cot
        /// before the visitor's wish begins.
        /// </summary>
        protected internal override void OnFirstFrame() => Cot.SetOnBedBaby(Owner.Get<LocationPerson>()!);
    }

    private sealed class Eager : Component
    {
        public required WishBase Wish { get; init; }

        /// <summary>
        /// SilentAuto and WithPerson start the wish without any finger, for the person that carries
        /// this component.
        /// </summary>
        protected internal override void OnFirstFrame() => this.Wait(0.2f, () =>
            Wish.StartWish(Owner.Get<LocationPerson>()!, new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson)));
    }
}
