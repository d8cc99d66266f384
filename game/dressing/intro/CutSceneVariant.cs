/*
 * Sets up the family's scene, starts it and can end it at any moment. Initialize indexes the
 * persons and queues the shots; Launch puts everybody in place and starts the washing and
 * drilling. From then on routines, walks and camera moves start one another, each taking the next
 * shot by turn. Their handles are kept in fields so that CleanUp can stop them.
 */
namespace Leaflock.Game;

/// <summary>
/// It is too small here: the father drills, the mother washes up, the boys race through, the baby wakes up crying. Then the
/// father has a surprise for them all.
/// </summary>
public sealed partial class CutSceneVariant : CutSceneVariantBase
{
    /// <summary>
    /// Shots are taken by position, not by name. A full run asks for twelve, so adding or removing
    /// a NextShot shifts all that follow.
    /// </summary>
    private Queue<CutSceneCameraData> _sceneCameraData = new();
    private Dictionary<CharacterType, LocationPerson> _persons = [];
    private MomAnimator _momAnimator = null!;
    private Routine? _dadAwaiter, _momAwaiter, _momWithKidAwaiter, _dadFinalTalkAwaiter, _boysRunningAwaiter, _momWashingDishesAwaiter;
    private Tween? _cameraTween, _taviPathTween, _oskolanPathTween;
    /// <summary>
    /// Set by CleanUp, for the one routine whose handle isn't kept.
    /// </summary>
    private bool _isPlayEndMoment;

    public override event Action? OnCutSceneFinish;

    private LocationPerson Mama => _persons[CharacterType.Mama];
    private LocationPerson Papa => _persons[CharacterType.Papa];
    private LocationPerson Tavi => _persons[CharacterType.Tavi];
    private LocationPerson Oskolan => _persons[CharacterType.Oskolan];

    public override void Initialize()
    {
        // Throws if two persons have the same type; the lookups above throw if one is missing.
        _persons = LocationPersons.ToDictionary(static person => person.Character.CharacterType);
        // A copy, so taking shots leaves CameraData whole.
        _sceneCameraData = new Queue<CutSceneCameraData>(CameraData);
    }

    public override void Launch()
    {
        NextShot();
        _momAnimator = Mama.Owner.Add(new MomAnimator());
        foreach (LocationPerson person in _persons.Values)
            SetPersonToPosition(person);
        ActivateBoys(false);
        WashingDishesParticles.Play();
        AudioLauncher.PlaySound(SoundProvider.WashingDishesSoundData);
        StartDrilling();
        // The scene goes on from the end of this camera move, so CameraData needs at least two
        // entries to get beyond the drilling.
        NextShot(() => _momWashingDishesAwaiter = Run(IeSwitchToMom()));
    }

    public override void CleanUp()
    {
        // Raised before anything is stopped, so the boys' return finds it after its next wait.
        _isPlayEndMoment = true;
        _cameraTween.KillIfValid();
        _taviPathTween.KillIfValid();
        _oskolanPathTween.KillIfValid();
        // Skipped early, the scene has not started some of these yet, and their fields are still
        // null.
        foreach (Routine? routine in (Routine?[])[_dadAwaiter, _momAwaiter, _momWithKidAwaiter, _dadFinalTalkAwaiter, _boysRunningAwaiter, _momWashingDishesAwaiter])
            Stop(routine);
        RepairDustParticle.Stop(clear: true);
        SilenceSteps();
        SoundProvider.StopAllSounds();
    }

    private void SetPersonToPosition(LocationPerson person)
    {
        // Someone without a place in the scene stays where he is, with his order unchanged.
        if (GetScenePosition(person.Character.CharacterType) is not { } position)
            return;

        person.Owner.Place = position.GetPosition();
        person.Character.SetSortingOrder(position.SortingOrderForPerson);
    }

    private void ActivateBoys(bool active)
    {
        Tavi.Owner.Active = active;
        Oskolan.Owner.Active = active;
    }

    private void NextShot(Action? onComplete = null)
    {
        // With no shot left nothing happens, and onComplete isn't called either.
        if (_sceneCameraData.TryDequeue(out CutSceneCameraData? shot))
            _cameraTween = CameraController.SetCameraToCamParam(shot, onComplete);
    }

    /// <summary>Along one of the ways that the person's place in the scene knows.</summary>
    private Tween WalkPath(LocationPerson person, int path, float seconds, Action<int>? passed = null, Action? onComplete = null) =>
        person.Movement.MoveByPath(GetPathFromScenePosition(person.Character.CharacterType, path)!, seconds, onComplete, 1, passed)!.CacheTween(this);

    /// <summary>
    /// Gives the sound back, so the caller may wait for its end or let it run on.
    /// </summary>
    private static PlayingSound Say(LocationPerson person, string line) => person.Character.Voice!.Talk(line).Wait();

    private void SilenceSteps()
    {
        foreach (PersonStep step in PersonSteps)
            step.Disable = true;
    }
}
