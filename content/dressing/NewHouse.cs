/*
 * Builds the scene of the still empty house together with the intro state that shows it. Build
 * adds the flat pieces first, then the standing ones sorted by depth, and last the car and an
 * empty marker for the end of its drive. The car, the marker and four camera shots all hang below
 * the same root, so they move with it. The root is returned, and the state that refers to them
 * leaves through the out parameter.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Base;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The house as the family first sees it: no furniture, and the car that brings them.</summary>
internal static class NewHouse
{
    private static readonly Vector2 _lawn = new(6, 12);

    /// <summary>
    /// Start and end of the drive lie in the same row, 8.4 apart along x. Of the second piece just
    /// the pivot is used, so no second car is drawn.
    /// </summary>
    private static readonly PlanPiece _arrival = Car(12), _gate = Car(20.4f);

    public static SceneObject Build(float right, CameraController camera, out ShowHouseIntroState tour)
    {
        SceneObject house = new("New house", right)
        {
            Children = { new("Lawn") { Components = { new Sprite("lawn") { SortingLayer = "Ground", Order = -1, Size = HousePlan.LawnTile * _lawn, Tiled = true } } } },
        };
        // Pieces outside the object layer keep the order of the plan and get no number of their
        // own; the objects are left out here because they have to be sorted first.
        IEnumerable<PlanPiece> flat = HousePlan.Shell.Where(static piece => piece.Layer != PlanLayer.Object);
        foreach (PlanPiece piece in SurroundingsPlan.Groves.Concat(flat).Concat(SurroundingsPlan.BelowStreet).Concat(Windows))
            house.Children.Add(Drawings.Of(piece));
        int order = 0;
        // The larger the pivot's Y, the farther back a piece stands and the lower its number:
        // pivots at 9, 5 and 2 get 0, 1 and 2. Equal pivots keep the plan's order, since OrderBy
        // is stable.
        foreach (PlanPiece piece in HousePlan.Shell.Where(static piece => piece.Layer == PlanLayer.Object).OrderBy(static piece => -piece.Pivot.Y))
            house.Children.Add(Drawings.Of(piece, order++));

        // After the loop the order is one above the last object's, so the car and its exhaust lie
        // in front of the shell.
        SceneObject car = FamilyCar(order), gate = new("Before the gate", _gate.Pivot.X, _gate.Pivot.Y);
        house.Children.Add(car);
        house.Children.Add(gate);
        // Make hangs each shot below the house, which must therefore exist by now. The durations
        // add up to 11 seconds, the first being 0; the last shot alone names a width that has to
        // fit.
        tour = new ShowHouseIntroState
        {
            _cameraController = camera, _carTransform = car, _carEndPosition = gate, _line = "qx_mt_mom-44",
            _cameraData =
            [
                StoryShots.Make(house, 6.5f, 4.5f, 0.6f, 5, 0), StoryShots.Make(house, 16, 14, 0.4f, 5.6f, 3.5f), StoryShots.Make(house, 18, 4.5f, 0.6f, 5, 3.5f),
                StoryShots.Make(house, 17.5f, 16.5f, 1.9f, 12, 4, width: 37.6f),
            ],
        };
        return house;
    }

    /// <summary>
    /// Windows come from the furniture plan and not from the shell. The pattern drops pieces
    /// without a thing before the catalogue is asked.
    /// </summary>
    private static IEnumerable<PlanPiece> Windows => FurniturePlan.House.Where(static piece => piece.Thing is { } thing && Catalogue.Of(thing).Type == FurnitureType.Window);

    private static PlanPiece Car(float x) => new("family-car", x, 32.9f, 8, 4, Mirrored: true);

    private static SceneObject FamilyCar(int order)
    {
        // The sprite is made by hand from the piece's art alone, so the mirroring has to be set
        // again here.
        SceneObject body = new("Body") { Components = { new Sprite(_arrival.Art) { FlipX = true, Order = order } } };
        // Starts only when told to. At 9 puffs a second that live for at most one second, about 9
        // are seen at once.
        Particles exhaust = new()
        {
            Pictures = Effects.Drawings("puff"), Order = order, Rate = 9, Loop = true, Life = (0.6f, 1), Speed = (0.2f, 0.5f), Size = (0.4f, 0.8f), Direction = (120, 60),
            Start = new Vector2(-2.2f, 0.3f), PlayOnEnable = false, ColorOverLife = new Gradient((0, Color.White.Fade(0.9f)), (1, Color.White.Fade(0))),
        };
        return new SceneObject("Car", _arrival.Pivot.X, _arrival.Pivot.Y)
        {
            Components = { new FamilyCar { _body = body, _exhaust = exhaust } },
            Children = { body, new SceneObject("Exhaust") { Components = { exhaust } } },
        };
    }
}
