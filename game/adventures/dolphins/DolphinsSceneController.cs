using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Dolphins;

/// <summary>Hungry dolphins come up one after another. When enough of them have eaten, the raft goes on.</summary>
public sealed class DolphinsSceneController : Component
{
    private const float BeforeTalk = 0.5f, BetweenDolphins = 0.25f, BeforeNext = 1, BeforeEnd = 1.75f;

    /// <summary>Still to be fed.</summary>
    internal int neededDolphins;
    internal Dolphin[] dolphins = [];
    internal FoodContainer[] food = [];
    internal ContainsFood[] _containsFood = [];

    /// <summary>More kinds than dolphins.</summary>
    internal FoodInfo[] avaleableFood = [];
    internal float hintCooldown;
    internal PuzzleHinter hinter = null!;
    internal string introSound = "";
    internal Oru_Tessal.Character? _speaker;

    /// <summary>The boys on the jetty are glad about each dolphin that eats.</summary>
    internal ReactionCharacter[] _friends = [];
    internal SoundClip? _seaSound, _takeFoodSoud;
    private PlayingSound? _sea;
    private Routine? _hint, _reaction;

    public static DolphinsSceneController? instance { get; private set; }

    protected override void OnInitialized()
    {
        instance = this;
        if (avaleableFood.Length == 0)
            return;

        // All begin with the same wish, since nobody is given one that another has: so any three of four can follow.
        FoodContainer.FoodType first = Utils.GetRandomElement(avaleableFood).foodType;
        foreach (Dolphin dolphin in dolphins)
            dolphin.neededFood = first;
        ShowFood(first);
    }

    protected override void OnEnabled()
    {
        foreach (Dolphin dolphin in dolphins)
        {
            dolphin.OnComplete += OnDolphinComplete;
            dolphin.OnHide += DelayCallDolphin;
        }

        foreach (FoodContainer container in food)
        {
            container.OnPick += OnCorrectFoodPick;
            container.OnPickDown += OnPutDown;
        }
    }

    protected override void OnFirstFrame()
    {
        _sea = AudioController.PlayLoop(_seaSound);
        this.Wait(BeforeTalk, () =>
        {
            if (_speaker is not null)
                _speaker.Talk(introSound, mix: true);
            else
                AudioControllerBase.Play([introSound]).LikeVoice().Start();
            Run(StartDolphinsCall());
            RestartHint();
        });
    }

    protected override void OnDisabled()
    {
        _sea?.Stop();
        foreach (Dolphin dolphin in dolphins)
        {
            dolphin.OnComplete -= OnDolphinComplete;
            dolphin.OnHide -= DelayCallDolphin;
        }

        foreach (FoodContainer container in food)
        {
            container.OnPick -= OnCorrectFoodPick;
            container.OnPickDown -= OnPutDown;
        }
    }

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }

    public IEnumerator StartDolphinsCall()
    {
        for (int i = 0; i < dolphins.Length; i++)
        {
            yield return Wait.Seconds(BetweenDolphins);
            CallDolphin();
        }
    }

    /// <summary>The next one comes up with a wish that nobody else has, unless there are enough.</summary>
    public void CallDolphin()
    {
        // One that has eaten never comes again, and mustn't stand in the way of those behind it.
        if (dolphins.Count(static dolphin => dolphin.Owner.Active) >= neededDolphins
            || Array.Find(dolphins, static dolphin => !dolphin.isComplete && !dolphin.Owner.Active) is not { } next
            || GenerateNewFood() is not { } wish)
            return;

        next.neededFood = wish;
        next.Show();
    }

    public void DelayCallDolphin() => this.Wait(BeforeNext, CallDolphin);

    /// <summary>None when each kind is somebody's wish.</summary>
    public FoodContainer.FoodType? GenerateNewFood()
    {
        List<FoodContainer.FoodType> free = [.. avaleableFood.Select(static info => info.foodType).Where(kind => !IsOrderedFood(kind))];
        if (free.Count == 0)
        {
            Log.Warn("There is no kind of food left that nobody wants", this);
            return null;
        }

        FoodContainer.FoodType drawn = Utils.GetRandomElement(free);
        ShowFood(drawn);
        return drawn;
    }

    public bool IsOrderedFood(FoodContainer.FoodType kind) => Array.Exists(dolphins, dolphin => dolphin.neededFood == kind);

    public FoodInfo? GetFoodInfo(FoodContainer.FoodType kind) => Array.Find(avaleableFood, info => info.foodType == kind);

    public FoodContainer? GetFoodContainer(FoodContainer.FoodType kind) => Array.Find(food, container => container.foodType == kind);

    public Dolphin? GetRandomActiveDolphin()
    {
        Dolphin[] hungry = Array.FindAll(dolphins, static dolphin => !dolphin.isComplete);
        return hungry.Length > 0 ? Utils.GetRandomElement(hungry) : null;
    }

    /// <summary>Whoever wants what was taken jumps for joy.</summary>
    public void OnCorrectFoodPick(FoodContainer.FoodType kind)
    {
        StopHint();
        AudioController.PlayOnce(_takeFoodSoud);
        foreach (Dolphin dolphin in dolphins)
            if (dolphin.neededFood == kind)
                dolphin.HappyStae();
    }

    public void OnPutDown(FoodContainer.FoodType kind)
    {
        foreach (Dolphin dolphin in dolphins)
            if (!IsCarried(dolphin.neededFood))
                dolphin.SimpleState();
        RestartHint();
    }

    public void OnDolphinComplete()
    {
        Stop(_reaction);
        _reaction = Run(ReactionCharacter.IeReact(_friends, happy: true));
        if (--neededDolphins == 0)
            GameComplete();
    }

    public void GameComplete()
    {
        StopHint();

        // In game time: a pause menu that is open stays open.
        this.DelayedCall(BeforeEnd, static () => SceneLoader.GoTo(Scenes.IslandWay));
    }

    public IEnumerator CallHintCooldown()
    {
        yield return Wait.Seconds(hintCooldown);
        if (GetRandomActiveDolphin() is { } hungry && GetFoodContainer(hungry.neededFood) is { } container)
            hinter.CallHint(container.Owner.Place, hungry.Owner.Position);
    }

    /// <summary>Another finger may still hold some.</summary>
    private bool IsCarried(FoodContainer.FoodType kind) => Array.Exists(food, container => container.picked && container.foodType == kind);

    private void ShowFood(FoodContainer.FoodType kind)
    {
        foreach (ContainsFood bowl in _containsFood)
            if (bowl.FoodT == kind)
                bowl.Owner.Active = true;
    }

    private void RestartHint()
    {
        Stop(_hint);
        if (neededDolphins > 0 && !Array.Exists(food, static container => container.picked))
            _hint = Run(CallHintCooldown());
    }

    private void StopHint()
    {
        Stop(_hint);
        hinter.HideHint();
    }

    /// <summary>A kind of food, and how it looks in a thought.</summary>
    public sealed class FoodInfo
    {
        internal FoodContainer.FoodType foodType;
        internal Picture? icon;
    }
}
