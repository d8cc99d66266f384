using Leaflock.Game;

namespace Leaflock.Tests;

/// <summary>A game with advertising.</summary>
internal static class Advertisers
{
    /// <summary>From the start on; the first ones are loaded some seconds later.</summary>
    public static LocalMediation Allow(AdTypeFlags formats, AdAnswer answer = AdAnswer.Shows)
    {
        LocalMediation service = new() { Formats = formats, Answer = answer };
        Mediation.Current = service;
        return service;
    }
}
