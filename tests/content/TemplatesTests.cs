/*
 * Tests the templates in Resources in two ways. One walks each model's tree and uses reflection to
 * find required fields that are still null. The other spawns templates in the open house, runs a
 * few frames and destroys them, first all in one run and then, after a failure, each in its own.
 */
using System.Reflection;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Everything that scenes and the game put together from: complete, and able to live.</summary>
public sealed class TemplatesTests
{
    /// <summary>
    /// Shared because it remembers what it has already worked out about types, which saves time
    /// over many fields.
    /// </summary>
    private static readonly NullabilityInfoContext _nullability = new();

    [Fact]
    public void Every_required_reference_is_filled()
    {
        using GameRun run = new();
        List<string> missing = [];
        foreach (ITemplate<object> template in Resources.All.OfType<ITemplate<object>>())
        {
            // A model is either a whole tree or a component, whose owner is then the tree to
            // search.
            SceneObject tree = template.Model as SceneObject ?? ((Component)template.Model).Owner;
            foreach (Component component in tree.GetAllBelow<Component>(alsoInactive: true))
                foreach (FieldInfo field in Required(component.GetType()))
                    if (field.GetValue(component) is null)
                        missing.Add($"{template.Path}, {component.Owner.Name}: {component.GetType().Name}.{field.Name}");
        }

        Assert.True(missing.Count == 0, string.Join("\n", missing));
    }

    [Fact]
    public void Every_template_lives_two_frames_and_goes()
    {
        List<string> paths = [], faults = [];
        // Scenes are left out, as these templates are spawned into a scene that is already open.
        using (GameRun run = new())
            paths.AddRange(Resources.All.OfType<ITemplate<object>>().Select(static x => x.Path).Where(static path => !path.StartsWith("Scenes/")));

        // Together they take a second. Only when something is wrong has each to live alone, to find out whose fault it is.
        if (Try(paths) is not null)
            faults.AddRange(paths.Select(path => Try([path]) is { } fault ? $"{path}: {fault}" : null).OfType<string>());

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>
    /// Returns null when all the paths got through, otherwise the message of the first exception.
    /// That ends the run, so the paths after it go untried, and the message alone doesn't say which
    /// path was at work.
    /// </summary>
    private static string? Try(IReadOnlyList<string> paths)
    {
        try
        {
            using GameRun run = new();
            run.Open("HouseInside");
            foreach (string path in paths)
            {
                // Two frames at 60 a second pass after spawning and two more after destroying, so
                // that faults in starting, updating and going away have time to show.
                SceneObject spawned = Resources.Template<object>(path)!.SpawnObject();
                run.Run(2 / 60f);
                spawned.Destroy();
                run.Run(2 / 60f);
            }

            return null;
        }
        catch (Exception error)
        {
            return error.Message;
        }
    }

    /// <summary>What an author fills and the class doesn't allow to be missing.</summary>
    private static IEnumerable<FieldInfo> Required(Type? type)
    {
        // DeclaredOnly gives just a class's own fields, so the loop climbs through the base
        // classes until one comes from another assembly. A field counts when it is internal, of a
        // reference type and not nullable: an internal Sprite does, while Sprite?, int and private
        // fields don't.
        for (; type is not null && type.Assembly == typeof(StartUp).Assembly; type = type.BaseType)
            foreach (FieldInfo field in type.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (field is { IsAssembly: true, FieldType.IsValueType: false } && _nullability.Create(field).WriteState == NullabilityState.NotNull)
                    yield return field;
    }
}
