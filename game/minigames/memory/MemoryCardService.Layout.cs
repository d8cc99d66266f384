/*
 * Deals the cards in a coroutine: places are paired up by chance, then each frame brings one pair,
 * one card from either player's position, flying to its place. When the last have landed the
 * callback runs; SpawnMemoryCards passes AddCardsSubscribe, so taps reach the service only from
 * then on.
 */
using System.Collections;

namespace Leaflock.Game.MemoryCards;

/// <summary>How the cards come to their places.</summary>
public sealed partial class MemoryCardService
{
    private const float FlightTime = 0.5f, UntilAllLie = 0.55f;

    /// <summary>Heard when they fly in.</summary>
    internal SoundData? _dealSound;

    private IEnumerator SpawnCards(ITemplate<MemoryCard> template, Action onComplete)
    {
        CardPair[] pairs = CrateCardPairs();
        _spawnedMemoryCards = [];
        AudioLauncher.PlaySound(_dealSound);

        foreach (CardPair pair in pairs)
        {
            yield return Wait.EndOfFrame;
            Lay(template, pair, _playerPosition1, pair.transform1);
            Lay(template, pair, _playerPosition2, pair.transform2);
        }

        // Until here the two cards of a pair lie side by side in the list.
        _spawnedMemoryCards = [.. Utils.Shuffle(_spawnedMemoryCards)];
        // Slightly more than the flight of 0.5 s, counted from the last pair.
        yield return Wait.Seconds(UntilAllLie);
        onComplete();
    }

    /// <summary>A last odd place stays empty.</summary>
    private CardPair[] CrateCardPairs()
    {
        IList<SceneObject> places = Utils.Shuffle(_cardSpawnPositions);
        List<CardPair> pairs = [];
        // Seven places give 7 / 2 = 3 pairs and leave index 6 unused. The type is also the index
        // of the picture, so _cardSprites needs one for each pair.
        for (int type = 0; type < places.Count / 2; type++)
            pairs.Add(new CardPair(places[2 * type], places[2 * type + 1], type, _cardSprites[type]));
        return [.. Utils.Shuffle(pairs)];
    }

    private void Lay(ITemplate<MemoryCard> template, CardPair pair, SceneObject start, SceneObject place)
    {
        MemoryCard card = CreateMemoryCardAnimated(template, start, place);
        card.Initialize(pair.typeId, pair.catdImage);
        _spawnedMemoryCards.Add(card);
    }

    private MemoryCard CreateMemoryCardAnimated(ITemplate<MemoryCard> template, SceneObject start, SceneObject place)
    {
        MemoryCard card = template.Spawn(Owner);
        card.Owner.Position = start.Position;
        card.Owner.SetRotation(start.Rotation());
        card.Owner.Active = true;
        card.Owner.MoveTo(place.Place, FlightTime).CacheTween(this);
        card.Owner.TurnTo(Rotations.ToDegrees(place.Rotation()), FlightTime).CacheTween(this);
        // The goal is saved, not the start, since the card is still on its way.
        card.SaveSpawnedPosition(place);
        return card;
    }
}
