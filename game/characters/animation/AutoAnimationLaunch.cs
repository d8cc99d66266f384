namespace Leaflock.Game;

/// <summary>Makes a person do something as soon as the scene begins.</summary>
public class AutoAnimationLaunch : Component
{
    internal CharacterAnimations _characterAnimations = null!;

    protected override void OnConfigure() => _characterAnimations ??= Owner.Get<CharacterAnimations>()!;

    protected override void OnFirstFrame() => StartAnimations();

    protected virtual void StartAnimations() { }
}

/// <summary>Tavi plays with his ball while the menu shows.</summary>
public sealed class AutoAnimLaunchMainMenuTavi : AutoAnimationLaunch
{
    protected override void StartAnimations() => _characterAnimations.Play(new AnimIntroBall(true), isLoop: false);
}

/// <summary>Oskolan swings while the menu shows.</summary>
public sealed class AutoAnimLaunchMainMenuOsk : AutoAnimationLaunch
{
    protected override void StartAnimations() => _characterAnimations.Play(new AnimIntroSwing(true), isLoop: false);
}
