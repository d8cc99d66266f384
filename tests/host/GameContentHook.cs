using System.Reflection;

namespace Leaflock.Tests;

/// <summary>The content that a test project plays with. Its module initialiser hands it to <see cref="GameRun"/>.</summary>
public sealed record GameContentHook(Action Register, Func<IEnumerable<Action>> BeforeFirstScene, Func<IEnumerable<Action>> AfterFirstScene, params Assembly[] Code);
