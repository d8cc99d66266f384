namespace Leaflock.Game;

/// <summary>Has laid his sabre aside: his hands are needed, or it would hide his face.</summary>
public sealed class EmptyHands : Component
{
    private const string Hand = "propF";

    internal AppereanceCharacter _appearance = null!;

    protected override void OnConfigure() => _appearance ??= Owner.Get<AppereanceCharacter>()!;

    protected override void OnEnabled() => _appearance.OnDress += LayAside;

    protected override void OnDisabled() => _appearance.OnDress -= LayAside;

    private void LayAside() => _appearance.GetCharacterSkeleton.Rig.SetPart(Hand, null);
}
