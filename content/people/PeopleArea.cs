using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Everybody, and what they wear and can do.</summary>
internal static class PeopleArea
{
    public static Resource[] All =>
    [
        .. People.All, .. PanelPeople.All, .. Faces.Templates, .. Wardrobe.All, PersonTable.Asset, PersonPresets.Asset,
    ];
}
