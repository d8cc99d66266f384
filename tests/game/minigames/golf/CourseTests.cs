/*
 * Rolls one shared ball over single courses on a bare stage, with no match around it. The
 * constructor adds the ball and stores what OnMoveComplete reports in _isHit. Shoot and
 * ShootByComputer put the ball on a tee with ShowLevelToPlyer, strike it and return what Await
 * reads from that field, so shots must run one after the other.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game.MiniGolf;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>How the ball rolls on each course, and how well children and the computer do there.</summary>
public sealed class CourseTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly Random _dice = new(5);
    private readonly MiniGolfBall _ball;
    private bool? _isHit;

    public CourseTests()
    {
        _game.Open(nameof(BareStage));
        Particles confetti = new();
        SceneObject ball = GolfGame.Ball(confetti);
        _game.Stage.Scene.Children.Add(ball);
        _game.Stage.Scene.Children.Add(new SceneObject("Confetti") { Components = { confetti } });
        _ball = ball.Get<MiniGolfBall>()!;
        _ball.OnMoveComplete += hit => _isHit = hit;
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("Straight", 2)]
    [InlineData("Corner", 2.8f)]
    [InlineData("Bridge", 2)]
    [InlineData("Windmill", 2)]
    public void One_shot_is_enough_from_both_tees(string name, float leastPull)
    {
        MiniGolfLevel course = Open(name);
        foreach (bool first in new[] { true, false })
        {
            Vector2 way = GolfPlay.Way(course, first);
            // The pull goes against the way the ball shall roll. On the corner course, with a
            // least pull of 2.8, a pull of 2.5 must stay short while 2.8, 4, 5 and 9 must all
            // hole.
            Assert.False(Shoot(course, first, -way * (leastPull - 0.3f)));
            Assert.True(Shoot(course, first, course.HitVector(first) - (first ? course.playerPoint1 : course.playerPoint2).Place), "As the hand shows it");
            foreach (float pull in new[] { leastPull, 4, 5, 9 })
                Assert.True(Shoot(course, first, -way * pull), $"{name}, {first}, {pull}");
        }
    }

    // Holes in a hundred shots, the four courses together. A small child pulls far and trembles, a grown-up hardly does.
    [Theory]
    [InlineData("child", 25, 50)]
    [InlineData("grown-up", 70, 95)]
    [InlineData("0", 5, 22)]
    [InlineData("10", 15, 40)]
    [InlineData("17", 35, 75)]
    [InlineData("20", 100, 100)]
    public void Easy_is_for_children_and_hard_for_their_parents(string who, int least, int most)
    {
        int hits = 0;
        foreach (string name in new[] { "Straight", "Corner", "Bridge", "Windmill" })
        {
            MiniGolfLevel course = Open(name);
            for (int shot = 0; shot < 25; shot++)
                if (who is "child" or "grown-up" ? ShootByHand(course, who == "child" ? 0.8f : 0.15f) : ShootByComputer(course, int.Parse(who)))
                    hits++;
            // The next course is opened on the same stage, so this one has to go first.
            course.Owner.Destroy();
        }

        Assert.InRange(hits, least, most);
    }

    private MiniGolfLevel Open(string name) => Resources.Template<MiniGolfLevel>("Duels/MiniGolf/" + name)!.Spawn();

    /// <summary>
    /// Pulls 4.5 straight back and shifts the end by up to the trembling on each axis, so a child's
    /// 0.8 may end at 5.3 or 3.7 along an axis-parallel way.
    /// </summary>
    private bool ShootByHand(MiniGolfLevel course, float trembling) =>
        Shoot(course, true, -GolfPlay.Way(course, true) * 4.5f + new Vector2(_dice.NextSingle() * 2 - 1, _dice.NextSingle() * 2 - 1) * trembling);

    /// <summary>
    /// Shoots from the second tee with a fresh computer, which gets its level, then ball and
    /// course, and strikes once the ball is on the tee.
    /// </summary>
    private bool ShootByComputer(MiniGolfLevel course, int level)
    {
        MiniGolfAI computer = new();
        SceneObject holder = new("Computer") { Components = { computer } };
        _game.Stage.Scene.Children.Add(holder);
        computer.SetAIDifficulty(level);
        computer.InitAILevel(_ball, course);
        course.ShowLevelToPlyer(false, _ball);
        computer.MakeHit();
        bool isHit = Await();
        holder.Destroy();
        return isHit;
    }

    private bool Shoot(MiniGolfLevel course, bool first, Vector2 pull)
    {
        course.ShowLevelToPlyer(first, _ball);
        _ball.OnDragStartInteractable(_ball.Owner.Place + pull);
        _ball.OnDragEndInteractable(_ball.Owner.Place + pull);
        return Await();
    }

    private bool Await()
    {
        // Cleared after the strike, which relies on the ball reporting in a later frame: a report
        // from within the strike would be wiped, and the wait would time out.
        _isHit = null;
        _game.Until(() => _isHit is not null);
        return _isHit!.Value;
    }
}
