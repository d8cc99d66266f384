/*
 * Finds the subclasses of Anim by reflection and shows each on a person of its own. Scenes cuts
 * Commands into rows, Build gives each person an Obedient with one type, and Obedient gets an
 * instance from Make when its animations start.
 */
using System.Reflection;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// A row of people who each follow one command: "Gallery/0" shows the first dozen, "Gallery/1" the next. Every command of
/// the game is found by itself, so that a new one can't be forgotten.
/// </summary>
internal static class Gallery
{
    private const int InRow = 12;

    /// <summary>
    /// Sorted by name, because the position decides the scene: of 25 commands the last would stand
    /// alone in Gallery2. A new type moves those after it along by one.
    /// </summary>
    public static IReadOnlyList<Type> Commands { get; } =
        [.. typeof(Anim).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Anim)) && !type.IsAbstract).OrderBy(static type => type.Name)];

    public static IEnumerable<Template<SceneObject>> Scenes =>
        Commands.Chunk(InRow).Select(static (row, number) => new Template<SceneObject>($"Scenes/Gallery{number}", () => Build(row)));

    public static Anim Make(Type command)
    {
        ConstructorInfo constructor = command.GetConstructors()[0];
        return (Anim)constructor.Invoke([.. constructor.GetParameters().Select(static p => Argument(p))]);
    }

    /// <summary>
    /// The type decides before a declared default does, so a bool is true even where its default is
    /// false. A parameter of a type not named here needs a default of its own.
    /// </summary>
    private static object? Argument(ParameterInfo parameter) =>
        parameter.ParameterType == typeof(bool) ? true
        : parameter.ParameterType == typeof(float) ? 0.8f
        : parameter.ParameterType == typeof(SittingPositionType) ? SittingPositionType.Armchair
        : parameter.DefaultValue;

    private static SceneObject Build(Type[] commands)
    {
        SceneObject scene = new("Gallery") { Children = { new SceneObject("Camera", 0, 1) { Components = { new Camera { Size = 4.2f } } } } };
        for (int i = 0; i < commands.Length; i++)
        {
            SceneObject person = People.All[i % People.All.Count].BuildTree();
            // Two rows of six: person 0 stands at (-5.25, 1.9), 5 at (5.25, 1.9) and 6 at (-5.25,
            // -1.7).
            person.Place = new((i % 6 - 2.5f) * 2.1f, i < 6 ? 1.9f : -1.7f);
            person.Components.Add(new Obedient { Command = commands[i] });
            scene.Children.Add(person);
            scene.Children.Add(Name(commands[i].Name, person));
        }

        return scene;
    }

    /// <summary>
    /// Cuts off the first four characters whatever they are, so it relies on type names that begin
    /// with "Anim".
    /// </summary>
    private static SceneObject Name(string name, SceneObject person) => new("Name", person.Place.X, person.Place.Y - 0.35f)
    {
        Components = { new Canvas { InWorld = true }, Area.At(0.5f, 0.5f, 0, 0, 220, 30), new Label { Text = name["Anim".Length..], Tint = Color.Hex("#4a3358"), FontSize = 20 } },
    };

    private sealed class Obedient : AutoAnimationLaunch
    {
        public required Type Command { get; init; }

        protected override void StartAnimations() => Owner.Get<CharacterAnimations>()!.Play(Make(Command));
    }
}
