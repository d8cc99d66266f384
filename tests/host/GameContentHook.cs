using System.Reflection;

namespace Leaflock.Tests;

/// <summary>The content that a test project plays with. Its module initialiser hands it to <see cref="GameRun"/>.</summary>
/// <param name="WithoutBoot">Does what the boot scene would have done, where the first scene is another one.</param>
/// <param name="BeginLater">Gives a new player what everybody has who has got past the beginning.</param>
public sealed record GameContentHook(
    Action Register, Func<IEnumerable<Action>> BeforeFirstScene, Func<IEnumerable<Action>> AfterFirstScene, Action WithoutBoot, Action BeginLater, params Assembly[] Code);
