/*
 * Holds the family's rig file against the sheet of body parts and against the motions and walking
 * speeds in PersonMotions. The first test compares names, the second plays the walk and measures
 * the foot.
 */
using System.Xml.Linq;
using Leaflock.Content;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class PeopleTests
{
    private static readonly string People = Path.Combine(AppContext.BaseDirectory, "content", "art", "people");

    [Fact]
    public void Every_motion_and_every_part_of_the_family_exists()
    {
        RigData rig = RigData.Parse(File.ReadAllText(Path.Combine(People, "person.rig.json")));
        HashSet<string> drawn = [.. XDocument.Load(Path.Combine(People, "person-parts.svg")).Descendants().Attributes("id").Select(id => id.Value)];

        Assert.Empty(rig.Symbols().Except(drawn));
        // Looks one way only: the rig may have animations that PersonMotions doesn't use. The
        // people below must match exactly, both ways.
        Assert.Empty(PersonMotions.LoopMotions.Values.Concat(PersonMotions.OneShotMotions.Values).Except(rig.Animations));
        Assert.Equal(PersonMotions.WalkSpeeds.Keys.Order(), rig.People.Order());
        Assert.All(rig.People, person => Assert.NotEmpty(rig.Clothes(person, "Default").Concat(rig.Clothes(person, "Pool"))));
    }

    /// <summary>The foot that carries stays where it was put while the person moves on.</summary>
    [Fact]
    public void Nobody_slides_at_walking_speed()
    {
        RigData rig = RigData.Parse(File.ReadAllText(Path.Combine(People, "person.rig.json")));
        foreach ((string person, float speed) in PersonMotions.WalkSpeeds)
        {
            Rig walker = new(rig, person);
            walker.Play(0, PersonMotions.Walk, loop: true, fade: 0);
            // Measures the walk from .08 to .28 seconds. At a speed of 1.5 the foot must move back
            // by 1.5 * .2 = .3 relative to the body, give or take .02.
            walker.Seek(0, .08f);
            float start = Foot(walker);
            walker.Update(.2f);

            Assert.Equal(start - (speed * .2f), Foot(walker), .02f);
        }

        // Divides by 100 to bring the bone's place into the unit of the walking speeds. A missing
        // bone counts as 0.
        static float Foot(Rig walker) => walker.TryBone("footF", out var place) ? place.M31 / 100 : 0;
    }
}
