/*
 * Defines four missions in which the player picks one of several variants of a piece of furniture.
 * Choose makes the mission's data and a template that calls Build when it is run; Build puts
 * together the choice itself. The first thing passed gives the mission its name, its resource keys
 * and its card, and it is the piece that the helper shows, so reordering the things changes more
 * than their order.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The first furniture: sofa, armchair, table and television, each in a colour that the player chooses.</summary>
internal static class FirstChoices
{
    /// <summary>
    /// Goes into both the reward and the card, so that the card promises what is paid.
    /// </summary>
    private const int Coins = 3;

    /// <summary>In their order.</summary>
    public static readonly Asset<MissionSO>[] All =
    [
        Choose(3, RoomType.Hall, "qx_mt_mom-42", Thing.SofaLagoon, Thing.SofaBerry, Thing.SofaLeaf),
        Choose(4, RoomType.Hall, "", Thing.ArmchairCoral, Thing.ArmchairHoney, Thing.ArmchairLilac),
        Choose(5, RoomType.Kitchen, "", Thing.TableOak, Thing.TableMint, Thing.TableCoral),
        Choose(6, RoomType.Hall, "", Thing.TvWood, Thing.TvMilk),
    ];

    /// <param name="phrase">With it Mama begins.</param>
    private static Asset<MissionSO> Choose(int id, RoomType room, string phrase, params Thing[] colors) => new($"Missions/Choose{colors[0]}", () => new MissionSO
    {
        name = $"Choose{colors[0]}",
        _indexIdSO = id,
        _roomType = room,
        _rewardMoney = Coins,
        _missionBase = new Template<MissionInstallProductFirstTime>($"Missions/Choose{colors[0]}/Mission", () => Build(phrase, colors)),
        _uIMissionsPanelItemBase = MissionCard.For(colors[0].ToArt(), Coins),
    });

    private static SceneObject Build(string phrase, Thing[] colors)
    {
        // FurniturePlan.Chosen must contain a piece for the first thing, since First throws if it
        // finds none.
        Template<ProductGO> first = new($"Missions/{colors[0]}", () => HouseInside.Piece(FurniturePlan.Chosen.First(piece => piece.Thing == colors[0])));
        SceneObject choice = new("Choice")
        {
            Components =
            {
                new MissionInstallProductFirstTime { _priority = -1, _productVariations = [.. colors.Select(static thing => Products.Of(thing).Value)] },
                new FingerDragNDrop { _abortOnClick = true, _dragTime = 1.2f },
            },
            Children = { HelperProductGO.Of(first).BuildTree() },
        };
        // An empty phrase means that nobody speaks: of the four missions, only the sofa's gets
        // this component.
        if (phrase.Length > 0)
            choice.Components.Add(new MissionStartPhrase { _characterType = CharacterType.Mama, _phrases = [phrase] });
        return choice;
    }
}
