/*
 * Gives GameRun.Content its value before any test can run, since the runtime calls a module
 * initializer before other code of the assembly. The lambdas are only stored here and run when the
 * hook is used.
 */
using System.Runtime.CompilerServices;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Tells the test driver what to play with.</summary>
internal static class WithContent
{
    [ModuleInitializer]
    internal static void Begin() => GameRun.Content = new GameContentHook(
        static () =>
        {
            GameContent.Register();
            Resources.Add(BareStage.Template);
        },
        static () => GameContent.BeforeFirstScene, static () => GameContent.AfterFirstScene, Variant.Begin, AfterStory.BeginTidy,
        typeof(StartUp).Assembly, typeof(GameContent).Assembly, typeof(WithContent).Assembly);
}
