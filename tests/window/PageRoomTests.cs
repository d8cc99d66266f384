using Leaflock.Host.Window;

namespace Leaflock.Tests;

public sealed class PageRoomTests
{
    private const int Side = 2048;

    [Theory]
    [InlineData(4, "")] // all of them fit
    [InlineData(3, "10")] // what has been out of sight for longest, and no more than must go
    [InlineData(2, "10 20")]
    [InlineData(0, "10 20")] // what was just seen stays, however much it is
    public void Only_as_many_drawings_go_as_there_is_no_room_for(int room, string gone)
    {
        List<AtlasPage?> pages = [Page(90), Page(20), null, Page(10), Page(80)];
        List<int> dropped = [];
        while (PageRoom.FindSpare(pages, room * Page(0).Bytes, seenSince: 50) is { } spare)
        {
            dropped.Add(spare.Used);
            pages.Remove(spare);
        }

        Assert.Equal(gone, string.Join(' ', dropped));
    }

    private static AtlasPage Page(int used) => new(Side, Side, texture: 0) { Used = used };
}
