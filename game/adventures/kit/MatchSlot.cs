/*
 * Answers a dropped MatchItem by comparing its number with the one required, which SetRequiredID
 * may change at any time.
 */
namespace Leaflock.Game.Oru_Tessal;

/// <summary>Takes the one thing that has the right number.</summary>
public class MatchSlot : Component
{
    internal int _requiredMatchItemID;
    private Collider _collider2D = null!;

    public virtual bool MatchItemID(int id) => id == _requiredMatchItemID;

    public virtual void SetRequiredID(int id) => _requiredMatchItemID = id;

    /// <summary>
    /// Needs the collider that OnInitialized looks up.
    /// </summary>
    public void SetActiveCollider(bool isActive) => _collider2D.Enabled = isActive;

    protected override void OnInitialized() => _collider2D = Owner.Get<Collider>()!;
}
