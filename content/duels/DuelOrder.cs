namespace Leaflock.Content;

/// <summary>What covers what on the lawn, from back to front. The garden and its clearing lie below them all.</summary>
internal static class DuelOrder
{
    public const int Family = 10, Board = 20, Things = 30, Front = 40;
}
